/*
 * Checks the masking of card fields during typing and the status that the validator gives them.
 * The inputs cover complete, partial, overlong and empty values.
 */
import { creditCardMask, creditCardValidator } from './creditCard';

const visa = '4111111111111111';
const amex = '378282246310005';

test('card fields while typing', () => {
  const number = (typed: string) => creditCardMask(['number'], { number: typed }).number;
  // The 21 digits of the second number are cut to 19, and the last group takes the surplus:
  // `1111999`.
  expect([visa, `${visa}99999`, amex, '41111', '4111', 'x'].map(number)).toEqual([
    '4111 1111 1111 1111',
    '4111 1111 1111 1111999',
    '3782 822463 10005',
    '4111 1',
    '4111',
    '',
  ]);
  const expiry = (typed: string) => creditCardMask(['expiry'], { expiry: typed }).expiry;
  expect(['5', '1', '0', '12', '125', '12/345'].map(expiry)).toEqual(['05', '1', '0', '12', '12/5', '12/34']);
  const cvc = (card: string, options = {}) => creditCardMask(['cvc'], { number: card, cvc: '12345' }, options).cvc;
  // An empty number has no known type, so its code gets three digits unless a saved card sets
  // another length.
  expect([cvc(visa), cvc(amex), cvc(''), cvc('', { isSafeCard: true, cvc: { maxLength: 4 } })]).toEqual([
    '123',
    '1234',
    '123',
    '1234',
  ]);
  // The number is passed in but not requested, so the result leaves it out.
  expect(creditCardMask(['name'], { number: visa, name: 'Ana 2' })).toEqual({ name: 'Ana 2' });
});

test('validation tells incomplete card fields from invalid ones', () => {
  const card = { number: '4111 1111 1111 1111', expiry: '12/40', cvc: '123', name: 'Ana' };
  const fields = ['number', 'expiry', 'cvc', 'name'] as const;
  // 16 digits and three spaces make the length of 19.
  expect(creditCardValidator(fields, card, { maxLength: 19 })).toEqual({
    status: { number: 'valid', expiry: 'valid', cvc: 'valid', name: 'valid' },
    valid: true,
  });
  const typing = { number: '4111 1111 1111 111', expiry: '1', cvc: '12', name: '' };
  expect(creditCardValidator(fields, typing, { maxLength: 19 })).toEqual({
    status: { number: 'incomplete', expiry: 'incomplete', cvc: 'incomplete', name: 'incomplete' },
    valid: false,
  });
  expect(creditCardValidator(['expiry', 'cvc'], {}).status).toEqual({ expiry: 'incomplete', cvc: 'incomplete' });
  expect(creditCardValidator(['expiry'], { expiry: '13/40' })).toEqual({ status: { expiry: 'invalid' }, valid: false });
  // Without number rules there is no length to compare with, so even a complete number isn't
  // valid.
  expect(creditCardValidator(['number'], card).valid).toBe(false);
});
