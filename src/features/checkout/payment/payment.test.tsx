/*
 * Drives the payment state through dispatched actions against a sandbox back-end, without screens,
 * and checks what the cart pays and with what. Tests that need a cart call openPayment first, then
 * choose cards through choose, which waits until the loading flags are off, and read the store
 * afterwards. The amounts come from two slices: the total from the cart, since an offer changes
 * the price there, and each card's share from the payment. Rules set on the sandbox fail, delay or
 * replace single responses, which gives the tests lost and late answers. The last tests call the
 * rounding and parsing functions directly.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { BasketGroup } from '@/core/models/BasketGroup';
import { ecomCore } from '@/core/shop';
import { setCurrentEcom } from '@/core/shop/actions';
import { account } from '@/features/account';
import { cart } from '@/features/checkout/cart';
import { createSuccess, validateBasketForPayment } from '@/features/checkout/cart/actions';
import { myCards } from '@/features/checkout/myCards';
import { fetchCardFormInfo, resetCardInfo, setCardInfo } from '@/features/checkout/myCards/actions';
import { schedule } from '@/features/checkout/schedule';
import { creditCard } from '@/features/creditCard';

import { payment } from '.';
import { numbersAsText, readFromText } from '../../../../test/numbersAsText';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  addCardPayment,
  addPaymentTypes,
  fetchPaymentMethodOptions,
  removePaymentTypes,
  resetPayments,
  selectInstallment,
  selectPayment,
  SOLICIT_PAYMENT_CARD_SAVE_DESIRE,
  unselectPayment,
  updatePayment,
} from './actions';
import { splitAmount } from './amounts/installmentSaga';
import { paidAmounts } from './amounts/paidAmounts';
import { LegacyPaymentService, type PaymentForm } from './LegacyPaymentService';
import { parsePaymentFormGroups, toCardNumberFieldLength } from './methods/paymentOptions';

const ANA = '52998224725';
const COFFEE = 1001;
const SOAP = 10001;
const CHECKOUT = '/api/ecommerce/:brand/v2/checkout';

const sandbox = useSandbox();
/**
 * The cart and myCards features belong to the set because the tests read their state: total()
 * comes from the cart, and the check of a card number ends in myCards.
 */
const app = testApp(sandbox, [account, ecomCore, schedule, cart, creditCard, myCards, payment]);
const slice = () => app.state().payment;
/**
 * Read anew on each call. A test that compares prices has to keep the old total in a variable
 * before it chooses the next card.
 */
const total = () => app.state().cart.actual!.totalPricePromotion!;
/**
 * Maps each selected payment to its amount, such as { valeCompras: 20, 'credit-card': 72.83 }. A
 * payment without data gives undefined instead of throwing.
 */
const values = () =>
  Object.fromEntries(Object.entries(slice().paymentMethod.selected).map(([key, { data }]) => [key, data?.value]));
const asked = (part: string) => sandbox.requests(part).length;
/**
 * Waits until the four flags are off in the same look, because one step starts the next: sanitized
 * values lead to an offer and a summary. It sees flags and not amounts, so where a result may come
 * after a quiet moment the tests wait for the value itself.
 */
const settled = () =>
  vi.waitFor(() =>
    expect(slice()).toMatchObject({
      isPaymentFlowFetching: false,
      isProcessingOffer: false,
      isSummarizingPaymentMethodsValues: false,
      isFetchingInstallmentOptions: false,
    }),
  );
/**
 * One inner list per basket: [[1]] means one basket that offers nothing but a single payment.
 */
const quantities = () =>
  slice().installment.installments.map(({ installmentOptions }) => installmentOptions.map(({ quantity }) => quantity));

/**
 * The number is the same for each code, so switching from one brand to another changes the payment
 * option alone. The const assertion keeps the literal types that the action expects.
 */
