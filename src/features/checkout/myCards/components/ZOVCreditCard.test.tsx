import { fireEvent, render, screen } from '@testing-library/react';

import { ZOVCreditCard } from './ZOVCreditCard';

const number = () => screen.getByTestId<HTMLInputElement>('checkout:payment:cardNumber');
const asked = (maxLength: number, isKnown = true) => (
  <ZOVCreditCard validByRequest={{ maxLength }} requiresExpiry={isKnown} requiresCVC={isKnown} />
);

test('a complete number moves the focus as soon as the kind of card is known', () => {
  const { rerender } = render(asked(19, false));
  number().focus();
  fireEvent.change(number(), { target: { value: '4539578763621486' } });
  expect(document.activeElement).toBe(number());
  rerender(asked(19));
  expect(document.activeElement).toBe(screen.getByTestId('checkout:payment:expirationDate'));
});

test('an invalid and a past expiry show an error below the field', () => {
  render(<ZOVCreditCard requiresExpiry />);
  const expiry = screen.getByTestId<HTMLInputElement>('checkout:payment:expirationDate');
  const errorOf = (value: string) => {
    fireEvent.change(expiry, { target: { value } });
    return document.getElementById(expiry.getAttribute('aria-describedby') ?? '')?.textContent;
  };
  const thisMonth = new Date().toISOString().slice(2, 7).split('-').reverse().join('');
  expect(errorOf('13')).toBeUndefined();
  expect(errorOf('1330')).toBe('Data de validade inválida');
  // The validator would accept this as the beginning of "01/2020", but the field takes no more digits.
  expect(errorOf('0120')).toBe('Este cartão está vencido');
  expect(errorOf('1225')).toBe('Este cartão está vencido');
  expect(errorOf(thisMonth)).toBeUndefined();
});

test('a number is cut at the length of its kind, and a longer one can be pasted over it', () => {
  render(asked(16));
  const type = (value: string) => fireEvent.change(number(), { target: { value } });
  type('305693');
  type('30569309025904123');
  expect(number().value).toBe('3056 930902 5904');
  const pasted = '4539 5787 6362 1486';
  // With a shorter limit the field would cut off the pasted number.
  expect(number().maxLength).toBe(pasted.length);
  type(pasted);
  expect(number().value).toBe(pasted);
});

test.each([
  ['9062825624254001234', '9062 8256 2425 4001234'],
  ['4539578763621486123', '4539 5787 6362 1486123'],
])('a number of 19 digits can be entered if the payment allows it', (typed, shown) => {
  render(asked(22));
  number().focus();
  fireEvent.change(number(), { target: { value: typed } });
  expect(number().value).toBe(shown);
  expect(number().maxLength).toBe(shown.length);
  expect(document.activeElement).toBe(screen.getByTestId('checkout:payment:expirationDate'));
});
