import { useSandbox } from '../test/sandbox';
import { cents, totalPrice } from './prices.ts';

const sandbox = useSandbox({ brand: 'ke' });

test('an offer that the shop keeps too names the price that the cart asks, to the cent', () => {
  const { accounts, personalOffers } = sandbox.world;
  const ana = accounts.byCpf('52998224725')!;
  const wholesale = personalOffers.ofJourney(101, 'ONLINE').filter(({ kind }) => kind === 'WHOLESALE');
  expect(wholesale.length).toBeGreaterThan(5);
  for (const offer of wholesale) {
    const own = offer.product.offers[0]!;
    const { quantity } = own.wholesale[0]!;
    expect(cents(personalOffers.record(offer, ana).price.value) * quantity).toBe(totalPrice(own, quantity, true));
  }
});