const card = (code: string, cardType: 'credit-card' | 'food-card' = 'credit-card') =>
  ({
    type: cardType,
    cardType,
    attributes: { number: '4539578763621486' },
    data: { paymentOptionCode: code },
  }) as const;
/**
 * The card type is the identifier, so a second credit card takes the place of the first, while a
 * food card stands beside it. Without await, the returned promise lets a test act while the
 * responses are still on their way.
 */
const choose = (code: string, cardType?: 'credit-card' | 'food-card') => {
  const paymentMethod = card(code, cardType);
  app.dispatch(selectPayment({ identifier: paymentMethod.cardType, paymentMethod }));
  return settled();
};

/** Opens a cart of two products for delivery to Ana, with its payment options. */
async function openPayment(department: 'ecom' | 'samehour' = 'ecom') {
  await app.signIn(ANA);
  const { accounts, baskets } = sandbox.world;
  const ana = accounts.byCpf(ANA)!;
  const { cep: zipCode, id: addressId } = ana.account.addresses[0]!;
  const group = baskets.open(ana, department, { storeId: 101, zipCode, addressId });
  for (const id of [COFFEE, SOAP]) baskets.put(group, id, undefined, () => 3);
  if (department !== 'ecom') app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.SAME_HOUR));
  // The cart comes from the sandbox's own checkout response, so later requests for its id find the
  // same group there.
  app.dispatch(createSuccess(new BasketGroup(await new LegacyPaymentService().getCheckout(group.id))));
  app.dispatch(fetchPaymentMethodOptions());
  await settled();
  // The tests take 20 or 12.34 off this total and set a voucher of 50. A smaller cart would make
  // the card's share zero or negative and the comparisons meaningless.
  expect(total()).toBeGreaterThan(50);
}

test("the discount of the brand's own card lowers the total that the card pays, also in installments", async () => {
  // Set before the cart is opened, so that the price for the brand's card is known when the offer
  // is asked for.
  sandbox.world.products.byId(COFFEE)!.offers[0]!.hasCardPrice = true;
  await openPayment();
  expect(slice().paymentMethod.settings).toMatchObject({ canUseCreditCard: true, canUseFoodCardOnly: false });
  expect(slice().paymentMethod.options.CartaoVisa).toMatchObject({
    cardNumberSize: 19,
    attributesTranslation: { cvc: 'securityCode', document: 'cpf' },
  });
  const before = total();
  await choose('CartaoVisa');
  // A card of another brand leaves the total as it was and pays it in full. This is the base for
  // the comparison below.
  expect([total(), values()]).toEqual([before, { 'credit-card': before }]);

  await choose('CartaoZureItau');
  expect(total()).toBeLessThan(before);
  // The amounts in the summary add up.
  const { subtotalPromotion, freightPricePromotion, discount, productList } = app.state().cart.actual!.baskets[0]!;
  // Five digits allow a difference below 0.000005, which covers floating-point noise but not a
  // wrong cent.
  expect(subtotalPromotion! + freightPricePromotion! - discount!).toBeCloseTo(total(), 5);
  expect(productList!.reduce((sum, line) => sum + line.totalPricePromotion!, 0)).toBeCloseTo(subtotalPromotion!, 5);
  // The share follows the lowered total. Had it kept the amount from before the offer, the
  // customer would pay the discount back.
  expect(values()).toEqual({ 'credit-card': total() });
  expect(quantities()[0]!.slice(0, 2)).toEqual([1, 2]);
  const [{ basketId, installmentOptions }] = slice().installment.installments as [any];
  expect(installmentOptions[0].totalValue).toBe(total());
  app.dispatch(selectInstallment({ basketId, id: 2 }));
  // The choice is kept in a map by basket id, and a saga handles the action, hence the wait.
  await vi.waitFor(() => expect(slice().installment.selected.get(basketId)).toBe(2));

  // A new security code for the same card changes no amount and sends no request.
  const requests = asked('/checkout/');
  app.dispatch(updatePayment({ identifier: 'credit-card', paymentMethod: { attributes: { cvc: '737' } } }));
  await settled();
  // The update named nothing but the cvc, and the number is still there: attributes are merged,
  // not replaced.
  expect(slice().paymentMethod.selected['credit-card']!.attributes).toEqual({ number: '4539578763621486', cvc: '737' });
  expect(asked('/checkout/')).toBe(requests);
});

