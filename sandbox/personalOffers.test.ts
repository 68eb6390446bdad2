/*
 * Checks personal offers in the sandbox, first directly on its records and then through the
 * promotion endpoint as a signed-in customer.
 */
import settings from '#settings';

import { useSandbox } from '../test/sandbox';
import { cents } from './prices.ts';

const sandbox = useSandbox({ brand: 'ke' });

test("the stores' wholesale offers name the price on the shelf, and stay out of the shop", () => {
  const { accounts, personalOffers } = sandbox.world;
  const ana = accounts.byCpf('52998224725')!;
  const offers = personalOffers.inStore(101).filter(({ kind }) => kind === 'WHOLESALE');
  // Without this minimum, the loop would pass even if the store had no wholesale offers.
  expect(offers.length).toBeGreaterThan(5);
  for (const offer of offers) {
    const { price, onlineSellingAllowed } = personalOffers.record(offer, ana);
    expect([cents(price.value), onlineSellingAllowed]).toEqual([offer.product.offers[0]!.wholesale[0]!.price, false]);
  }
});

test('who is not in the programme is promised no discount of their own', async () => {
  const { accounts } = sandbox.world;
  const ana = accounts.byCpf('52998224725')!;
  const { access_token: token } = accounts.signIn(ana);
  // Asks anew on each call, so the second answer can reflect the changed customer under the same
  // token.
  const ask = async () => {
    const url = `${settings.URL_GUIDED_PURCHASE}/${settings.BRAND}/promotion?store=101&journey=ONLINE`;
    const answer = await fetch(url, { headers: { authorization: `Bearer ${token}` } });
    return ((await answer.json()) as { promotions: { origin: string }[] }).promotions.map(({ origin }) => origin);
  };
  // Sets ignore repeats and order; only which origins occur matters. Once ruvix is off, MD must be
  // gone while ECOM stays.
  expect(new Set(await ask())).toEqual(new Set(['MD', 'ECOM']));
  ana.ruvix = false;
  expect(new Set(await ask())).toEqual(new Set(['ECOM']));
});
