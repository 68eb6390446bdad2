/*
 * Checks how the tracking id is read from a click address, which prices count as wrong, and how
 * the lowest wholesale step is found in a list or a map.
 */
import { EcomProductHelper } from './EcomProductHelper';
import { StampsHelper } from './StampsHelper';

// The address is decoded before it is split, but `decodeURI` leaves "%26" alone, so an encoded "&"
// doesn't break a pair, while "%C3%A9" becomes "é". The last of two ids wins. One parameter
// without "=" or one broken escape voids the whole address.
test.each([
  ['https://search/click?apikey=a&trackingId=abc', 'abc'],
  ['https://search/click?trackingId=a%26b%C3%A9&trackingId=c%26%C3%A9', 'c%26é'],
  ['https://search/click?apikey=a', undefined],
  ['https://search/click?flag&trackingId=abc', undefined],
  ['https://search/click?trackingId=%E0%A4%A', undefined],
  ['https://search/click', undefined],
  [undefined, undefined],
])('reads the tracking id of %s', (address, id) => {
  expect(EcomProductHelper.getLinxTrackingId(address)).toBe(id);
});

test('a price of 0 is wrong, a missing one is not', () => {
  const { isProductWithWrongPrice } = EcomProductHelper;
  expect([{ totalPrice: 0, unitPrice: 2.5 }, { totalPrice: 5, unitPrice: 0 }, {}].map(isProductWithWrongPrice)).toEqual(
    [true, true, false],
  );
});

test('the lowest step of wholesale prices', () => {
  const steps = [
    { quantity: 12, price: 4.5 },
    { quantity: 3, price: 5 },
  ];
  expect(StampsHelper.getFirstProgressivePrice(steps)?.price).toBe(5);
  // The helper sorts the caller's own array, so the new order is visible here.
  expect(steps.map(({ quantity }) => quantity)).toEqual([3, 12]);
  expect(StampsHelper.getFirstProgressivePrice([])).toBeUndefined();
  expect(StampsHelper.getQuantityForProgressivePrice({ 12: 1, 6: 2, 24: 1 })).toBe(6);
  expect([null, {}].map(StampsHelper.getQuantityForProgressivePrice)).toEqual([null, null]);
});