test('a food card and a credit card share the total as entered by the customer', async () => {
  await openPayment();
  app.dispatch(addPaymentTypes(['food-card', 'credit-card']));
  await choose('Alelo', 'food-card');
  await choose('CartaoVisa');
  await choose('CartaoMastercard');
  // Mastercard has replaced Visa under the same key, so two cards are paying and not three.
  expect(slice().paymentMethod.selected['credit-card']!.data!.paymentOptionCode).toBe('CartaoMastercard');
  // The maximum is filled in from a response, so the test waits for the number before it adds up
  // the shares.
  await vi.waitFor(() => expect(slice().paymentMethod.selected['food-card']!.data!.maxValue).toBeGreaterThan(0));
  expect(values()['food-card']! + values()['credit-card']!).toBeCloseTo(total(), 2);

  app.dispatch(updatePayment({ identifier: 'food-card', paymentMethod: { data: { value: 12.34 } } }));
  // The credit card takes what the food card leaves: of a total of 100.00 it would pay 87.66.
  await vi.waitFor(() => expect(values()['credit-card']).toBeCloseTo(total() - 12.34, 5));
  await settled();
  expect(sandbox.requests('installmentOptions').at(-1)).toMatch(/installmentOptions\/\d+\/12/);
  // Installments divide the credit card's share, not the total of the cart.
  expect(slice().installment.installments[0]!.installmentOptions[0]!.totalValue).toBeCloseTo(total() - 12.34, 2);

  // The summary looks for the single payment among the installments, whose numbers may come as text.
  const baskets = [{ basketId: 1, installmentOptions: [numbersAsText({ id: 2, quantity: 2 })] }];
  const body = { content: { baskets } };
  sandbox.fail(`GET ${CHECKOUT}/installmentOptions/:group/:payment`, { status: 200, body });
  await choose('CartaoVisa');
  // The comparison tells 2 from '2', so the text has become a number. It also shows that a list
  // without a single payment is kept as it came.
  expect(quantities()).toEqual([[2]]);
});

test('two cards without a maximum amount share the total', async () => {
  await openPayment();
  const { Alelo, CartaoVisa } = slice().paymentMethod.options;
  // The ids are those of the loaded options, so the amounts in the replaced response belong to the
  // two cards chosen below.
  const paymentFormList = [Alelo, CartaoVisa].map((option) => ({ id: option!.id, maxValue: null }));
  const summary = 'POST /api/ecommerce/:brand/v2/checkout/summarizePaymentMethodValues/:group';
  sandbox.fail(summary, { status: 200, body: { content: { paymentFormList } } });
  app.dispatch(addPaymentTypes(['food-card', 'credit-card']));
  await choose('Alelo', 'food-card');
  await choose('CartaoVisa');
  // Makes sure that the replaced response was really asked for. The flags may be off before the
  // request starts, and the sum below would then prove nothing about a missing maximum.
  await vi.waitFor(() => expect(sandbox.requests('summarize')).not.toEqual([]));
  await settled();
  expect(values()['food-card']! + values()['credit-card']!).toBeCloseTo(total(), 2);
});

