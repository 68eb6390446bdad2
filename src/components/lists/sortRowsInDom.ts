import { Platform } from 'react-native';

/**
 * Puts the rows of a list in their visible order once scrolling has ended. In browsers a recycled row keeps its place
 * in the document, which keyboard and screen readers follow.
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

  // Moving a row would take the focus from it, so the other rows are moved around it.
  const focused = sorted.findIndex((row) => row.contains(document.activeElement));
  const still = sorted[focused] ?? null;
  sorted.forEach((row, at) => row !== still && parent.insertBefore(row, at < focused ? still : null));
}
