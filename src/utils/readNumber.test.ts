/*
 * Pins which texts become numbers: a leading zero or 20 digits keeps the text.
 */
import { readNumber } from './readNumber';

test.each([
  ['10.50', 10.5],
  ['-23.56', -23.56],
  ['0', 0],
  ['', ''],
  ['0042', '0042'],
  ['12345678901234567890', '12345678901234567890'],
  ['store-7', 'store-7'],
  [null, null],
  [3, 3],
])('reads %o as %o', (sent, read) => expect(readNumber<unknown>(sent)).toBe(read));
