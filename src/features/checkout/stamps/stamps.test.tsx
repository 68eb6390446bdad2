/*
 * Takes the stamps campaign through the whole app against the sandbox back-end, from the sign-in
 * and the wine store to the payment, where an option is chosen. It then repeats the check with
 * answers that must not open the modal. The order counts: the first of these starts with the
 * stored choice, which it has to remove.
 */
import { fireEvent, screen } from '@testing-library/react';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ADEGA_STACK, jumpToAdega, pushToAdegaPaymentMethodSelection } from '@/core/navigation/adegaStack';
import { navigateToEcom } from '@/core/shop/actions';
import { changeShownQuantity } from '@/features/checkout/cart/actions';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { checkStamps } from './actions';
import { StampsService } from './StampsService';
// Loads the lazy screens up front, as on a phone.
import '@/features/checkout/deliveryOptions/screens/AdegaDeliveryScreenConnected';
import '@/features/checkout/payment/screens/AdegaPaymentMethodSelectionScreenConnected';

const sandbox = useSandbox();
const app = testApp(sandbox);
const { SCREEN } = ADEGA_STACK;
const slice = () => app.state().stamps;

/**
 * Ends on the home of the wine store with its cart loaded. Scheduled delivery must already be
 * selected when the delivery screen opens; the function only confirms it. The last wait keeps a
 * test from adding products before the cart belongs to this store.
 */
async function openWineStore() {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  app.dispatch(navigateToEcom(ZOVEcomTypeEnum.ADEGA));
  jumpToAdega();
  await screen.findByRole('radio', { name: /^Agendada/, checked: true });
  fireEvent.click(await screen.findByTestId('delivery:continue'));
  await app.shown(SCREEN.HOME);
  await vi.waitFor(() => expect(app.state().cart.actual?.storeTypeUrl).toBe('adega'));
}

test('the payment shows a campaign and stores the selected option for the order', async () => {
  // The spy calls through, so the request still reaches the sandbox.
  const ask = vi.spyOn(StampsService.prototype, 'checkStamps');
  onTestFinished(() => ask.mockRestore());
  await openWineStore();
  app.dispatch(changeShownQuantity({ product: { id: 8001, stock: true }, step: 1 }));
  await vi.waitFor(() => expect(app.state().cart.actual?.totalPricePromotion).toBeGreaterThan(0));
  pushToAdegaPaymentMethodSelection();
  await screen.findByRole('heading', { name: 'Junte selos e brinde em taças de cristal' });
  // The total after discounts.
  const { totalPricePromotion } = app.state().cart.actual!;
  expect(totalPricePromotion).toBeLessThan(89.9);
  expect(ask).toHaveBeenCalledWith({ storeId: 101, basket_total: totalPricePromotion });
  for (const text of ['Você ganha 1 selo', 'Um selo a cada R$ 50,00 em vinhos.', 'Troque até 31 de março na loja.']) {
    screen.getByText(text);
  }
  fireEvent.click(screen.getByRole('button', { name: 'Quero' }));
  // The store changes within the click and can be read at once, whereas the modal may take a
  // moment to disappear.
  expect(slice()).toMatchObject({ checkoutCampaigns: [{ id: 71, option: 'SIM' }], stampsModalIsVisible: false });
  await vi.waitFor(() => expect(screen.queryByText('BEBA COM MODERAÇÃO')).toBeNull());

  // A campaign without options couldn't be closed, so it isn't shown; neither is one after a failed check.
  const offer = { id: 72, text: 'Brinde', options: [] };
  for (const fault of [{ body: { content: [offer] }, status: 200 }, { status: 503 }]) {
    sandbox.fail('POST /api/ecommerce/:brand/v2/catalog/campaign/checkout/find', { ...fault, times: 1 });
    // In the second round the state already matches before the request, so the test first waits
    // until one more call has settled.
    const before = ask.mock.calls.length;
    app.dispatch(checkStamps());
    await vi.waitFor(() => expect(ask.mock.settledResults.length).toBe(before + 1));
    await vi.waitFor(() => expect(slice()).toMatchObject({ checkoutCampaigns: [], stampsModalIsVisible: false }));
  }
  expect(app.toasts).toEqual([]);
});
