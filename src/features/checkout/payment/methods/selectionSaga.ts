/*
 * Applies changes to the selected payments, a record by identifier, and derives settings from
 * them. A select, update or unselect action passes through `changed`, which builds the next record
 * without touching the old one; `setPaymentsSaga` then stores record and settings in a single
 * action. A reset takes a path of its own and may keep the voucher.
 */
import { put } from 'typed-redux-saga';

import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { select } from '@/core/state';

import {
  type resetPayments,
  resetPaymentsSuccess,
  SELECT_PAYMENT,
  selectInstallmentSuccess,
  selectPaymentSuccess,
  type selectPayment,
  setLoading,
  setPaymentsSuccess,
  UNSELECT_PAYMENT,
  type unselectPayment,
  UPDATE_PAYMENT,
  type updatePayment,
} from '../actions';
import { initialState } from '../PaymentReducer';
import { selectPaymentMethod } from '../selectors';
import type { SelectedPayment, SelectedPayments } from './SelectedPayment';

const { CREDIT_CARD, FOOD_CARD, VALE_COMPRAS } = ZOVPaymentMethodTypeEnum;

type Change = ReturnType<typeof selectPayment | typeof updatePayment | typeof unselectPayment>;

/** Whether the types are exactly one food card and one credit card. */
export const isSplitPair = (types: readonly string[]) =>
  types.length === 2 && types.includes(CREDIT_CARD) && types.includes(FOOD_CARD);

const filtered = (payments: SelectedPayments, fits: (payment: SelectedPayment, identifier: string) => boolean) =>
  Object.fromEntries(Object.entries(payments).filter(([identifier, payment]) => fits(payment, identifier)));

/** Marks an amount that the customer or the voucher has set as fixed. */
const withFixedAmount = (payment: SelectedPayment, before: SelectedPayment | undefined): SelectedPayment => ({
  ...payment,
  data: { ...payment.data, forceValue: !!before?.data?.forceValue || !!payment.data?.value },
});

/**
 * Merges one level down, so an update with just `attributes.cvc` keeps the card's other
 * attributes, information and data.
 */
const merged = (before: SelectedPayment | undefined, changes: SelectedPayment): SelectedPayment => ({
  ...before,
  ...changes,
  information: { ...before?.information, ...changes.information },
  attributes: { ...before?.attributes, ...changes.attributes },
  data: { ...before?.data, ...changes.data },
});

function changed(selected: SelectedPayments, isSplitPayment: boolean, action: Change): SelectedPayments {
  if (action.type === UNSELECT_PAYMENT) {
    const { identifier = [], cardType } = action.payload;
    // A card type takes precedence: any `identifier` in the same action is then ignored.
    if (cardType) return filtered(selected, (payment) => payment.cardType !== cardType);
    // `flat` lets a single identifier and a list share one test. With neither, nothing is removed.
    return filtered(selected, (_, key) => ![identifier].flat().includes(key));
  }
  const { identifier, paymentMethod } = action.payload;
  // The fixed mark carries over from the entry before, so an update without an amount, such as a
  // new security code, doesn't clear it.
  const entry = withFixedAmount(paymentMethod, selected[identifier]);
  if (action.type === UPDATE_PAYMENT) return { ...selected, [identifier]: merged(selected[identifier], entry) };
  // Without a voucher or a split, the new payment stands alone and replaces the whole selection.
  const canKeepOthers = identifier === VALE_COMPRAS || !!selected[VALE_COMPRAS] || isSplitPayment;
  // A second credit card replaces the first but leaves a food card. Missing card types count as
  // equal too, so Pix and the voucher, which have none, replace each other.
  const others = canKeepOthers ? filtered(selected, ({ cardType }) => cardType !== paymentMethod.cardType) : {};
  return { ...others, [identifier]: entry };
}

/**
 * Sorted, so order doesn't matter: 30 and 20 give "20,30" either way. A missing amount becomes the
 * text "undefined".
 */
const amountsOf = (payments: SelectedPayments) =>
  Object.values(payments)
    .map(({ data }) => String(data?.value))
    .toSorted()
    .join();

export function* setPaymentsSaga(payments: SelectedPayments) {
  // Must be read before the `put` below, which replaces the selection that the amounts are
  // compared with.
  const { types, selected } = yield* select(selectPaymentMethod);
  const settings = {
    hasSplitCardsSelected: isSplitPair(Object.keys(payments)),
    hasValuesChanged: amountsOf(payments) !== amountsOf(selected),
    isSplitPayment: isSplitPair(types),
  };
  yield* put(setPaymentsSuccess({ payments, settings }));
}

export function* changePaymentsSaga(action: Change) {
  yield* put(setLoading({ isPaymentFlowFetching: true }));
  const { settings, selected } = yield* select(selectPaymentMethod);
  yield* setPaymentsSaga(changed(selected, !!settings.isSplitPayment, action));
  // The selected installments were for another card.
  if (action.type === SELECT_PAYMENT && action.payload.identifier === CREDIT_CARD) {
    yield* put(selectInstallmentSuccess({ selected: new Map() }));
  }
  yield* put(setLoading({ isPaymentFlowFetching: false }));
  yield* put(selectPaymentSuccess());
}

export function* resetPaymentsSaga({ payload: { paymentType } }: ReturnType<typeof resetPayments>) {
  const voucher = (yield* select(selectPaymentMethod)).selected[VALE_COMPRAS];
  const isCard = paymentType === CREDIT_CARD || paymentType === FOOD_CARD;
  // A voucher survives a reset for a credit or food card, but not one for another method or
  // without a `paymentType`.
  const selected = voucher && isCard ? { [VALE_COMPRAS]: voucher } : initialState.paymentMethod.selected;
  yield* put(resetPaymentsSuccess({ selected }));
}
