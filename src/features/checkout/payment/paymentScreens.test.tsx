/*
 * Plays the payment on the real screens against the sandbox back-end, pressing buttons and filling
 * in fields by their visible names or test ids. Most tests start with openPayment, which signs in,
 * confirms a delivery, fills the cart and opens the choice of payment; enterFoodCard continues
 * from there to the payment summary. Screens lower in the stack stay in the document, so the
 * helpers take the last match where a name can occur more than once. The store is read next to the
 * screen, to prove that the amounts shown are those that will be paid.
 */
import { fireEvent, screen } from '@testing-library/react';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ECOM_STACK, jumpToEcom } from '@/core/navigation/ecomStack';
import { goBack } from '@/core/navigation/navigate';
import { jumpToSameHour, SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { setCurrentEcom } from '@/core/shop/actions';
import { changeShownQuantity } from '@/features/checkout/cart/actions';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { Money } from '@/utils/Money';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  addPaymentTypes,
  navigateToPaymentMethodSelectionScreen,
  navigateToPaymentSummaryScreen,
  removePaymentTypes,
  setVoucherInfo,
} from './actions';
// Loads the lazy screens up front, as on a phone.
import '@/features/checkout/deliveryOptions/screens/StoreDeliveryScreenConnected';
import '@/features/home/homeModules/screens/HomeFidelityScreenConnected';

import './screens/StoreCreditCardFormScreenConnected';
import './screens/StorePaymentMethodSelectionScreenConnected';
import './screens/StorePaymentSummaryScreen';

const sandbox = useSandbox();
const app = testApp(sandbox);
const { SCREEN } = ECOM_STACK;
const slice = () => app.state().payment;
const total = () => app.state().cart.actual!.totalPricePromotion!;
/**
 * Waits for the button to appear and fails if two match. Buttons that several stacked screens
 * share need goOn instead.
 */
const press = async (name: string | RegExp) => void fireEvent.click(await screen.findByRole('button', { name }));
/** Presses the button of the topmost screen. */
const goOn = async () => void fireEvent.click((await screen.findAllByRole('button', { name: 'Continuar' })).at(-1)!);
/**
 * The last match belongs to the topmost screen. The text replaces the whole content in a single
 * event, not key by key.
 */
async function type(testId: string, text: string) {
  const field = (await screen.findAllByTestId(testId)).at(-1)!;
  field.focus();
  fireEvent.change(field, { target: { value: text } });
}
const settled = () =>
  vi.waitFor(() =>
    expect(slice()).toMatchObject({
      isPaymentFlowFetching: false,
      isProcessingOffer: false,
      isSummarizingPaymentMethodsValues: false,
      isFetchingInstallmentOptions: false,
    }),
  );

/** Opens the payment with coffee and soap in the cart. */
async function openPayment(cpf?: string) {
  await app.signIn(cpf);
  await app.start();
  await app.shown('Início');
  jumpToEcom();
  // The home loads the delivery options by itself. Confirming before they are there would send an
  // empty selection.
  await vi.waitFor(() =>
    expect(app.state().deliveryOptionsSelect).toMatchObject({ isLoading: false, options: { length: 4 } }),
  );
  app.dispatch(confirmDeliveryOption({ option: app.state().deliveryOptionsSelect.selected! }));
  await app.shown(SCREEN.HOME);
  // The products are added once the cart has moved past its first version, so they do not compete
  // with its creation.
  await vi.waitFor(() => expect(app.state().cart.actual?.version).toBeGreaterThan(1));
  for (const id of [1001, 10001]) app.dispatch(changeShownQuantity({ product: { id, stock: true }, step: 3 }));
  // Both are checked in one look: no quantity is waiting to be confirmed and the cart is not
  // loading. Opened earlier, the payment would start from an unfinished total.
  await vi.waitFor(() => expect([app.state().cart.shownQuantities, app.state().cart.isLoading]).toEqual([{}, false]));
  app.dispatch(navigateToPaymentMethodSelectionScreen());
}

/** Pays with two cards and enters the food card, since none is saved. */
async function enterFoodCard() {
  await press(/^Cartão Alimentação \+/);
  await goOn();
  // Without a saved food card the card form opens.
  await app.shown(SCREEN.CREDIT_CARD_FORM);
  await type('checkout:payment:cardNumber', '5067490000000002');
  // Two years ahead of the current one, so the card does not expire with time: in 2030 the text
  // would be 0832.
  await type('checkout:payment:expirationDate', `08${String(new Date().getFullYear() + 2).slice(-2)}`);
  await type('checkout:payment:codeCvv', '123');
  await press('CONTINUAR');
  // Declines to save the card. The payment goes on, and its data later holds saveCard: false.
  await press('Não');

  await app.shown(SCREEN.PAYMENT_SUMMARY);
}

