import { signIn, withPhone } from '../journey';

test('Ana opens the coffee of a link and takes two', () =>
  withPhone('android', async (phone, { world }) => {
    await signIn(phone);
    phone.openLink('/produto/5021');
    await phone.press('CONTINUAR');
    await phone.see('LEVE 3 PAGUE 2');
    // The picture viewer can't be tested here: it zooms with Reanimated, which doesn't run.
    await phone.press('checkout:product:product-detail:icon-plus');
    await phone.press('checkout:product:product-detail:icon-plus');
    await vi.waitFor(
      () => expect(world.requests.filter((one) => /^POST .*baskets.*products/.test(one))).toHaveLength(1),
      10_000,
    );
  }));
