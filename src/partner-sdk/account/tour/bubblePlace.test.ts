/*
 * Checks both sides of the element, first with enough room and then where the page's edge limits
 * the bubble.
 */
import { bubblePlace } from './bubblePlace';

const place = { x: 0, y: 300, width: 90, height: 100 };

// Without a limit, 300 + 100 + 5 = 405; with one, 500 - 200 = 300.
test.each([
  ['under what it explains', { pageHeight: 800, height: 200, isOver: false }, { top: 405 }],
  ['over it', { pageHeight: 800, height: 200, isOver: true }, { bottom: 505 }],
  ['higher where the page ends', { pageHeight: 500, height: 200, isOver: false }, { top: 300 }],
  ['lower where it begins', { pageHeight: 800, height: 400, isOver: true }, { bottom: 400 }],
])('the bubble stands %s', (_, bubble, expected) => expect(bubblePlace({ place, ...bubble })).toEqual(expected));