test('two cards that share an odd total pay whole cents, the credit card the rest', () => {
  // Builds a selection with just the type and the amount, which is enough for the rounding.
  const pay = (cardType: 'credit-card' | 'food-card', value: number) => ({ [cardType]: { cardType, data: { value } } });
  const shared = { ...pay('credit-card', 50.005), ...pay('food-card', 50.005) };
  // The shares add up to 100.01. Rounding both would give 50.01 twice, a cent too much, so the
  // food card is rounded to 50.01 and the credit card pays the remaining 50.00.
  expect(paidAmounts(shared)).toEqual({ 'credit-card': 50, 'food-card': 50.01 });
  // The same with 92.83: the food card's 46.415 becomes 46.42, and 92.83 less 46.42 leaves 46.41.
  expect(paidAmounts({ ...pay('credit-card', 46.415), ...pay('food-card', 46.415) })).toEqual({
    'credit-card': 46.41,
    'food-card': 46.42,
  });
  expect(paidAmounts(pay('credit-card', 92.83))).toEqual({ 'credit-card': 92.83 });
});

test('the voucher can be combined with a card but not with Pix, and can be removed', async () => {
  await openPayment();
  const data = { paymentOptionCode: 'valeCompras', value: 20 };
  const voucher = selectPayment({ identifier: 'valeCompras', paymentMethod: { type: 'valeCompras', data } });
  app.dispatch(
    selectPayment({ identifier: 'PIX', paymentMethod: { data: { paymentOptionCode: 'PIX', name: 'PIX' } } }),
  );
  await settled();
  // Pix pays the whole total by itself. The voucher is sent after this, so that the two meet.
  expect(values()).toEqual({ PIX: total() });
  app.dispatch(voucher);
  await settled();
  await choose('CartaoVisa');
  // Pix has left the selection although nothing unselected it by name. The voucher keeps its 20
  // and the card pays the rest.
  expect(values()).toEqual({ valeCompras: 20, 'credit-card': total() - 20 });
  expect(slice().voucherInfo).toMatchObject({ value: 20, isValid: true });
  // The voucher pays the amount that the back-end accepts now.
  sandbox.world.vouchers.set(sandbox.world.accounts.byCpf(ANA)!.id, 12);
  await choose('CartaoMastercard');
  // The voucher fell from 20 to 12, so the card's share rises by 8. A share left at the old amount
  // would not cover the total.
  expect(values()).toEqual({ valeCompras: 12, 'credit-card': total() - 12 });
  app.dispatch(unselectPayment({ identifier: 'valeCompras' }));
  await vi.waitFor(() => expect(values()).toEqual({ 'credit-card': total() }));
  // The app is shared by the tests, so the requests that follow the removal are allowed to end
  // here.
  await settled();
});

test('a late offer does not change a cart that was opened meanwhile', async () => {
  await openPayment();
  sandbox.fail(`POST ${CHECKOUT}/processOffer/:group`, { holdMs: 300 });
  // Not awaited: the cart has to change while the offer is still held back.
  const chosen = choose('CartaoVisa');
  // The request must have left for the first cart. If the carts were swapped earlier, the offer
  // could be asked for the new one and nothing would be late.
  await vi.waitFor(() => expect(asked('/processOffer/')).toBe(1));
  const other = new BasketGroup({ id: 77, version: 1, totalPricePromotion: 10, baskets: [] });
  app.dispatch(createSuccess(other));
  await chosen;
  // Compares the object itself, so even a copy of the new cart with the late offer's prices would
  // fail.
  expect(app.state().cart.actual).toBe(other);
});

test('a checked cart is not paid if another one was opened meanwhile', async () => {
  await openPayment();
  sandbox.fail('GET /api/ecommerce/:brand/v2/baskets/:group/validate/checkout', { holdMs: 300 });
  // Counted first and compared as a difference, so that a check made while the cart was opened
  // does not matter.
  const before = asked('/validate/checkout');
  app.dispatch(validateBasketForPayment({}));
  await vi.waitFor(() => expect(asked('/validate/checkout')).toBe(before + 1));
  const other = new BasketGroup({ id: 77, version: 1, totalPricePromotion: 10, baskets: [] });
  app.dispatch(createSuccess(other));
  // The flag goes off when the flow has ended, in this case without a payment of the first cart.
  await vi.waitFor(() => expect(app.state().cart.isRedirectingToPayment).toBe(false));
  expect(app.state().cart.actual).toBe(other);
});

