import { toOnlineOffers } from './onlineOffers';

test('a broken record hides no other offer', () => {
  const price = { initialValue: 12, value: 10 };
  const offer = { id: 'A1', categoryId: 12, description: 'Cafés', multipleProducts: true, price };
  expect(toOnlineOffers([null, offer]).next()).toMatchObject({ done: true, value: [{ id: 'A1' }] });
});
