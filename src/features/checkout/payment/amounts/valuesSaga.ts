/*
 * Keeps the amounts of the selected payments in step with the cart's total, and that total in step
 * with the discounts the payments bring. The sagas work as a round over the shared cart and
 * payment state: amounts are spread, the offer is requested with them, and its success leads back
 * to spreading, because a new total may no longer fit the old amounts. The `triggeredBy` carried
 * by the actions ends the round there. A failed offer sets `isOfferUnknown`, so that a later order
 * step can ask again. Split cards also get a maximum amount, which caps their share.
 */
import { all, call, put } from 'typed-redux-saga';

import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { requireValue } from '@/core/http/requireValue';
import { withEcom } from '@/core/shop/withEcom';
import { select } from '@/core/state';
import { updateCart } from '@/features/checkout/cart/actions';
import { selectBasketGroup, selectOpenCart } from '@/features/checkout/cart/selectors';
import { inShop } from '@/features/checkout/cart/shop';
import { updateShowCase } from '@/features/checkout/cart/showCase/actions';
import { selectSchedule } from '@/features/checkout/schedule/selectors';

import {
  fetchInstallment,
  type prepareOrder,
  PROCESS_OFFER_SUCCESS,
  type processOfferSuccess,
  processOfferFailed,
  processOfferSuccess as offerProcessed,
  sanitizeValuesFailed,
  sanitizeValuesSuccess,
  type selectPaymentSuccess,
  setLoading,
  setVoucherInfo,
  summarizeValuesFailed,
  summarizeValuesSuccess,
  updatePayment,
} from '../actions';
import type { PaymentOptions } from '../methods/PaymentOption';
import type { SelectedPayment, SelectedPayments } from '../methods/SelectedPayment';
import { changePaymentsSaga, setPaymentsSaga } from '../methods/selectionSaga';
import { selectPaymentMethod, selectPaymentState } from '../selectors';
import { legacyService, nalService } from '../services';
import { offerSinglePayment } from './installmentSaga';

const { CREDIT_CARD, FOOD_CARD, SAFE_CARD, VALE_COMPRAS } = ZOVPaymentMethodTypeEnum;

/**
 * Rounds to cents. Differences must pass through it before a comparison with 0, because
 * floating-point sums of uneven shares can leave a tiny remainder.
 */
const round = (value: number) => Math.round(value * 100) / 100;
const sumOf = (payments: readonly (readonly [string, SelectedPayment])[]) =>
  payments.reduce((sum, [, { data }]) => sum + (data?.value ?? 0), 0);

/** Splits the rest of the total between the payments without a fixed amount. Returns undefined if nothing changes. */
function shared(selected: SelectedPayments, total: number): SelectedPayments | undefined {
  const entries = Object.entries(selected);
  const fixed = entries.filter(([, { data }]) => data?.forceValue);
  const open = entries.filter(([, { data }]) => !data?.forceValue);
  // Checked apart from the sum: `sumOf` counts a missing amount as 0, so a sum that fits doesn't
  // prove that each payment has its amount.
  const isComplete = open.every(([, { data }]) => data?.value !== undefined);
  if (open.length === 0 || (isComplete && round(total - sumOf(entries)) === 0)) return undefined;
  // Not rounded: the back-end divides in the same way, down to half a cent.
  const value = round(total - sumOf(fixed)) / open.length;
  // With a total of 100 and a fixed payment of 30, two open payments get 35 each; 50.01 between
  // two open ones gives 25.005 each. Payments are copied, so the objects held in the state stay
  // unchanged.
  const sharing = open.map(([key, payment]) => [key, { ...payment, data: { ...payment.data, value } }] as const);
  // The fixed payments come first, so the order of the keys can differ from that of the selection.
  return Object.fromEntries([...fixed, ...sharing]);
}

