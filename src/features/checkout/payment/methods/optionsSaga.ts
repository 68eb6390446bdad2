/*
 * Loads the payment options for the open cart, checks an entered card against them and turns that
 * card into a selected payment. The checks and the selection read the options that the loading
 * saga put into the store, so loading has to come first. Changes to the selection go through
 * changePaymentsSaga, and the last saga may pause to ask the customer about saving the card before
 * it moves on to the summary.
 */
import { call, put, race, take } from 'typed-redux-saga';

import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { requireValue } from '@/core/http/requireValue';
import { select } from '@/core/state';
import { selectOpenCart } from '@/features/checkout/cart/selectors';
import { inShop } from '@/features/checkout/cart/shop';
import {
  fetchCardFormInfoSuccess,
  invalidatePaymentCardFormInfo,
  RESET_CARD_INFO,
  type validatePaymentCardFormInfo,
} from '@/features/checkout/myCards/actions';
import { selectCard } from '@/features/checkout/myCards/selectors';

import {
  fetchPaymentMethodOptionsSuccess,
  replaceToPaymentSummaryScreen,
  selectPayment,
  setLoading,
  solicitCardPaymentSaveDesire,
  STATE_PAYMENT_CARD_SAVE_DESIRE,
  type statePaymentCardSaveDesire,
  updatePayment,
} from '../actions';
import { selectPaymentMethod, selectPaymentOptions } from '../selectors';
import { legacyService, nalService } from '../services';
import { canBeCombined, parsePaymentFormGroups } from './paymentOptions';
import { changePaymentsSaga } from './selectionSaga';

const { CREDIT_CARD, FOOD_CARD, SAFE_CARD } = ZOVPaymentMethodTypeEnum;

/**
 * Takes the cart id from the store and publishes the parsed answer in one action. It catches
 * nothing itself, so an error reaches the saga that called it.
 */
export function* fetchPaymentMethodOptionsSaga() {
  const { id } = yield* select(selectOpenCart);
  // Both calls are only descriptions of effects at this point; building them sends no request.
  const answer = yield* inShop(
    call(() => nalService.getPaymentOptions(id)),
    call(() => legacyService.getPaymentOptions(id)),
  );
  const {
    paymentFormGroupList,
    canUseDoublePayment,
    canUseFoodCardOnly,
    expensiveBasketId = null,
  } = requireValue(answer?.content, 'content');
  const paymentMethodOptions = parsePaymentFormGroups(paymentFormGroupList);
  const options = Object.values(paymentMethodOptions);
  // Options and settings travel in the same action so that the reducer swaps them together. The
  // last two flags are derived from the options: with an empty list both are false.
  yield* put(
    fetchPaymentMethodOptionsSuccess({
      paymentMethodOptions,
      paymentMethodSettings: {
        canUseDoublePayment,
        canUseFoodCardOnly,
        expensiveBasketId,
        canUseCreditCard: options.some((option) => option?.creditCard),
        canUseFoodCard: options.some((option) => option?.foodCard),
      },
    }),
  );
}

/** Checks whether the entered card can pay this purchase, and tells the card form. */
export function* validatePaymentCardFormInfoSaga({ payload }: ReturnType<typeof validatePaymentCardFormInfo>) {
  const { card, cardPaymentPropertiesRestrictions: restrictions } = payload;
  // The options give the rules for the entered card, and the selected payments give the partners
  // it would have to share the purchase with.
  const { options, selected } = yield* select(selectPaymentMethod);
  const option = options[card.data.paymentOptionCode ?? ''];
  // Can contain undefined for a payment whose code isn't among the options; canBeCombined skips
  // such entries.
  const chosen = Object.values(selected).map(({ data }) => options[data?.paymentOptionCode ?? '']);
  // Compares strictly: a restriction { nurCard: true } is met only by an option whose nurCard is
  // exactly true. Without restrictions every option passes.
  const fits = (field: string) => option?.[field as keyof typeof option] === restrictions[field];
  // The order matters, as the later checks need an existing option. Exactly one action is put per
  // run: the first failing reason, or the card itself.
  if (!option) yield* put(invalidatePaymentCardFormInfo({ isAnInvalidPaymentOption: true }));
  else if (!Object.keys(restrictions).every(fits)) {
    yield* put(invalidatePaymentCardFormInfo({ hasRestrictedPaymentProperties: true }));
  } else if (!canBeCombined(option, chosen)) {
    yield* put(invalidatePaymentCardFormInfo({ isAnIncompatiblePaymentOption: true }));
  } else yield* put(fetchCardFormInfoSuccess(card));
}

/** Selects the card from the card form as payment. */
export function* addCardFormSaga() {
  const { information, attributes, data } = yield* select(selectCard);
  const { paymentOptionCode = '', tokenId } = data;
  const option = (yield* select(selectPaymentOptions))[paymentOptionCode];
  // Food cards and credit cards have separate places among the selected payments. An unknown
  // option counts as a credit card.
  const identifier = option?.foodCard ? FOOD_CARD : CREDIT_CARD;
  // A card with a token gets the type SAFE_CARD but is still stored under its kind, so type and
  // key can differ; cardType keeps the kind.
  const paymentMethod = {
    type: tokenId ? SAFE_CARD : identifier,
    cardType: identifier,
    information: { Logo: information.Logo },
    attributes,
    data: { paymentOptionCode, name: option?.name, installmentOptionId: null, tokenId },
  };
  // Has to finish before the question below, because the answer updates the payment stored under
  // this identifier.
  yield* changePaymentsSaga(selectPayment({ identifier, paymentMethod }));

  // Only a new card raises the question; one with a token is already saved and goes straight to
  // the summary.
  if (option?.saveOnSafe && !tokenId) {
    yield* put(solicitCardPaymentSaveDesire());
    // Waits without a time limit for whichever comes first. Only the winner's key is set in the
    // result, so a missing answer means that the card form was reset.
    const { answer } = yield* race({
      answer: take<ReturnType<typeof statePaymentCardSaveDesire>>(STATE_PAYMENT_CARD_SAVE_DESIRE),
      closing: take(RESET_CARD_INFO),
    });
    // Clears both flags, as no later step would do it on this path, and stays off the summary. The
    // payment selected above is not undone here.
    if (!answer) {
      yield* put(setLoading({ isPaymentFlowFetching: false, isSolicitingPaymentCardSaveDesire: false }));
      return;
    }
    const { saveCard } = answer.payload;
    // Both yes and no are recorded, and either one leads on to the summary.
    yield* changePaymentsSaga(updatePayment({ identifier, paymentMethod: { data: { saveCard } } }));
  }
  yield* put(replaceToPaymentSummaryScreen());
}
