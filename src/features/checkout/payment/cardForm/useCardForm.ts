/*
 * Works out what the card form has to ask for. The card in the state gives the code, the code
 * finds the kind of card and the payment option, and these are combined with the caller's static
 * inputs. Before a card is identified, just the number and the static inputs are required.
 */
import { ZOVPaymentCardCodeEnum, ZOVPaymentCardStandardAttributes as Standard } from '@/core/enums/ZOVPaymentCardEnum';
import { useAppSelector } from '@/core/state';
import type { CardField } from '@/features/checkout/myCards/components/cardFields';
import { selectCard } from '@/features/checkout/myCards/selectors';

import { selectPaymentOptions } from '../selectors';

export interface StaticInputs {
  readonly securityCode?: boolean;
  readonly expirationDate?: boolean;
}

/** Required fields and field lengths for the current card. */
export function useCardForm(staticInputs: StaticInputs, isMyCardScreen: boolean) {
  const { data } = useAppSelector(selectCard);
  const options = useAppSelector(selectPaymentOptions);
  const { paymentOptionCode: code = '', tokenId } = data;
  const kind = ZOVPaymentCardCodeEnum[code];
  const option = options[code];

  const isSaved = !!tokenId;
  const required = option?.attributesTranslation ?? {};
  // A saved card asks for its security code alone, so its fields are `['cvc']`.
  const requiresCode = isSaved || !!staticInputs.securityCode || !!required.cvc;
  const requiresExpiry = !isSaved && (!!staticInputs.expirationDate || !!required.expiry);
  const fields: readonly CardField[] = [
    ...(isSaved ? [] : (['number'] as const)),
    ...(requiresExpiry ? (['expiry'] as const) : []),
    ...(requiresCode ? (['cvc'] as const) : []),
  ];

  // When saving a card, the lengths come from its kind; when paying, from the payment option.
  // Missing lengths fall back to the standard ones.
  const sizes = isMyCardScreen
    ? { number: kind?.numberMaxLength, cvc: kind?.cvcMaxLength }
    : { number: option?.cardNumberSize, cvc: option?.securityCodeSize };
  return {
    kind,
    isSaved,
    fields,
    numberLength: sizes.number ?? Standard.NUMBER_MAX_LENGTH,
    codeLength: sizes.cvc ?? Standard.CVC_MAX_LENGTH,
  };
}