/** Makes the payments' amounts add up to the cart's total. */
export function* sanitizePaymentValuesSaga({
  type: triggeredBy,
}: ReturnType<typeof selectPaymentSuccess | typeof processOfferSuccess>) {
  const { selected, settings } = yield* select(selectPaymentMethod);
  const total = (yield* select(selectBasketGroup))?.totalPricePromotion ?? 0;
  const isAfterOffer = triggeredBy === PROCESS_OFFER_SUCCESS;
  // After an offer the amounts are checked even if `hasValuesChanged` is unset, because the
  // discount may have moved the total.
  if (!settings.hasValuesChanged && !isAfterOffer) {
    yield* put(sanitizeValuesFailed({ triggeredBy }));
    return;
  }
  yield* put(setLoading({ isPaymentFlowFetching: true }));
  const payments = shared(selected, total);
  if (payments) yield* setPaymentsSaga(payments);
  yield* put(setLoading({ isPaymentFlowFetching: false }));
  // Must follow `setPaymentsSaga`: `processOfferSaga` takes this action and reads the amounts from
  // the state.
  yield* put(sanitizeValuesSuccess({ triggeredBy }));
  if (isAfterOffer) yield* put(fetchInstallment());
}

/**
 * Throws if the payment's code is not among the options, so no request goes out with a payment
 * that lacks an id.
 */
function optionIdOf(options: PaymentOptions, { data }: SelectedPayment) {
  const option = options[data?.paymentOptionCode ?? ''];
  if (!option) throw new Error('the chosen payment is not offered');
  return option.id;
}

function offeredPayment(options: PaymentOptions, payment: SelectedPayment) {
  const id = optionIdOf(options, payment);
  const { value, tokenId } = payment.data ?? {};
  if (payment.type === SAFE_CARD) return { id, tokenId, value };
  if (payment.type === CREDIT_CARD || payment.type === FOOD_CARD) return { id, bin: payment.attributes?.number, value };
  return { id, value };
}

/** Sets an applied voucher to the amount that the back-end accepts of it. */
function* adjustVoucher(value: number) {
  const { selected } = yield* select(selectPaymentMethod);
  const voucher = selected[VALE_COMPRAS];
  // Leaves the selection alone if no voucher is selected or its amount already fits.
  if (!voucher || voucher.data?.value === value) return;
  yield* setPaymentsSaga({ ...selected, [VALE_COMPRAS]: { ...voucher, data: { ...voucher.data, value } } });
}

/** Requests the discounts that the selected payments bring, and updates the cart with them. */
export function* processOfferSaga({ payload: { triggeredBy } }: ReturnType<typeof sanitizeValuesSuccess>) {
  // The offer itself changed the amounts: requesting it again would never end.
  if (triggeredBy === PROCESS_OFFER_SUCCESS) {
    yield* put(processOfferFailed());
    return;
  }
  yield* put(setLoading({ isProcessingOffer: true }));
  try {
    // Kept from before the request: `id` and `version` show later whether the answer still fits
    // the cart, and the old total shows whether the offer changed it.
    const { id, version, totalPricePromotion } = yield* select(selectOpenCart);
    const { day: dayChosen, hour } = yield* select(selectSchedule);
    const { options, selected } = yield* select(selectPaymentMethod);
    const voucherInfo = yield* select(({ payment }) => payment.voucherInfo);
    // `||` also skips an amount of 0, so 0 falls through to the option's `forceValue` and finally
    // to undefined.
    const voucherValue = voucherInfo.value || options[VALE_COMPRAS]?.forceValue || undefined;
    const paymentFormList = Object.values(selected).map((payment) => offeredPayment(options, payment));
    const body = { paymentFormList, voucherValue };
    const answer = yield* inShop(
      call(() => nalService.processOffer(id, body)),
      call(() => legacyService.processOffer(id, { ...body, barrelRegionChosenId: hour.barrelRegionId, dayChosen })),
    );
    // Read again because the state can change while the request runs.
    const held = yield* select(selectBasketGroup);
    // An empty selection counts as cleared only if payments were sent; an offer requested without
    // payments is still applied.
    const wasSelectionCleared =
      paymentFormList.length > 0 && Object.keys((yield* select(selectPaymentMethod)).selected).length === 0;
    // A missing version counts as 0. If the request left with version 4 and the cart now has 5,
    // the answer is dropped; with 4 on both sides it is applied.
    if (wasSelectionCleared || held?.id !== id || (held.version ?? 0) > (version ?? 0)) {
      // Meanwhile the customer has cleared the selection, opened another cart or changed this one.
      yield* put(processOfferFailed());
      return;
    }
    const content = requireValue(answer?.content, 'content');
    // Falls back from the accepted amount to the requested one, then to 0.
    const value = content.voucherValue || voucherValue || 0;
    const total = content.basketGroupProcessOfferOut?.totalPricePromotion ?? content.totalPricePromotion;
    // If the total stayed the same, the voucher is valid when an amount was sent; if the total
    // changed, the answer itself has to name an amount.
    yield* put(
      setVoucherInfo({
        value,
        isValid: !!(total === totalPricePromotion ? voucherValue : content.voucherValue),
        expensiveBasketId: content.expensiveBasketId ?? '',
      }),
    );
    // The voucher and the cart are stored before `offerProcessed`, because that action starts the
    // next spreading, which reads both from the state.
    yield* adjustVoucher(value);
    yield* put(updateShowCase(content.showcase));
    yield* put(updateCart(content));
    yield* put(offerProcessed());
  } catch (error) {
    // Lets `repeatLostOfferSaga` request the offer again. The error is rethrown below, so the
    // caller still learns of the failure.
    yield* put(setLoading({ isOfferUnknown: true }));
    yield* offerSinglePayment();
    throw error;
  }
}

