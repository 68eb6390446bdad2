/*
 * Checks baskets through HTTP requests to the sandbox, from freight and coupons to the codes of
 * refusals. Each test opens its own group with ask and then reads the group record that every
 * change returns. Some tests also reach into the sandbox's world to pick products or set prices.
 */
import settings from '#settings';

import { useSandbox } from '../test/sandbox';

const sandbox = useSandbox();
const baskets = `${settings.URL_ECOMMERCE}/${settings.BRAND}/v2/baskets`;
const EXPRESS = { storeId: 101, storeDeliveryTypeId: 2, zipCode: '01310100', addressId: 3001 };
const BANANA = 1001;

/**
 * Signs the customer in anew for each request, so a test can switch customers by passing another
 * cpf. Without a body JSON.stringify gives undefined, and fetch sends none.
 */
async function ask(method: string, path: string, body?: object, cpf = '52998224725') {
  const { accounts } = sandbox.world;
  const { access_token: token } = accounts.signIn(accounts.byCpf(cpf)!);
  const response = await fetch(`${baskets}/${path}`, {
    method,
    headers: { 'content-type': 'application/json', authorization: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
  return { status: response.status, body: (await response.json()) as any };
}
/**
 * Rounding is needed because 1.15 * 100 gives 114.99999999999999.
 */
const cents = (amount: number) => Math.round(amount * 100);

test('a basket adds up to the cent, with freight and coupon', async () => {
  const { body: open } = await ask('POST', 'ecom/create', EXPRESS);
  const { all } = sandbox.world.products;
  for (const { id } of all.filter(({ offers }) => offers[0]!.promotion && !offers[0]!.seller).slice(0, 12)) {
    await ask('POST', `${open.id}/products`, { id, quantity: 3 });
  }
  // The code is in lower case on purpose of the lookup, which compares it in upper case.
  const { body: group } = await ask('POST', `${open.baskets[0].id}/coupon/bemvindo10`);
  const [basket] = group.baskets;
  const lines = basket.productList.reduce((sum: number, line: any) => sum + cents(line.totalPricePromotion), 0);
  const [{ cuponValue }] = basket.coupons;
  expect(cents(basket.subtotalPromotion)).toBe(lines);
  expect(cuponValue).toBeGreaterThan(0);
  expect(cents(basket.totalPricePromotion)).toBe(lines - cents(cuponValue) + cents(14.9));
  expect(group.totalPricePromotion).toBe(basket.totalPricePromotion);
  expect(group.version).toBeGreaterThan(open.version);
});

test('each refusal has its code and key', async () => {
  const { id } = (await ask('POST', 'ecom/create', { ...EXPRESS, storeDeliveryTypeId: 3 })).body;
  const refused = async (method: string, path: string, body?: object, cpf?: string) => {
    const answer = await ask(method, path, body, cpf);
    expect(answer.status).toBe(answer.body.code);
    return [answer.status, answer.body.error];
  };
  const products = `${id}/products`;
  const store = 'quantity.on.store.exceeded';
  // The limit of the delivery type is checked before the quantity is lowered to the stock, so too
  // many units are refused rather than cut.
  expect(await refused('POST', products, { id: BANANA, quantity: 21 })).toEqual([422, store]);
  // Group ids count from 80001 and basket ids from 900001, so 1 matches neither.
  expect(await refused('POST', '1/products', { id: BANANA, quantity: 1 })).toEqual([404, 'basket.not.found']);
  expect(await refused('GET', id, undefined, '11144477735')).toEqual([403, 'basket.forbidden']);
  expect(await refused('POST', `${id}/coupon/NADA`)).toEqual([422, 'coupon.not.found']);
  // The basket is still empty and worth 0, which is enough for a coupon without a minimum.
  await ask('POST', `${id}/coupon/BEMVINDO10`);
  expect(await refused('POST', `${id}/coupon/BEMVINDO10`)).toEqual([422, 'coupon.already.in.use']);
});

test('the freight of the store counts for the whole purchase, electronics included', async () => {
  const BLENDER = 13042;
  const { id } = (await ask('POST', 'ecom/create', EXPRESS)).body;
  await ask('POST', `${id}/products`, { id: BLENDER, quantity: 1 });
  const { body: both } = await ask('POST', `${id}/products`, { id: BANANA, quantity: 1 });
  // The group starts with an empty basket for the store's goods, and the blender gets a second
  // one. The banana fills the first, which then carries the freight.
  expect(both.baskets.map((basket: any) => basket.freightPricePromotion)).toEqual([14.9, 0]);
  expect(both.freightPricePromotion).toBe(14.9);
  const { body: blender } = await ask('PATCH', `${id}/products/${BANANA}`, { quantity: 0 });
  // The emptied basket stays in the list, and the freight moves to the blender's.
  expect(blender.baskets.map((basket: any) => basket.freightPricePromotion)).toEqual([0, 14.9]);
});

test('a coupon with a minimum counts only while the basket is worth it', async () => {
  const { id } = (await ask('POST', 'ecom/create', EXPRESS)).body;
  // At 10 reais each, without promotion or wholesale price, the totals below can be worked out by
  // hand.
  Object.assign(sandbox.world.products.byId(BANANA)!.offers[0]!, { price: 1000, promotion: undefined, wholesale: [] });
  await ask('POST', `${id}/products`, { id: BANANA, quantity: 10 });
  await ask('POST', `${id}/coupon/RANCHO15`);
  const paidFor = async (quantity: number) => {
    const [basket] = (await ask('PATCH', `${id}/products/${BANANA}`, { quantity })).body.baskets;
    return [basket.coupons.length, basket.discount, basket.totalPricePromotion];
  };
  // 9 pieces make 90 reais plus 14.90 freight. The coupon stays on the basket without counting, so
  // a tenth piece brings it back: 100 - 15 + 14.90 = 99.90.
  expect(await paidFor(9)).toEqual([0, 0, 104.9]);
  expect(await paidFor(10)).toEqual([1, 15, 99.9]);
});
