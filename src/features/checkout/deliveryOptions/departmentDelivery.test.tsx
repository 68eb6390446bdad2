/*
 * Runs the app against a sandboxed back-end and checks the delivery screens of two department
 * stores. `openStore` brings a signed-in customer from the grocery store to the store under test;
 * the tests then act through the roles and texts on the screen and read the Redux state where the
 * screen shows too little.
 */
import { fireEvent, screen } from '@testing-library/react';

import { ADEGA_STACK, jumpToAdega } from '@/core/navigation/adegaStack';
import { jumpToEcom } from '@/core/navigation/ecomStack';
import { goBack } from '@/core/navigation/navigate';
import { jumpToSameHour, SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { navigateToEcom } from '@/core/shop/actions';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
// Loads the lazy screens up front, as on a phone.
import './screens/AdegaDeliveryScreenConnected';
import './screens/DepartmentDeliveryScreenConnected';

const sandbox = useSandbox();
const app = testApp(sandbox);
const ana = '52998224725';

async function openStore(ecomType: 'adega' | 'samehour', cep: string) {
  const { jump, delivery } = {
    adega: { jump: jumpToAdega, delivery: ADEGA_STACK.SCREEN.DELIVERY },
    samehour: { jump: jumpToSameHour, delivery: SAME_HOUR_STACK.SCREEN.DELIVERY },
  }[ecomType];
  // The postal code is changed before the sign-in, so the app loads the address with it.
  const address = sandbox.world.accounts.byCpf(ana)!.account.addresses.find(({ name }) => name === 'Trabalho')!;
  address.cep = cep;
  await app.signIn(ana);
  await app.start();
  await app.shown('Início');
  // The customer has selected a delivery in the grocery store before.
  jumpToEcom();
  // Without this wait the store could open before the grocery store's selection is in the state,
  // and the first test needs that earlier selection.
  await vi.waitFor(() => expect(app.state().deliveryOptions.deliveryOption).toBeTruthy());
  app.dispatch(navigateToEcom(ecomType));
  jump();
  await app.shown(delivery);
}
const option = (name: RegExp) => screen.findByRole('radio', { name });
const isDisabled = (element: HTMLElement) => element.getAttribute('aria-disabled') === 'true';

test('the wine store lists all its deliveries and opens with one that is available', async () => {
  // Fails only once, so the request after the click on retry is answered normally.
  sandbox.fail('GET /api/ecommerce/:brand/delivery/adega/:cep', { status: 503, times: 1 });
  await openStore('adega', '20040020');
  // Searched anew on each call, as the button may be rendered again; several screens may hold one,
  // and the last is taken.
  const goOn = async () => (await screen.findAllByTestId('delivery:continue')).at(-1)!;
  const retry = await screen.findByRole('button', { name: 'Tente novamente' });
  // The selected option is still the grocery store's.
  expect(isDisabled(await goOn())).toBe(true);
  fireEvent.click(retry);

  const scheduled = await option(/^Agendada\. Grátis\. Receba a partir das/);
  // Checked without a click: the screen has selected it itself.
  expect(scheduled.getAttribute('aria-checked')).toBe('true');
  expect(isDisabled(await option(/^Express/))).toBe(true);
  fireEvent.click(await goOn());
  await app.shown(ADEGA_STACK.SCREEN.HOME);
  // Polled, since the cart may change only after the home screen is shown.
  await vi.waitFor(() =>
    expect(app.state().cart.actual).toMatchObject({ storeTypeUrl: 'adega', baskets: [{ deliveryTypeId: 5 }] }),
  );
  expect(app.state().dynamicLink.isBeforeDeliveryOpt).toBe(false);
  expect(sandbox.requests('banner/adega').length).toBeGreaterThan(0);
});

test("outside the same-hour store's area another address is offered on each visit", async () => {
  // In Rio, where the grocery store delivers.
  await openStore('samehour', '20040020');
  const text = 'Atualize seu endereço';
  const isGone = () => vi.waitFor(() => expect(screen.queryByText(text)).toBeNull());
  await screen.findByText(text);
  fireEvent.click(await screen.findByRole('button', { name: 'Cancelar' }));
  await isGone();
  // `queryByRole` returns null where `findByRole` would throw. Express is this store's only
  // possible type, so no option is left.
  expect(screen.queryByRole('radio', { name: /^Express/ })).toBeNull();

  // Leaves for the grocery store and returns: a prompt that was cancelled must come back on the
  // second visit.
  jumpToEcom();
  await app.shown('ecommerce:modo-entrega');
  app.dispatch(navigateToEcom('samehour'));
  jumpToSameHour();
  fireEvent.click(await screen.findByRole('button', { name: 'Atualizar Endereço' }));
  await app.shown(SAME_HOUR_STACK.SCREEN.MY_ADDRESSES);
  await isGone();
  // Going back from the addresses counts as a visit, too.
  goBack();
  await screen.findByText(text);
});