/** Retries a failed offer request before the customer orders without the discount. */
export function* repeatLostOfferSaga({ type }: ReturnType<typeof prepareOrder>) {
  const { isOfferUnknown, isProcessingOffer, isProcessingPayment } = yield* select(selectPaymentState);
  // Holds back while an offer is already under way or an order is being placed, since a new offer
  // would change the cart's total.
  if (isOfferUnknown && !isProcessingOffer && !isProcessingPayment) {
    // Skips the spreading and goes straight to the request: the order action's type differs from
    // PROCESS_OFFER_SUCCESS, so `processOfferSaga` doesn't stop at its first check.
    yield* put(sanitizeValuesSuccess({ triggeredBy: type }));
  }
}

/** Loads the maximum amount for each card of a split payment. */
export function* summarizePaymentValuesSaga() {
  const { id } = yield* select(selectOpenCart);
  const { options, selected, settings } = yield* select(selectPaymentMethod);
  if (!settings.hasSplitCardsSelected) {
    yield* put(summarizeValuesFailed());
    return;
  }
  yield* put(setLoading({ isSummarizingPaymentMethodsValues: true }));
  const paymentFormList = Object.values(selected).map((payment) => ({
    id: optionIdOf(options, payment),
    foodCard: payment.cardType === FOOD_CARD,
  }));
  const nal = () => call(() => nalService.summarizePaymentMethodsValues(id, { paymentFormList }));
  const answer = yield* withEcom(
    nal(),
    call(() => legacyService.summarizePaymentMethodsValues(id, { paymentFormList })),
    nal(),
    nal(),
  );
  // Skips payments that the customer has removed meanwhile.
  const chosen = Object.entries((yield* select(selectPaymentMethod)).selected);
  const updates = requireValue(answer?.content, 'content').paymentFormList.flatMap((form) => {
    // Ids are compared as strings, so a number on one side still matches the same digits as text
    // on the other.
    const found = chosen.find(([, payment]) => String(optionIdOf(options, payment)) === String(form.id));
    if (!found) return [];
    const maxValue = form.maxValue ?? undefined;
    const [identifier, { data }] = found;
    // An even share may exceed the card's maximum: the order would be refused.
    const isTooMuch = maxValue !== undefined && (data?.value ?? 0) > maxValue;
    return [
      updatePayment({ identifier, paymentMethod: { data: isTooMuch ? { maxValue, value: maxValue } : { maxValue } } }),
    ];
  });
  // Waits for all the changes, so success is reported only once each card has its maximum.
  yield* all(updates.map((update) => call(changePaymentsSaga, update)));
  yield* put(summarizeValuesSuccess());
}
