/*
 * Checks the image table of the brand under test: its pictures exist on disk, its logos are the
 * expected ones and its payment cards are complete. One run sees a single table through #images,
 * and IS_KE chooses which results to expect, so covering both brands takes a run for each. The
 * file check relies on an image import turning into a path when converted to a string.
 */
import { existsSync } from 'node:fs';

import { images } from '#images';
import { IS_KE } from '@/environments/brand';

/**
 * Flattens the table by recursion and drops undefined, so missing pictures are not looked up on
 * disk. For example, { A: 'a.webp', B: undefined, C: { D: 'd.webp' } } gives ['a.webp', 'd.webp'].
 */
const packaged = (entry: unknown): unknown[] =>
  typeof entry === 'object' && entry ? Object.values(entry).flatMap(packaged) : entry === undefined ? [] : [entry];

test('every named image has a file', () => {
  const files = packaged(images).map(String);
  // Without a minimum, a table that held only missing pictures would give an empty list and pass
  // the next check.
  expect(files.length).toBeGreaterThan(15);
  // Comparing the filtered list with [] makes a failure print the paths that were not found, not
  // just a count.
  expect(files.filter((file) => !existsSync(file))).toEqual([]);
});

test("the logos are the programme's in brand 2 and four different ones in brand 1", () => {
  const logos = [images.LOGO_HEADER, images.INVERTED_LOGO_HEADER, images.LOGO_LOGIN, images.STORE_LIST_ICON];
  // Has to hold before sizes are compared: four undefined logos would collapse into a set of size
  // 1, which is what brand ke expects.
  expect(logos).not.toContain(undefined);
  // A set keeps equal values once, so size 1 means the four keys share a picture and size 4 means
  // no two do.
  expect(new Set(logos).size).toBe(IS_KE ? 1 : 4);
  // Only in ru is the header logo the common horizontal one; ke uses its own programme logo.
  expect(images.LOGO_HEADER === images.LOGO_HORIZONTAL).toBe(!IS_KE);
  expect(images.BRAND_STORE).toBe(IS_KE ? images.KE_STORE : images.RU_STORE);
});

test('has front images of all payment cards, and back images of those that have one', () => {
  // Sixteen cards with a front and a back make 32 keys, and ALELO_FRONT and ADEGA_CARD bring it to
  // 34. Keys count even when their picture is undefined, so this checks names, not files.
  expect(Object.keys(images.PAYMENT_CARD)).toHaveLength(34);
  expect(images.PAYMENT_CARD).not.toHaveProperty('ALELO_BACK');
});