test('installments and vouchers do not carry over to the next card or purchase', async () => {
  await openPayment('samehour');
  await choose('CartaoVisa');
  const basketId = app.state().cart.actual!.id;
  app.dispatch(selectInstallment({ basketId, id: 2 }));
  await vi.waitFor(() => expect(slice().installment.selected.get(basketId)).toBe(2));
  await choose('CartaoMastercard');
  // The two installments were offered for the Visa amount, so choosing another card empties the
  // map.
  expect(slice().installment.selected.size).toBe(0);
  expect(slice().voucherInfo.value).toBe(20);

  // The new balance must be in place before the reset. The 50 below can then come only from a
  // fresh answer, since the 20 seen above would mean that the old voucher survived.
  sandbox.world.vouchers.set(sandbox.world.accounts.byCpf(ANA)!.id, 50);
  app.dispatch(resetPayments());
  app.dispatch(fetchPaymentMethodOptions());
  await settled();
  await choose('CartaoVisa');
  expect(slice().voucherInfo.value).toBe(50);
});

test('a late response about two cards does not select them again', async () => {
  await openPayment();
  app.dispatch(addPaymentTypes(['food-card', 'credit-card']));
  await choose('Alelo', 'food-card');
  sandbox.fail(`POST ${CHECKOUT}/summarizePaymentMethodValues/:group`, { holdMs: 400 });
  const chosen = choose('CartaoVisa');
  // The count covers the test so far, including the choice of the food card. The reset has to wait
  // until the request for both cards is under way, or there would be no late response.
  await vi.waitFor(() => expect(asked('/summarizePaymentMethodValues/')).toBe(2));
  app.dispatch(resetPayments());
  await chosen;
  // The response held two cards with amounts. Writing them back would bring a payment into a
  // selection that was just emptied.
  expect(slice().paymentMethod.selected).toEqual({});
});

test.each(['ecom', 'samehour'] as const)('in %s the card pays at once when nobody answers', async (department) => {
  await openPayment(department);
  sandbox.fail(`POST ${CHECKOUT}/processOffer/:group`);
  await choose('CartaoVisa');
  // Without an answer to the offer the card can still pay, in one payment.
  expect(quantities()).toEqual([[1]]);
  // Ends the failing offer, so that the next part tests the installment request alone.
  sandbox.heal();
  sandbox.fail(`GET ${CHECKOUT}/installmentOptions/:group/:payment`);
  await choose('CartaoMastercard');
  expect(quantities()).toEqual([[1]]);
  // The single payment that stands in for the missing list covers the whole total.
  expect(slice().installment.installments[0]!.installmentOptions[0]!.totalValue).toBe(total());
  // Successful answers that say nothing: first without baskets, then with a basket that has no
  // options. Both must end like a failed request.
  for (const content of [{}, { baskets: [{ basketId: 1 }] }]) {
    sandbox.heal();
    sandbox.fail(`GET ${CHECKOUT}/installmentOptions/:group/:payment`, { status: 200, body: { content } });
    await choose('CartaoVisa');
    expect(quantities()).toEqual([[1]]);
    // Going back and forth between two brands makes each choice a change. Choosing the same card
    // again might ask for nothing.
    await choose('CartaoMastercard');
  }
  sandbox.heal();
  await choose('CartaoVisa');
  // With answers again, the real list replaces the single payment, so the fallback does not stick.
  expect(quantities()[0]!.length).toBeGreaterThan(1);

  sandbox.fail(`GET ${CHECKOUT}/paymentOptions/:group`);
  app.dispatch(fetchPaymentMethodOptions());
  await settled();
  // A failed request empties the options instead of leaving those of the earlier answer.
  expect(slice().paymentMethod.options).toEqual({});
});

