/*
 * Loads the cart's payment methods and records the one that the customer pays with. The card path
 * asks for the type of the entered digits, finds the matching form in the loaded options and
 * selects its id. The Pix path selects the id it is given, requests the offer and opens the order
 * summary. The offer reads the selected id from the state, so a selection has to come first.
 */
import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVPaymentCardCodeEnum, ZOVPaymentCardEnum } from '@/core/enums/ZOVPaymentCardEnum';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { isRefused } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { pushToScanOrderSummary } from '@/core/navigation/scanAndGoStack';
import { select } from '@/core/state';
import { LegacyMyCardsService } from '@/features/checkout/myCards/LegacyMyCardsService';
import { marketplaceService } from '@/features/checkout/payment/services';
import { currentCart } from '@/features/scan/scanCart/sagas/cartRequests';

import {
  type getCardType,
  getCardTypeFailed,
  getCardTypeSuccess,
  getPaymentOptionsSuccess,
  type PaymentOptions,
  type processOffer as processOfferAction,
  processOffer,
  processOfferSuccess,
  selectPaymentOption,
  type selectPixPayment,
  toggleDialogOn,
} from '../actions';

const cards = new LegacyMyCardsService();
const { ALIMENTACAO_TA, SODEXO } = ZOVPaymentCardEnum;

/** Loads the cart's payment methods. */
export function* loadPaymentMethods() {
  const { basketGroupId } = yield* currentCart();
  const { content } = yield* call(() => marketplaceService.getPaymentOptions(basketGroupId));
  // A reply without content throws here, before anything is stored.
  const paymentOptions: PaymentOptions = requireValue(content, 'content');
  yield* put(getPaymentOptionsSuccess({ paymentOptions }));
  return paymentOptions;
}

/** Returns the payment method with this code, from the last group that has it. */
const findPaymentMethod = ({ paymentFormGroupList = [] }: PaymentOptions, code: string) =>
  paymentFormGroupList.flatMap((group) => group.paymentFormList?.find((form) => form.code === code) ?? []).at(-1);

/** Loads the type of the entered card, and selects it as payment method. */
export function* identifyCard({ payload: digits }: ReturnType<typeof getCardType>) {
  try {
    const loaded = yield* select(({ scanPayment }) => scanPayment.paymentOptions);
    // Options without a group list count as not yet loaded. The type's code alone isn't enough to
    // go on, since the id to select comes from its form.
    const options = loaded.paymentFormGroupList ? loaded : yield* loadPaymentMethods();
    const { content: code } = yield* call([cards, cards.getCardType], digits);
    const form = findPaymentMethod(options, code);
    // The dialog opens in two cases: the cart's options have no form for this type, or the enum
    // doesn't know its code.
    if (!form || !ZOVPaymentCardCodeEnum[code]) {
      yield* put(toggleDialogOn());
      return;
    }
    // The first attribute is either an object with a code or the bare name; without a list the
    // name becomes null.
    const [attribute] = form.attributeList ?? [];
    // An ALIMENTACAO_TA card has a CVC but no expiry date, a SODEXO card has neither, and other
    // types have both.
    const cardFields = {
      hasExpiryDate: code !== ALIMENTACAO_TA.code && code !== SODEXO.code,
      hasCvc: code !== SODEXO.code,
    };
    yield* put(
      getCardTypeSuccess({
        cardType: code,
        cardTypeId: form.id,
        cardTypeLogo: form.thumbPath ?? null,
        cardFields,
        cardFormAttributeName: (typeof attribute === 'object' ? attribute.code : attribute) ?? null,
      }),
    );
    yield* put(selectPaymentOption(form.id, ZOVPaymentMethodTypeEnum.CREDIT_CARD));
  } catch (error) {
    if (isRefused(error)) {
      yield* put(toggleDialogOn());
      return;
    }
    // A failed request doesn't mean that the card is refused. It is sent again when the customer continues.
    ToastrService.show('error:connection');
    yield* put(getCardTypeFailed());
  }
}

export function* selectPix({ payload }: ReturnType<typeof selectPixPayment>) {
  yield* put(selectPaymentOption(payload.pixPaymentId, ZOVPaymentMethodTypeEnum.PIX));
  // Passed no digits, as Pix has no card. The summary opens without waiting for the offer's
  // result.
  yield* put(processOffer());
  yield* call(pushToScanOrderSummary);
}

export function* reportPayment({ payload: bin }: ReturnType<typeof processOfferAction>) {
  // The cart's whole promotional total is reported on the one selected method.
  const { basketGroupId, totalPricePromotion: value } = yield* currentCart();
  const id = yield* select(({ scanPayment }) => scanPayment.paymentOptionId);
  const offer = { paymentFormList: [{ bin, id, value }] };
  yield* put(processOfferSuccess(yield* call(() => marketplaceService.processOffer(basketGroupId, offer))));
}
