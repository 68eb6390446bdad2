/*
 * Checks the position above and below the element, once with room to spare and once held back by
 * the page's edge.
 */
import { getBubblePosition } from './getBubblePosition';

const place = { x: 0, y: 300, width: 90, height: 100 };

// Above, 800 - 300 + 5 = 505 fits under 600, but a height of 400 limits it to 400.
test.each([
  ['below the element', { pageHeight: 800, height: 200, isAbove: false }, { top: 405 }],
  ['above the element', { pageHeight: 800, height: 200, isAbove: true }, { bottom: 505 }],
  ['within the lower end of the page', { pageHeight: 500, height: 200, isAbove: false }, { top: 300 }],
  ['within the upper end of the page', { pageHeight: 800, height: 400, isAbove: true }, { bottom: 400 }],
])('places the bubble %s', (_, bubble, expected) => expect(getBubblePosition({ place, ...bubble })).toEqual(expected));