test('the card form learns whether its card can pay, and offers once to save it', async () => {
  await openPayment();
  const check = async (cardNumber: string, cardType: string) => {
    app.dispatch(fetchCardFormInfo({ cardNumber, cardPaymentPropertiesRestrictions: { cardType } }));
    await vi.waitFor(() => expect(app.state().myCards.card.isBeingIdentified).toBe(false));
    return app.state().myCards.card;
  };
  expect(await check('506749', 'credit-card')).toMatchObject({ hasRestrictedPaymentProperties: true, data: {} });
  await choose('CartaoMastercard');
  // Unlike the check before it, this one runs with a Mastercard selected, and the result concerns
  // that choice.
  expect(await check('453957', 'credit-card')).toMatchObject({ isAnIncompatiblePaymentOption: true });
  // The digits that were refused for a credit card are accepted here, so the result depends on the
  // type that was asked for.
  expect(await check('506749', 'food-card')).toMatchObject({ data: { paymentOptionCode: 'Alelo' } });

  app.dispatch(setCardInfo({ attributes: { number: '5067490000000000', cvc: '123' } }));
  app.dispatch(addCardPayment());
  // The second press comes while the first is still being handled. The count of questions at the
  // end shows that it was ignored.
  app.dispatch(addCardPayment());
  await vi.waitFor(() => expect(slice().isSolicitingPaymentCardSaveDesire).toBe(true));
  // The card is in the selection while the question is still open, so the answer decides about
  // saving and not about paying.
  expect(slice().paymentMethod.selected['food-card']).toMatchObject({ cardType: 'food-card' });
  // Leaving the form also ends the question whether to save the card.
  app.dispatch(resetCardInfo());
  await settled();
  expect(slice().isSolicitingPaymentCardSaveDesire).toBe(false);
  expect(app.actions.filter(({ type }) => type === SOLICIT_PAYMENT_CARD_SAVE_DESIRE)).toHaveLength(1);
});

test('removing a payment type removes its earliest occurrence', () => {
  app.dispatch(addPaymentTypes(['food-card', 'credit-card']));
  app.dispatch(addPaymentTypes(['credit-card']));
  // The types are food-card, credit-card, credit-card. One credit-card goes for the one named, and
  // PIX, which is not there, changes nothing.
  app.dispatch(removePaymentTypes(['credit-card', 'PIX']));
  expect(slice().paymentMethod.types).toEqual(['food-card', 'credit-card']);
});

test('payment methods may have their sizes as text, and a group without any is left out', () => {
  const sizes = readFromText({ securityCodeSize: 3, cardNumberSize: 16 });
  const visa = { id: 1, code: 'Visa', name: 'Visa', ...sizes } as PaymentForm;
  const options = parsePaymentFormGroups([{ paymentFormList: null }, { paymentFormList: [visa] }]);
  // The 16 digits become 19 characters, with three spaces between groups of four, while the size
  // of the security code stays as it is.
  expect(options).toMatchObject({ Visa: { securityCodeSize: 3, cardNumberSize: 19 } });
});

test('shares add up to the cent, and the length of a card number includes its spaces', () => {
  // Rounding each third would lose a cent. The result matches running totals of 33.33, 66.67 and
  // 100, whose differences are 33.33, 33.34 and 33.33.
  expect(splitAmount(100, [1, 1, 1])).toEqual([33.33, 33.34, 33.33]);
  // With weights that add up to zero there is nothing to divide by, so the shares are 0 and not
  // NaN.
  expect(splitAmount(10, [0, 0])).toEqual([0, 0]);
  // 16 digits get three spaces, 15 get two and 19 get three, hence 19, 17 and 22.
  expect([16, 15, 19].map(toCardNumberFieldLength)).toEqual([19, 17, 22]);
});
