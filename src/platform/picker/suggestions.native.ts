// A phone's touches never take the focus by themselves.
export const suggestionListProps = {};
export const handleOutsideBlur = (_blurEvent: unknown, onLeave: () => void) => onLeave();
