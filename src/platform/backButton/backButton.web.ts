import { BackHandler } from 'react-native';

type Listener = () => boolean | null | undefined;

// React Native Web has no back button. The browser's one moves between history entries, so the app keeps as many of its
// own as it has steps to go back, and takes the arrival at an earlier one for a press.
const listeners: Listener[] = [];
let steps = 0;
let position = positionOf(globalThis.history?.state);

function positionOf(state: unknown) {
  const { backPosition } = (state ?? {}) as { backPosition?: unknown };
  return typeof backPosition === 'number' ? backPosition : 0;
}

/** Browsers pass over entries that were made without a press, so they are made along with what opens a screen. */
function keepEntries() {
  // The first listener is the navigation's, whose steps are counted.
  const wanted = steps + Math.max(0, listeners.length - 1);
  while (position < wanted) history.pushState({ backPosition: ++position }, '');
}

const leave = () => history.go(-position - 1);

function press() {
  if (listeners.toReversed().some((listener) => listener())) keepEntries();
  else leave();
}

export function followBackButton(goBack: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', goBack);
  return () => subscription.remove();
}

export function announceBackSteps(count: number) {
  steps = count;
  keepEntries();
}

Object.assign(BackHandler, {
  exitApp: leave,
  addEventListener(_: string, listener: Listener) {
    listeners.push(listener);
    keepEntries();
    return {
      remove() {
        const at = listeners.indexOf(listener);
        if (at >= 0) listeners.splice(at, 1);
      },
    };
  },
});

globalThis.addEventListener?.('popstate', ({ state }: PopStateEvent) => {
  const before = position;
  position = positionOf(state);
  if (position < before) press();
});
