/**
 * Keeps the focus in the field while the list is pressed, and tracks it inside the list until it
 * lands elsewhere.
 */
const ID = 'suggestions';

export const suggestionListProps = {
  id: ID,
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
};

export function handleOutsideBlur(blurEvent: unknown, onLeave: () => void) {
  const { relatedTarget } = blurEvent as FocusEvent;
  const list = relatedTarget instanceof Element && relatedTarget.closest<HTMLElement>(`#${ID}`);
  if (!list) {
    onLeave();
    return;
  }
  // Each move within the list ends here again and adds the listener for the next one, so `once`
  // keeps them from piling up.
  list.addEventListener('focusout', (event) => handleOutsideBlur(event, onLeave), { once: true });
}
