// On phones, touches don't move the focus.
export const suggestionListProps = {};
export const handleOutsideBlur = (_blurEvent: unknown, onLeave: () => void) => onLeave();