test('a saved card pays with its security code, in installments and together with the voucher', async () => {
  // Fails once, so the list first shows its button for trying again.
  sandbox.fail('GET /api/ecommerce/:brand/v2/checkout/paymentOptions/:group', { status: 503, times: 1 });
  await openPayment();
  // The list waits for the saved cards, which stand first.
  sandbox.fail('GET /api/ecommerce/:brand/v2/checkout/cardSafe', { holdMs: 700 });
  await press('Tente novamente');
  const pix = await screen.findByRole('button', { name: 'Pix' });
  // Looks without waiting. As soon as Pix is visible the saved card must be there too, or the list
  // would shift under the customer's finger.
  screen.getByRole('button', { name: 'Visa, final 4821' });
  sandbox.heal();
  fireEvent.click(pix);
  await screen.findByText(/não é possivel usar junto com o Pix/);
  await press('Visa, final 4821');
  await settled();
  await goOn();
  // A saved card comes without its security code, so the form opens to ask for it.
  await app.shown(SCREEN.CREDIT_CARD_FORM);
  await type('checkout:payment:codeCvv', '737');
  await press('CONTINUAR');

  await app.shown(SCREEN.PAYMENT_SUMMARY);
  await settled();
  await press(/^1x de/);
  await press(/^2x de .* s\/juros$/);
  // A single entry with the value 2: the choice made on the screen has reached the store.
  expect([...slice().installment.selected.values()]).toEqual([2]);
  // The same element adds the voucher and, pressed again, removes it.
  fireEvent.click(await screen.findByTestId('checkout:payment:voucher'));
  await screen.findByText('Vale adicionado!');
  await settled();
  // A voucher that an offer has ruled out can still be removed.
  const { voucherInfo } = slice();
  // Sets the state directly that an offer would leave behind, since no offer in this test rules
  // the voucher out.
  app.dispatch(setVoucherInfo({ ...voucherInfo, isValid: false }));
  await screen.findByText('Vale compras não disponível para a atual forma de pagamento');
  fireEvent.click(await screen.findByTestId('checkout:payment:voucher'));
  // Pressing an invalid voucher has to remove it and not try to add it again, or the customer
  // could not get rid of it.
  await vi.waitFor(() => expect(Object.keys(slice().paymentMethod.selected)).toEqual(['credit-card']));
  await settled();
  fireEvent.click(await screen.findByTestId('checkout:payment:voucher'));
  await screen.findByText('Vale adicionado!');
  await settled();
  // The total on the screen is what will be charged.
  const summary = screen.getAllByText('Resumo Total').at(-1)!.parentElement!;
  // The voucher pays 20, so the screen must show the total less 20, the same amount as the card's
  // share below.
  expect(summary.textContent).toContain(`Total${Money.reais(total() - 20)}`);
  expect(slice().paymentMethod.selected['credit-card']!.data!.value).toBeCloseTo(total() - 20, 2);
  // The installments are offered for the new amount, too.
  expect([...slice().installment.selected.values()]).toEqual([2]);
  await goOn();
  await app.shown(SCREEN.ORDER_SUMMARY);
});

test('late saved cards do not hold back the list, and a return to it starts without a choice', async () => {
  // Longer than the 8 seconds that the test waits for Pix. If the list waited for the saved cards
  // without a limit, that search would run out of time.
  sandbox.fail('GET /api/ecommerce/:brand/v2/checkout/cardSafe', { holdMs: 9000 });
  await openPayment();
  fireEvent.click(await screen.findByRole('button', { name: 'Pix' }, { timeout: 8000 }));
  // Confirms that the list was really shown without the saved cards, and not after they had
  // arrived.
  expect(screen.queryByRole('button', { name: 'Visa, final 4821' })).toBeNull();
  await settled();
  await goOn();
  await app.shown(SCREEN.ORDER_SUMMARY);
  goBack();
  await app.shown(SCREEN.PAYMENT_METHOD_SELECTION);
  // Coming back clears the types and the selection. Otherwise the next choice would be added to a
  // payment the customer has left.
  await vi.waitFor(() => expect(slice().paymentMethod).toMatchObject({ types: [], selected: {} }));
  expect(screen.getByTestId('checkout:select:payment:option:button:continue').getAttribute('aria-disabled')).toBe(
    'true',
  );
});

