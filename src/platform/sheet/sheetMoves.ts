import { Animated, Easing, PanResponder, Platform } from 'react-native';

import { prefersReducedMotion } from '../modal/Motion';

const OPEN = 0;
const CLOSED = 1;
const GLIDE_MS = 280;
/** Distance in points from which a press becomes a drag. */
const DRAG_FROM = 6;
/** Speed in points per millisecond from which a drag moves the sheet to its other end. */
const THROW_SPEED = 0.4;

interface SheetOptions {
  /** Distance in points between the open and the closed position. */
  readonly distance: number;
  readonly onMove: () => void;
  readonly onRest: (isOpen: boolean) => void;
}

const clamp = (value: number) => Math.min(CLOSED, Math.max(OPEN, value));

/** Moves a sheet between its two resting positions. `position` runs from 0 (open) to 1 (closed). */
export function createSheetMoves() {
  const position = new Animated.Value(CLOSED);
  let options: SheetOptions = { distance: 1, onMove() {}, onRest() {} };
  let restingPosition = CLOSED;

  function animateTo(to: number) {
    options.onMove();
    restingPosition = to;
    const end = () => options.onRest(to === OPEN);
    if (prefersReducedMotion()) {
      position.setValue(to);
      end();
      return;
    }
    const easing = Easing.out(Easing.cubic);
    const motion = { toValue: to, duration: GLIDE_MS, easing, useNativeDriver: Platform.OS !== 'web' };
    Animated.timing(position, motion).start(({ finished }) => finished && end());
  }

  const at = (dy: number) => clamp(restingPosition + dy / options.distance);
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dy) > DRAG_FROM && Math.abs(dy) > Math.abs(dx),
    onPanResponderGrant: () => options.onMove(),
    onPanResponderMove: (_event, { dy }) => position.setValue(at(dy)),
    onPanResponderRelease: (_event, { dy, vy }) =>
      animateTo(Math.abs(vy) > THROW_SPEED ? Number(vy > 0) : Math.round(at(dy))),
    onPanResponderTerminate: () => animateTo(restingPosition),
  });

  return {
    position,
    panHandlers,
    open: () => animateTo(OPEN),
    close: () => animateTo(CLOSED),
    configure(to: SheetOptions) {
      options = to;
    },
  };
}
