/*
 * Moves the customer between the payment screens of the store that is current. Each opener builds
 * one navigation call per store and hands them to withEcom in the fixed order ecom, adega,
 * sameHour, cozivo, with null where a store has no such screen; a call does nothing until its saga
 * runs it. The payment state decides where a step leads: openSummaryOrCardForm looks for a
 * required type that is still uncovered and goes on to the card form or the summary. As the
 * openers depend on the current store, returnToStoreOfOrder has to run before openPixPayment.
 */
import { call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import * as adega from '@/core/navigation/adegaStack';
import * as cozivo from '@/core/navigation/cozivoOrdersStack';
import * as ecom from '@/core/navigation/ecomStack';
import * as sameHour from '@/core/navigation/sameHourStack';
import { setCurrentEcom } from '@/core/shop/actions';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { withEcom } from '@/core/shop/withEcom';
import { select } from '@/core/state';
import { selectSavedCards } from '@/features/checkout/myCards/selectors';
import { fetchMyOrders } from '@/features/orders/myOrders/actions';

import type { navigateToCreditCardFormScreen } from '../actions';
import type { CardType, PaymentOptions } from '../methods/PaymentOption';
import type { SelectedPayments } from '../methods/SelectedPayment';
import { isSplitPair } from '../methods/selectionSaga';
import { selectPaymentMethod } from '../selectors';

const { CREDIT_CARD, FOOD_CARD, VALE_COMPRAS } = ZOVPaymentMethodTypeEnum;

/** Returns to the store of the order: the customer may have opened another one since it was sent. */
export function* returnToStoreOfOrder() {
  // Without prepared orders there is no store to return to, and the saga ends without navigating.
  const store = (yield* select(({ payment }) => payment.knownOrders))?.store;
  // The same fallback as in loadKnownOrders: with no current store both sides are STORE, and
  // nothing is opened.
  const running = (yield* select(selectCurrentRunning)) ?? ZOVEcomTypeEnum.STORE;
  if (!store || store === running) return;
  // Has to come before withEcom, so that the jump is the one of the order's store and not of the
  // store being left.
  yield* put(setCurrentEcom(store));
  yield* withEcom(
    call(ecom.jumpToEcom),
    call(adega.jumpToAdega),
    call(sameHour.jumpToSameHour),
    call(cozivo.jumpToCozivo),
  );
}

/** The wine store's orders don't wait for their Pix payment. */
export const openPixPayment = () =>
  withEcom(
    call(ecom.pushToPixPayment),
    null,
    call(sameHour.pushToSameHourPixPayment),
    call(cozivo.pushToCozivoPixPayment),
  );

export const openMethodSelection = () =>
  withEcom(
    call(ecom.pushToStorePaymentMethodSelection),
    call(adega.pushToAdegaPaymentMethodSelection),
    call(sameHour.pushToSameHourPaymentMethodSelection),
    call(cozivo.pushToCozivoPaymentMethodSelection),
  );

/**
 * Shared by the action's handler, which passes on the restriction it was given, and
 * openSummaryOrCardForm, which passes the missing type.
 */
const openForm = (cardType?: string) =>
  withEcom(
    call(ecom.pushToStoreCreditCardForm, cardType),
    call(adega.pushToAdegaCreditCardForm, cardType),
    call(sameHour.pushToSameHourCreditCardForm, cardType),
    call(cozivo.pushToCozivoCreditCardForm, cardType),
  );
export const openCardForm = ({ payload }: ReturnType<typeof navigateToCreditCardFormScreen>) =>
  openForm(payload.cardTypeRestriction);

/** In the smaller stores only a split payment has a summary; a single card leads on to the order's. */
export function* openPaymentSummary() {
  const { types } = yield* select(selectPaymentMethod);
  // A voucher doesn't make a payment split: of a credit card and a voucher, one type is left to
  // check.
  const isSplit = isSplitPair(types.filter((type) => type !== VALE_COMPRAS));
  yield* withEcom(
    call(ecom.pushToStorePaymentSummary),
    call(adega.pushToAdegaPaymentSummary),
    call(isSplit ? sameHour.pushToSameHourSplitSummary : sameHour.pushToSameHourPaymentSummary),
    call(isSplit ? cozivo.pushToCozivoSplitSummary : cozivo.pushToCozivoPaymentSummary),
  );
}

export const replaceByPaymentSummary = () =>
  withEcom(
    call(ecom.replaceToStorePaymentSummary),
    call(adega.replaceToAdegaPaymentSummary),
    call(sameHour.replaceToSameHourPaymentSummary),
    call(cozivo.replaceToCozivoPaymentSummary),
  );

/**
 * For sameHour and cozivo this is the screen that openPaymentSummary shows for a single payment.
 */
export const openOrderSummary = () =>
  withEcom(
    call(ecom.pushToStoreOrderSummary),
    call(adega.pushToAdegaOrderSummary),
    call(sameHour.pushToSameHourPaymentSummary),
    call(cozivo.pushToCozivoPaymentSummary),
  );

export function* openOrdersTracking() {
  yield* withEcom(
    call(ecom.resetToStoreOrdersTracking),
    call(adega.resetToAdegaOrdersTracking),
    call(sameHour.resetToSameHourOrdersTracking),
    call(cozivo.resetToCozivoOrdersTracking),
  );
  yield* put(fetchMyOrders(null, false, 0));
}

/** The wine store has no error screen of its own. */
export const openOrderError = () =>
  withEcom(
    call(ecom.pushToStoreOrderError),
    null,
    call(sameHour.pushToSameHourOrderError),
    call(cozivo.pushToCozivoOrderError),
  );

/** Returns the first payment type that no selected payment covers. */
function findMissingPayment(types: readonly string[], selected: SelectedPayments) {
  // A new array, so that splice below leaves the selection in the state untouched.
  const left = Object.values(selected);
  return types.find((type) => {
    // Each payment covers one type and is then used up. With two credit cards required and one
    // selected, the first finds it at 0 and removes it; the second gets -1 and is returned as
    // missing.
    const at = left.findIndex((payment) => payment.type === type || payment.cardType === type);
    if (at >= 0) left.splice(at, 1);
    return at < 0;
  });
}

/**
 * Undefined for a code that isn't among the options, so such a card never counts as one of the
 * required type.
 */
const kindOf = (options: PaymentOptions, code = ''): CardType | undefined => {
  const option = options[code];
  return option && (option.foodCard ? FOOD_CARD : CREDIT_CARD);
};

/** Opens the payment summary, or the card form if no saved card has the required type. */
export function* openSummaryOrCardForm() {
  const { options, types, selected } = yield* select(selectPaymentMethod);
  const { list } = yield* select(selectSavedCards);
  // Vouchers are left out, since a card form can't supply one. Undefined means that every other
  // type is covered.
  const due = findMissingPayment(
    types.filter((type) => type !== VALE_COMPRAS),
    selected,
  );
  const hasSavedCard = list.some(({ data }) => kindOf(options, data.paymentOptionCode) === due);
  // Without a due type the summary opens, whatever cards are saved.
  if (due && !hasSavedCard) yield* openForm(due);
  else yield* openPaymentSummary();
}
