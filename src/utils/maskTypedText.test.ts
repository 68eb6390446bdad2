/*
 * Pins the digit limits: 8 to 11 digits are masked, while shorter numbers and a 13-digit barcode
 * stay.
 */
import { maskTypedText } from './maskTypedText';

test.each([
  ['529.982.247-25', '***'],
  ['tv 52998224725', 'tv ***'],
  ['(11) 98142-7735', '***'],
  ['ana@example.com', '***'],
  ['cafeteira 15 bar 110 V', 'cafeteira 15 bar 110 V'],
  ['7891000100103', '7891000100103'],
])('a search for "%s" is reported as "%s"', (typed, reported) => expect(maskTypedText(typed)).toBe(reported));
