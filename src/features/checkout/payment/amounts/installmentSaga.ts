/*
 * Loads the installment options for the selected credit card and records the customer's choice.
 * The card, its payment option and the amounts are taken from the state, then the shop's kind
 * decides which service is asked. Both answers are brought into one form, a list of options for
 * each basket id, before they are stored. If loading fails, a single payment computed from the
 * cart takes their place.
 */
import { call, put } from 'typed-redux-saga';

import { reportHandled } from '@/core/http/reportHandled';
import { requireValue } from '@/core/http/requireValue';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectBasketGroup, selectBasketsWithProducts, selectOpenCart } from '@/features/checkout/cart/selectors';
import { inShop } from '@/features/checkout/cart/shop';
import { readNumber } from '@/utils/readNumber';

import {
  doFirstInstallmentSuccess,
  fetchInstallmentFailed,
  fetchInstallmentSuccess,
  type selectInstallment,
  selectInstallmentSuccess,
} from '../actions';
import type { SelectedPayment } from '../methods/SelectedPayment';
import { useSelectedPayments as findPayments } from '../methods/useSelectedPayments';
import { selectPaymentMethod } from '../selectors';
import { legacyService, nalService } from '../services';
import { type BasketInstallments, buildSingleInstallmentOptions } from './installments';
import { paidAmounts } from './paidAmounts';

function* selectedPayments() {
  const { options, selected } = yield* select(selectPaymentMethod);
  const payments = findPayments({ selectedPayments: selected, paymentOptions: options });
  const { creditCard, foodCard, valeCompras } = payments;
  const amounts = paidAmounts(selected);
  // Finds a payment's amount by object identity, as the amounts are listed by identifier. Gives
  // undefined if there is no such payment.
  const amountOf = (wanted: SelectedPayment | undefined) =>
    Object.entries(selected).flatMap(([key, payment]) => (payment === wanted ? (amounts[key] ?? []) : []))[0];
  return {
    creditCard,
    option: options[creditCard?.data?.paymentOptionCode ?? ''],
    amount: amountOf(creditCard),
    pairAmount: amountOf(foodCard ?? valeCompras),
  };
}

/** Splits an amount in proportion to the parts, to the cent. */
export function splitAmount(amount: number, parts: readonly number[]) {
  const whole = parts.reduce((sum, part) => sum + part, 0);
  const cents = Math.round(amount * 100);
  let before = 0;
  let given = 0;
  return parts.map((part) => {
    before += part;
    // Rounds the running total instead of each part, so the shares always add up to the amount.
    // For 10.00 in three equal parts the totals are 333, 667 and 1000 cents, which gives 3.33,
    // 3.34 and 3.33. If all parts are 0, each share is 0.
    const until = whole ? Math.round((cents * before) / whole) : 0;
    const share = until - given;
    given = until;
    return share / 100;
  });
}

/** Fallback when the back-end offers no installments: a single payment, for each basket its share. */
export function* offerSinglePayment() {
  const { amount } = yield* selectedPayments();
  const group = yield* select(selectBasketGroup);
  // Without a credit card or a basket group there is nothing to offer, and the stored installments
  // stay as they are.
  if (amount === undefined || !group) return;
  let installments: readonly BasketInstallments[];
  if (checkIsDepartment(yield* select(selectCurrentRunning))) {
    // Department stores have one choice for the whole cart, hence one entry with the group's id
    // and the full amount.
    installments = [{ basketId: group.id, installmentOptions: buildSingleInstallmentOptions(amount) }];
  } else {
    const baskets = yield* select(selectBasketsWithProducts);
    // Weighted by each basket's price: a payment of 50 for baskets of 60 and 40 gives 30 and 20.
    // The shares keep the order of the baskets, which the index below relies on.
    const shares = splitAmount(
      amount,
      baskets.map(({ totalPricePromotion }) => totalPricePromotion ?? 0),
    );
    installments = baskets.map(({ id }, i) => ({
      basketId: id,
      installmentOptions: buildSingleInstallmentOptions(shares[i] ?? 0),
    }));
  }
  yield* put(doFirstInstallmentSuccess({ installments }));
}

function* fetchNALInstallmentsSaga(paymentId: string | number, pairAmount?: number) {
  const { id, baskets: inCart } = yield* select(selectOpenCart);
  const { isSplitPayment } = (yield* select(selectPaymentMethod)).settings;
  // The pair amount is what the food card or the other paired card covers; it is undefined if the
  // credit card pays alone.
  const { content } = yield* call(() => nalService.getInstallmentOptions(id, paymentId, pairAmount, !!isSplitPayment));
  const baskets = requireValue(content?.baskets, 'baskets');
  // The response may contain the ids as texts, the cart as numbers.
  const idInCart = (given: string | number) =>
    inCart.find((basket) => String(basket.id) === String(given))?.id ?? given;
  // Uses the cart's own ids, as the choices and headings are later looked up by strict comparison.
  return baskets.map(({ basketId, installmentOptions }) => ({
    basketId: idInCart(basketId),
    // Some back-ends send the number of installments as text.
    installmentOptions: requireValue(installmentOptions, 'installmentOptions').map((option) => ({
      ...option,
      quantity: readNumber(option.quantity),
    })),
  }));
}

function* fetchLegacyInstallmentsSaga(paymentId: string | number, amount = 0) {
  const { id } = yield* select(selectOpenCart);
  const { content } = yield* call(() => legacyService.getInstallmentOptions(id, paymentId, amount));
  // Adds the single payment to the service's options; the sort by quantity then places it ahead of
  // those with more installments.
  const all = [...content, ...buildSingleInstallmentOptions(amount)];
  return [{ basketId: id, installmentOptions: all.toSorted((one, other) => one.quantity - other.quantity) }];
}

export function* fetchInstallmentSaga() {
  const { creditCard, option, amount, pairAmount } = yield* selectedPayments();
  // Without a card or its payment option no request is made, and no single payment is offered
  // either.
  if (!creditCard || !option) {
    yield* put(fetchInstallmentFailed());
    return;
  }
  try {
    // Creating a call effect starts nothing, so both can be prepared here without sending two
    // requests.
    const installments = yield* inShop<readonly BasketInstallments[]>(
      call(fetchNALInstallmentsSaga, option.id, pairAmount),
      call(fetchLegacyInstallmentsSaga, option.id, amount),
    );
    yield* put(fetchInstallmentSuccess(requireValue(installments, 'installments')));
  } catch (error) {
    reportHandled(error, 'installment options');
    // Stores the single payment before the failure is reported; the reducer only adds the error
    // and keeps these installments.
    yield* offerSinglePayment();
    yield* put(fetchInstallmentFailed(error));
  }
}

export function* selectInstallmentSaga({ payload: { id, basketId } }: ReturnType<typeof selectInstallment>) {
  const { selected } = yield* select(({ payment }) => payment.installment);
  // Copies the map, so that the state is not changed in place and the other baskets keep their
  // choices.
  yield* put(selectInstallmentSuccess({ selected: new Map(selected).set(basketId, id) }));
}
