/*
 * Checks how a cart is built from a response, how its products are found and counted, and how a
 * product in it gets its discount. The first two tests share two baskets that both hold product 7,
 * so a lookup has to tell the sellers apart. The last test needs no cart and builds each product
 * directly.
 */
import { NALToggleService } from '@/core/toggles/NALToggleService';
import { EcomCartHelper } from '@/utils/EcomCartHelper';

import { BasketGroup } from './BasketGroup';
import { CartProduct } from './CartProduct';

const line = (id: number, quantity = 1) => ({ id, quantity });
const own = { id: 1, productList: [line(7, 2), line(8, 3)] };
const seller = { id: 2, sellerId: 'a', creationType: 'MARKETPLACE', productList: [line(7), line(9)] };

test("a cart keeps the order of its baskets, and puts the store's own first without the newer API", () => {
  // The constructor reads the toggle once, so each call builds a new cart to pick up the mocked
  // value.
  const ids = () => new BasketGroup({ id: 5, baskets: [seller, own] }).baskets.map(({ id }) => id);
  expect(ids()).toEqual([2, 1]);
  vi.spyOn(NALToggleService, 'isActive').mockReturnValue(false);
  expect(ids()).toEqual([1, 2]);
  vi.restoreAllMocks();
  expect(new BasketGroup(own).baskets).toMatchObject([{ id: 1 }]);
});

test('a product is found in the basket of the given seller', () => {
  const group = new BasketGroup({ id: 5, baskets: [seller, { id: 3, productList: null }, own] });
  expect(group.getProductInBaskets(7)?.quantity).toBe(2);
  expect(group.getProductInBaskets(7, 'a')?.quantity).toBe(1);
  expect(group.getProductInBaskets('7')?.quantity).toBe(2);
  // Product 9 is only in the basket of seller "a", and a search without a seller skips that one.
  expect(group.getProductInBaskets(9)).toBeUndefined();
  expect(group.getProductInBaskets(7, 'b')).toBeUndefined();
  // The seller adds 1 + 1, the null list 0 and the store 2 + 3.
  expect(group.totalProductsQuantity).toBe(7);
  expect(group.getBasketsWithProducts()).toHaveLength(2);
  // Product 7 keeps its 2 units, 8 goes from 3 to 4 and 6 is new, which leaves 8 and 6 as the
  // difference.
  const later = new BasketGroup({ id: 5, baskets: [{ id: 1, productList: [line(7, 2), line(8, 4), line(6)] }] });
  expect(EcomCartHelper.getBasketsDifference(new BasketGroup(own), later).map(({ id }) => id)).toEqual([8, 6]);
  expect(EcomCartHelper.getTotalItens(own)).toBe(5);
  expect([EcomCartHelper.isEmpty(null), EcomCartHelper.getTotalPrice(null)]).toEqual([true, 'R$ 0,00']);
});

/**
 * The percentage here must not count as a discount for everyone: alone, this promotion gives the
 * type null, while a missing list gives undefined.
 */
const subscription = { promotionSealColor: 'SUBSCRIPTION_PRICE', unitPrice: 9, promotionPercentOff: 5 };
const pack = { promotionQuantityBuy: 3, promotionQuantityPayFor: 2 };
test.each([
  ['a pack beside a price for subscribers', [subscription, pack], 'promo_pack', 9],
  [
    'a percentage of each unit',
    [{ promotionPercentOff: 10, promotionPercentOffOnUnity: 1 }],
    'promo_percent',
    undefined,
  ],
  ['a percentage of the second', [{ promotionPercentOff: 10 }], 'promo_unit_percent', undefined],
  ['only a price for subscribers', [subscription], null, 9],
  ['no list', undefined, undefined, undefined],
])('the discount of %s', (_name, productPromotions, discountType, subscriptionPrice) => {
  const product = new CartProduct({ id: 1, productPromotions, valid: true, validOnStore: true });
  expect(product).toMatchObject({ discountType, subscriptionPrice, available: true });
});
