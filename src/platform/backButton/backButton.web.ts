import { BackHandler } from 'react-native';

interface BackHandlerEntry {
  readonly goBack: () => boolean | null | undefined;
  readonly countSteps: () => number;
}

// React Native Web has no back button. The browser's button moves between history entries, so the app adds one entry
// for each step it can go back, and treats the arrival at an earlier entry as a press.
const handlers: BackHandlerEntry[] = [];
let position = positionOf(globalThis.history?.state);

function positionOf(state: unknown) {
  const { backPosition } = (state ?? {}) as { backPosition?: unknown };
  return typeof backPosition === 'number' ? backPosition : 0;
}

/**
 * Browsers skip history entries that were added without a user gesture, so they are added as soon as a screen opens.
 */
export function updateBackSteps() {
  const wanted = handlers.reduce((sum, { countSteps }) => sum + countSteps(), 0);
  while (position < wanted) history.pushState({ backPosition: ++position }, '');
}

const leave = () => history.go(-position - 1);

export function subscribeToBackButton(goBack: BackHandlerEntry['goBack'], countSteps = () => 1) {
  const handler = { goBack, countSteps };
  handlers.push(handler);
  updateBackSteps();
  return () => {
    const at = handlers.indexOf(handler);
    if (at >= 0) handlers.splice(at, 1);
  };
}

Object.assign(BackHandler, {
  exitApp: leave,
  addEventListener: (_: string, goBack: BackHandlerEntry['goBack']) => ({ remove: subscribeToBackButton(goBack) }),
});

globalThis.addEventListener?.('popstate', ({ state }: PopStateEvent) => {
  const before = position;
  position = positionOf(state);
  // The forward button does nothing.
  if (position >= before) return;
  if (handlers.toReversed().some(({ goBack }) => goBack())) updateBackSteps();
  else leave();
});
