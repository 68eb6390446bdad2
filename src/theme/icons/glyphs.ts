/*
 * Turns a table of SVG path strings into a table of icon components under the same names. Each
 * entry is wrapped in a closure that drawing() runs on the first render, so loading a large table
 * builds no markup. Colour is left to "currentColor" throughout, which lets the colour passed to
 * the component reach both strokes and fills.
 */
import { type Art, type Drawing, drawing } from '@/platform/vector/drawing';
import { joinTables } from '@/utils/joinTables';

/** A one-colour icon on a grid of 24: its stroke path, or its stroke and fill paths. */
export type Glyph = string | readonly [lines: string, filled: string];

/**
 * Normalises both glyph forms to a pair and writes at most two path elements. A plain string
 * becomes [glyph, ''], and since an empty string is falsy, the missing half yields no element at
 * all rather than a path with empty data. For example, 'M4 4h16' gives one stroked path, while
 * ['', 'M4 4h16v2z'] gives one filled path.
 */
function glyphArt(glyph: Glyph): Art {
  const [lines, filled] = typeof glyph === 'string' ? [glyph, ''] : glyph;
  // fill="none" has to be explicit, since SVG would otherwise fill the area that an open line
  // encloses. No stroke width is set here; drawing() works it out from the size of the icon.
  const pen = 'fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round"';
  // The filled shapes come first because SVG paints in document order, which keeps the lines
  // visible on top of them.
  return {
    grid: [24, 24],
    markup:
      (filled && `<path fill="currentColor" fill-rule="evenodd" d="${filled}"/>`) +
      (lines && `<path ${pen} d="${lines}"/>`),
  };
}

export function glyphs<Name extends string>(table: Readonly<Record<Name, Glyph>>) {
  // Starts as an empty table, so the cast to a complete record only becomes true once the loop
  // below has run through every name.
  const made = joinTables() as Record<Name, Drawing>;
  // Each pass has its own "name", so the closure still finds the right glyph when it runs later.
  // The table is read at that moment, not here, and should therefore not change after this call.
  for (const name of Object.keys(table) as Name[]) made[name] = drawing(() => glyphArt(table[name]));
  return made;
}