test('a new food card and a saved credit card divide the total by the last entered amount', async () => {
  await openPayment();
  await enterFoodCard();
  await press('Visa, final 4821');
  await settled();
  await goOn();
  // Continuing from the summary with the new card stays on the same screen and does not stack a
  // second one.
  expect(screen.queryAllByText('Resumo de pagamento')).toHaveLength(1);
  await type('checkout:payment:securityCode', '737');
  await goOn();
  const code = screen.getAllByTestId<HTMLInputElement>('checkout:payment:securityCode').at(-1)!;
  // The field is looked up again after going on: the code is kept and can no longer be edited.
  expect([code.value, code.readOnly]).toEqual(['737', true]);
  // The field can be emptied; an amount that is too high is refused only on "Continuar".
  const amount = screen.getByTestId<HTMLInputElement>('checkout:payment:value');
  await type('checkout:payment:value', '');
  expect(amount.value).toBe('');
  await type('checkout:payment:value', '99999999');
  // No message while typing, since an amount may be too high for a moment before it is complete.
  expect(screen.queryByText(/^até R\$/)).toBeNull();
  await goOn();
  await screen.findByText(/^até R\$/);
  await type('checkout:payment:value', 'R$ 5,00');
  // A new text clears the message at once, without another press of the button.
  expect(screen.queryByText(/^até R\$/)).toBeNull();
  await goOn();
  await app.shown(SCREEN.ORDER_SUMMARY);
  const { selected } = slice().paymentMethod;
  // The text 'R$ 5,00' is read as 5, and neither the emptied field nor the refused amount has left
  // a trace.
  expect(selected['food-card']!.data).toMatchObject({ value: 5, saveCard: false });
  expect(selected['credit-card']!.data!.value).toBeCloseTo(total() - 5, 2);
  expect(selected['credit-card']!.attributes!.cvc).toBe('737');
});

test('the provisional card shows its limit and its uses up to the last step', async () => {
  await openPayment('47381620553');
  await enterFoodCard();
  await press(/^Cartão prov/);
  await settled();
  await goOn();
  await screen.findByText('Valor máximo para pagar:');
  // Each value stands right after its label, and the last match is on the topmost screen. The
  // order of the labels decides which value is limit and which is uses.
  const [limit, uses] = ['Limite do cartão', 'Usos disponíveis'].map(
    (label) => screen.getAllByText(label).at(-1)!.nextElementSibling!.textContent,
  );
  // The limit must start with a digit other than zero, and the pattern accepts the special space
  // that currency formatting may put after R$.
  expect([limit, uses]).toEqual([expect.stringMatching(/^R\$\s[1-9]/), '3']);
});

test('a new food card can be entered after a saved one was selected', async () => {
  const ana = sandbox.world.accounts.byCpf('52998224725')!;
  const validTo = `08/${new Date().getFullYear() + 2}`;
  // Saved before the app starts, so the card is in the first list that the back-end returns.
  sandbox.world.keepCard(ana, { number: '5067490000000002', holderName: 'ANA MOREIRA', validTo });
  await openPayment();
  await press(/^Cartão Alimentação \+/);
  await goOn();
  await app.shown(SCREEN.PAYMENT_SUMMARY);
  await press('Alelo, final 0002');
  await settled();
  // Switches from the saved card to entering a new one. The form must open although a food card
  // was already selected.
  await press('Cartão alimentação');
  await settled();
  await goOn();
  await app.shown(SCREEN.CREDIT_CARD_FORM);
  await type('checkout:payment:cardNumber', '5067500000000000');
  // The new number is identified as Alelo, so the saved card of the same brand does not stand in
  // its way.
  await vi.waitFor(() => expect(app.state().myCards.card.data.paymentOptionCode).toBe('Alelo'));
});

test('in the same-hour store two cards open the payment summary, a single one the order summary', async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  // The current store is set first, because the navigation below picks the screens of that store.
  app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.SAME_HOUR));
  jumpToSameHour();
  await app.shown(SAME_HOUR_STACK.SCREEN.DELIVERY);
  // The types alone decide which summary opens, so no card has to be chosen here.
  app.dispatch(addPaymentTypes(['food-card', 'credit-card']));
  app.dispatch(navigateToPaymentSummaryScreen());
  await app.shown(SAME_HOUR_STACK.SCREEN.PAYMENT_SUMMARY);
  app.dispatch(removePaymentTypes(['food-card']));
  app.dispatch(navigateToPaymentSummaryScreen());
  // With one type left there is nothing to divide, so the step for sharing the total is skipped.
  await app.shown(SAME_HOUR_STACK.SCREEN.ORDER_SUMMARY);
});
