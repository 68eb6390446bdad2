// A phone's touches never take the focus by themselves.
export const suggestionListProps = {};
export const afterFocusLeft = (_blurEvent: unknown, onLeave: () => void) => onLeave();
