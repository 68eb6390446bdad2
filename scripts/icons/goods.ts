// Food, wine and house labels in flat colours, drawn for small frames.
import type { Art } from '../../src/platform/vector/drawing.tsx';
import { at } from '../pictures/svg.ts';
import * as words from './words.ts';

/** A house label: a sign over its name, on a square. */
function label({ width, d }: words.Word, color: string, sign: string): Art {
  // The outlines of the words use much finer units than the 48-unit frame, and this factor brings
  // them down: a word 200 units wide becomes 25.4 wide. It is fixed, not fitted to the word, so
  // the labels keep a common scale. The limit is a width of 377 units, as 378 × 0.127 is already
  // more than 48. Lowering the factor for one long name would shrink the names on the other labels
  // too.
  const scale = 0.127;
  // Half of the scaled width goes to the left of the middle at 24: a word 200 units wide starts at
  // 24 - 12.7 = 11.3 and ends at 36.7. The name sits at y 44, and the signs passed in below reach
  // down to y 30, so a new sign should stop there as well to leave room for the letters. The sign
  // comes first in the markup; SVG paints in order, so the name would lie on top if they met.
  return { grid: [48, 48], markup: sign + at(24 - (width * scale) / 2, 44, `<path d="${d}" fill="${color}"/>`, scale) };
}

/** Fruit and vegetables: a sun over a field. */
export const lumbra = label(
  words.lumbra,
  '#C2410C',
  '<path d="M10 27a14 14 0 0 1 28 0v2H10Z" fill="#FFB92C"/>' +
    '<path d="M24 3.5V8M7.4 10.4l3.2 3.2M40.6 10.4l-3.2 3.2M2.5 25H5M43 25h2.5" stroke="#F29D13" stroke-width="2.8" stroke-linecap="round"/>' +
    '<path d="M4 27q10-6 20-1.5T44 27v1.5a1.5 1.5 0 0 1-1.5 1.5h-37A1.5 1.5 0 0 1 4 28.5Z" fill="#F05A25"/>',
);

/** Everyday groceries: a jar. */
export const vornel = label(
  words.vornel,
  '#273896',
  '<rect x="15" y="2.5" width="18" height="5.5" rx="2" fill="#273896"/>' +
    '<path d="M15.5 9.5h17a5 5 0 0 1 3.5 4.7V25a5 5 0 0 1-5 5H17a5 5 0 0 1-5-5V14.2a5 5 0 0 1 3.5-4.7Z" fill="#00ACD7"/>' +
    '<rect x="14.5" y="14" width="19" height="11.5" rx="2.5" fill="#fff"/><path d="M24 15.3l1.3 2.7l2.9.4l-2.1 2l.5 2.9l-2.6-1.4l-2.6 1.4l.5-2.9l-2.1-2l2.9-.4Z" fill="#FFB92C"/>',
);

/** Organic food: leaves of a wood. */
export const selvo = label(
  words.selvo,
  '#00652E',
  '<path d="M24 30C12 27 8 17 10 6C20 8 26 17 24 30Z" fill="#8DC63F"/>' +
    '<path d="M24 30C36 28 41 19 39.5 9C29 10.5 23 18 24 30Z" fill="#409A3C"/>' +
    '<path d="M24 30C21 20 22 11 26 3C31 11 30 21 24 30Z" fill="#00652E"/>',
);

/** A glass of red wine and a piece of cheese. */
export const wineAndCheese: Art = {
  grid: [48, 48],
  markup:
    '<path d="M6 5H24l1 9.5A10 10 0 0 1 5 14.5Z" fill="#F3E9F5"/>' +
    '<path d="M5.5 11.5q4.7-2.2 9.5 0t9.5 0l.5 3A10 10 0 0 1 5 14.5Z" fill="#A3195B"/>' +
    '<path d="M15 24V40M8.5 41.5h13" stroke="#411D4F" stroke-width="2.5" stroke-linecap="round"/>' +
    '<path d="M6 5H24l1 9.5A10 10 0 0 1 5 14.5Z" fill="none" stroke="#411D4F" stroke-width="2.5" stroke-linejoin="round"/>' +
    '<path d="M21.5 32.5L38.5 20.5a7 7 0 0 1 6 7V32.5Z" fill="#FFD659"/>' +
    '<path d="M21.5 32.5h23V41a2 2 0 0 1-2 2h-19a2 2 0 0 1-2-2Z" fill="#FFB92C"/>' +
    '<g fill="#DA9412"><circle cx="29" cy="38.5" r="2.5"/><circle cx="38.5" cy="36.8" r="1.9"/><circle cx="37.5" cy="27.5" r="1.7"/></g>',
};

/** A mug of beer under its foam. */
export const beer: Art = {
  grid: [48, 48],
  markup:
    '<path d="M33 19h4.5a5 5 0 0 1 5 5v7a5 5 0 0 1-5 5H33" fill="none" stroke="#DA9412" stroke-width="4"/>' +
    '<path d="M9 15H34V39a4 4 0 0 1-4 4H13a4 4 0 0 1-4-4Z" fill="#FFC933"/>' +
    '<path d="M15.5 24V36M21.5 24V36M27.5 24V36" stroke="#F29D13" stroke-width="2.8" stroke-linecap="round"/>' +
    '<path d="M12 19.5a5.5 5.5 0 0 1-3.3-9.9A6.5 6.5 0 0 1 17.5 6a7.5 7.5 0 0 1 12 1.2a6.3 6.3 0 0 1 4 12.3a3 3 0 0 1-2.5.3v3.4a2.4 2.4 0 0 1-4.8 0v-3.7Z" fill="#FFF8E7"/>' +
    '<path d="M12 19.5a5.5 5.5 0 0 1-3.3-9.9A6.5 6.5 0 0 1 17.5 6a7.5 7.5 0 0 1 12 1.2a6.3 6.3 0 0 1 4 12.3a3 3 0 0 1-2.5.3v3.4a2.4 2.4 0 0 1-4.8 0v-3.7Z" fill="none" stroke="#E8C97A" stroke-width="1.6" stroke-linejoin="round"/>',
};
