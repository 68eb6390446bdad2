export function onEscape(press: () => void) {
  const listen = ({ key }: KeyboardEvent) => {
    if (key === 'Escape' && !document.querySelector('[aria-modal="true"]')) press();
  };
  // In the capture phase a modal window closed by the same key press is still in the document.
  document.addEventListener('keyup', listen, true);
  return () => document.removeEventListener('keyup', listen, true);
}

export function moveFocus(from: object | null, to: object | null) {
  const [before, after] = [from, to] as (HTMLElement | null)[];
  if (before?.contains(document.activeElement)) after?.querySelector<HTMLElement>('[tabindex="0"]')?.focus();
}
