const isTextField = (target: unknown) =>
  target instanceof HTMLElement &&
  target.matches('textarea, input:not([type=checkbox], [type=radio], [type=button], [type=file], [type=range])');

const hasFocus = () => !!document.activeElement && document.activeElement !== document.body;

/** How much of the page the phone's keyboard covers, in points: browsers only make the visible part smaller. */
export function coveredHeight() {
  const visible = window.visualViewport;
  // Zooming in makes the visible part smaller as well.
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
    // Between two fields the body has the focus for a moment.
    const focusOut = () => {
      clearTimeout(leaving);
      leaving = setTimeout(() => hasFocus() || notify(false));
    };
    // The phone's own key closes the keyboard and leaves the focus where it is.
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
