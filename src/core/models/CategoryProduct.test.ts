/*
 * Checks how a catalogue record becomes a product: its promotions are summarised, a few fields are
 * derived and the others are copied. The later tests cover the readers of whole lists, which drop
 * unusable records and work out whether the store sells a product.
 */
import { CategoryProduct } from './CategoryProduct';
import { readPricedProducts, readProducts } from './readProducts';

/**
 * Comes first in each list below with the largest percentage, so a summary that failed to skip it
 * would show the wrong discount.
 */
const subscriber = { promotionSealColor: 'SUBSCRIPTION_PRICE', promotionPercentOff: 90, unitPrice: 30 };
const tenOff = { promotionPercentOff: 10, promotionPercentOffOnUnity: 1 };

test.each([
  ['a percentage off every unit', [tenOff], 'promo_percent', tenOff],
  [
    'a percentage off the second unit',
    [{ promotionPercentOff: 50, promotionPercentOffOnUnity: 2 }],
    'promo_unit_percent',
  ],
  ['a pack, which takes precedence', [{ ...tenOff, promotionQuantityBuy: 3 }], 'promo_pack'],
  ['an amount off, which has no type', [{ unitPrice: 5 }], undefined, { unitPrice: 5 }],
  ['the first promotion with a type decides', [{ unitPrice: 5 }, tenOff], 'promo_percent', { unitPrice: 5 }],
  ['no promotion', [], undefined, undefined],
])('%s', (_name, promotions, discountType, productPromotion: object | undefined = promotions[0]) => {
  // The same offer serves as product and as seller's price. A row without a fourth value expects
  // its first promotion, even where a later one sets the type.
  const offer = { sellPrice: 9, productPromotions: [subscriber, ...promotions] };
  const product = new CategoryProduct({ ...offer, sellInfos: [offer] });
  const summary = { discountType, subscriptionPrice: 30, productPromotion };
  expect(product).toMatchObject({ sellPrice: 9, ...summary });
  // Prices of other sellers are summarised in the same way.
  expect(product.sellInfos).toEqual([{ ...offer, ...summary }]);
});

test('a product copies its fields unchanged', () => {
  // A null that was sent replaces the default list, while the missing attributeGroups keeps its
  // empty one. The delivery code survives only as isNal.
  const product = new CategoryProduct({ shelfList: null, deliveryGroupCode: 'CD', discountType: 'promo_pack' });
  expect(product).toMatchObject({ shelfList: null, attributeGroups: [], isNal: true, discountType: 'promo_pack' });
  expect(product.sellInfos).toBeUndefined();
  expect(product).not.toHaveProperty('deliveryGroupCode');
  expect(new CategoryProduct({}).isNal).toBe(false);
});

test('the first picture in a size', () => {
  expect(new CategoryProduct({})._getImage('MEDIUM')).toBe('');
  expect(new CategoryProduct({ productImages: [{ MEDIUM: '/a.png' }] })._getImage('MEDIUM')).toBe('/a.png');
});

test('an invalid record is skipped, and the others stay', () => {
  // The text and the record without an id are dropped. Product 1 stays, because promotions that
  // aren't a list count as none.
  const records = ['x', {}, { id: 1, productPromotions: 'none', sellInfos: null }, { id: 2 }];
  expect(readProducts(records).map(({ id }) => id)).toEqual([1, 2]);
  expect(readProducts(undefined)).toEqual([]);
});

test("a product without a price isn't sold in the store", () => {
  // Being sold takes both a price and stock: product 2 lacks stock and product 3 a price. The
  // price sent as text becomes a number.
  const products = readPricedProducts([
    { id: 1, price: '4.87', stock: true },
    { id: 2, price: 3, stock: false },
    { id: 3, stock: true },
  ]);
  expect(products.map(({ sellPrice, validOnStore }) => [sellPrice, validOnStore])).toEqual([
    [4.87, true],
    [3, false],
    [undefined, false],
  ]);
});
