/*
 * Checks that both helpers split a masked cell phone into a two-digit prefix and nine bare digits.
 */
import { getPhonePrefixAndNumber, normalizePhone } from './phones';

test('phones', () => {
  expect(getPhonePrefixAndNumber(' 11 9 8765-4321 ')).toEqual({ phonePrefix: '11', phone: '987654321' });
  expect(normalizePhone('(11) 98765-4321')).toMatchObject({
    id: 0,
    prefix: '11',
    phoneNumber: '987654321',
    type: 'cell',
  });
});
