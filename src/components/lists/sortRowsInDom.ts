import { Platform } from 'react-native';

/**
 * A recycled row stays where it is in a browser's document, whatever it shows now. Keyboard and screen reader follow the
 * document, so once the list rests its rows are put in the order in which they are seen.
 */
export function sortRowsInDom(scroller: unknown) {
  if (Platform.OS !== 'web' || !(scroller instanceof HTMLElement)) return;
  const blocks = Array.from(scroller.firstElementChild?.children ?? []);
  const parent = blocks.find(
    ({ firstElementChild: row }) => (row as HTMLElement | null)?.style.position === 'absolute',
  );
  const rows = Array.from(parent?.children ?? []) as HTMLElement[];
  const sorted = rows.toSorted((a, b) => a.offsetTop - b.offsetTop || a.offsetLeft - b.offsetLeft);
  if (!parent || sorted.every((row, at) => row === rows[at])) return;

  // A row that is moved loses the focus, so the others are moved round it.
  const focused = sorted.findIndex((row) => row.contains(document.activeElement));
  const still = sorted[focused] ?? null;
  sorted.forEach((row, at) => row !== still && parent.insertBefore(row, at < focused ? still : null));
}
