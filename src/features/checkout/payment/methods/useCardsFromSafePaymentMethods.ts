/*
 * Joins the saved cards with the payment options to find those that can pay, and keeps the
 * security codes typed for them. The codes live in local state by token, and a memoized map copies
 * them into the cards' attributes. Validation reads a code back from that map and records the
 * result in the state, which rebuilds the map for the next render.
 */
import { useMemo, useState } from 'react';

import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import type { SavedCard } from '@/core/models/SavedCard';
import { useAppSelector } from '@/core/state';
import { selectSavedCards } from '@/features/checkout/myCards/selectors';

import { selectPaymentOptions, selectPaymentSettings } from '../selectors';
import type { PaymentOption } from './PaymentOption';
import { canBeCombined } from './paymentOptions';
import type { SelectedPayment, SelectedPayments } from './SelectedPayment';

const { NUR_VOUCHER, SAFE_CARD } = ZOVPaymentMethodTypeEnum;

/**
 * `cvcIsInvalid` stays false until a validation fails, so a field that is still empty isn't marked
 * at first.
 */
interface SafeCardPayment extends SelectedPayment {
  readonly option: PaymentOption;
  readonly card: SavedCard;
  readonly cvcIsInvalid: boolean;
}

interface Code {
  readonly text: string;
  readonly isInvalid: boolean;
}

interface Options {
  readonly selectedPaymentMethods?: SelectedPayments;
  readonly isSplitPayment: boolean;
}

/**
 * One shared object: a default of `{}` in the parameters would be new on each render and defeat
 * the memo below.
 */
const none: SelectedPayments = {};

/** Returns the saved cards that can pay, by token, with the security codes entered for them. */
export function useCardsFromSafePaymentMethods({ selectedPaymentMethods = none, isSplitPayment }: Options) {
  const { list } = useAppSelector(selectSavedCards);
  const options = useAppSelector(selectPaymentOptions);
  const settings = useAppSelector(selectPaymentSettings);
  const [codes, setCodes] = useState<Readonly<Record<string, Code | undefined>>>({});

  const cardsFromSafePaymentMethods = useMemo(() => {
    const chosen = Object.values(selectedPaymentMethods).map(({ data }) => options[data?.paymentOptionCode ?? '']);
    // An object would sort numeric tokens, and put the provisional card last.
    const cards = new Map<string, SafeCardPayment>();
    for (const card of list) {
      const { tokenId = '', paymentOptionCode = '', limit, transactionLimit, expirationDate } = card.data;
      const option = options[paymentOptionCode];
      // A card whose code has no option isn't offered, nor is one that can't go with the payments
      // already chosen.
      if (!option || !canBeCombined(option, chosen)) continue;
      // The setting concerns a food card that pays alone, so a split payment skips it.
      if (option.foodCard && !settings.canUseFoodCardOnly && !isSplitPayment) continue;
      cards.set(tokenId, {
        type: tokenId === NUR_VOUCHER ? NUR_VOUCHER : SAFE_CARD,
        cardType: option.cardType ?? undefined,
        information: { Logo: card.information.Logo },
        attributes: { ...card.attributes, cvc: codes[tokenId]?.text ?? '' },
        data: { tokenId, paymentOptionCode, name: option.name, limit, transactionLimit, expirationDate },
        option,
        card,
        cvcIsInvalid: !!codes[tokenId]?.isInvalid,
      });
    }
    return cards;
  }, [list, options, settings.canUseFoodCardOnly, selectedPaymentMethods, isSplitPayment, codes]);

  return {
    cardsFromSafePaymentMethods,
    // Typing clears the invalid mark until the next validation. The update works from the latest
    // state, so codes of other cards are kept.
    handleChangeCardFromSafeSecurityCode: ({
      identifier,
      securityCode,
    }: Record<'identifier' | 'securityCode', string>) =>
      setCodes((before) => ({ ...before, [identifier]: { text: securityCode, isInvalid: false } })),
    /** Returns whether the security code is complete, and marks the card if it isn't. */
    validateCardSecurityCode(identifier: string) {
      // With a size of 3, "12" fails and "123" passes. An unknown identifier fails as well, since
      // the length 0 doesn't equal undefined.
      const payment = cardsFromSafePaymentMethods.get(identifier);
      const text = payment?.attributes?.cvc ?? '';
      const isValid = text.length === payment?.option.securityCodeSize;
      // Written for valid codes too, which removes an earlier mark. The result is also returned
      // directly, because the new state is visible only in the next render.
      setCodes((before) => ({ ...before, [identifier]: { text, isInvalid: !isValid } }));
      return isValid;
    },
  };
}
