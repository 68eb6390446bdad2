const isTextField = (target: unknown) =>
  target instanceof HTMLElement &&
  target.matches('textarea, input:not([type=checkbox], [type=radio], [type=button], [type=file], [type=range])');

const hasFocus = () => !!document.activeElement && document.activeElement !== document.body;

/** Height of the page area that the phone's keyboard covers, in points: browsers only shrink the visual viewport. */
export function coveredHeight() {
  // Without a focused field there is no keyboard, and measuring would force a layout.
  if (!isTextField(document.activeElement)) return 0;
  const visible = window.visualViewport;
  // Zooming in shrinks the visual viewport as well.
  return visible && visible.scale === 1 ? Math.max(0, window.innerHeight - visible.height) : 0;
}

export const keyboard = {
  listen(listener: (isOpen: boolean) => void) {
    let isOpen = false;
    let leaving: ReturnType<typeof setTimeout> | undefined;
    let wasCovered = coveredHeight() > 0;
    const notify = (next: boolean) => {
      if (next === isOpen) return;
      isOpen = next;
      listener(next);
    };
    const focusIn = ({ target }: Event) => isTextField(target) && notify(true);
    // The body has the focus for a moment when it moves between two fields.
    const focusOut = () => {
      clearTimeout(leaving);
      leaving = setTimeout(() => hasFocus() || notify(false));
    };
    // The phone's own key closes the keyboard without moving the focus.
    const resize = () => {
      const isCovered = coveredHeight() > 0;
      if (isCovered !== wasCovered) notify(isCovered);
      wasCovered = isCovered;
    };

    document.addEventListener('focusin', focusIn);
    document.addEventListener('focusout', focusOut);
    window.visualViewport?.addEventListener('resize', resize);
    if (isTextField(document.activeElement)) notify(true);
    return () => {
      clearTimeout(leaving);
      document.removeEventListener('focusin', focusIn);
      document.removeEventListener('focusout', focusOut);
      window.visualViewport?.removeEventListener('resize', resize);
    };
  },
};
