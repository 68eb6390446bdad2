/*
 * Checks the conversion of records without a store: with nothing but offers for several products,
 * no product is fetched, so a single next() finishes the generator.
 */
import { toOnlineOffers } from './onlineOffers';

test('an invalid record is skipped, and the other offers stay', () => {
  const price = { initialValue: 12, value: 10 };
  const offer = { id: 'A1', categoryId: 12, description: 'Cafés', multipleProducts: true, price };
  expect(toOnlineOffers([{ multipleProducts: true }, offer]).next()).toMatchObject({
    done: true,
    value: [{ id: 'A1' }],
  });
});
