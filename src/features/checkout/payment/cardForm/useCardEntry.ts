import { Keyboard } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { fetchCardFormInfo, resetCardInfo, setCardInfo } from '@/features/checkout/myCards/actions';
import type { CardField } from '@/features/checkout/myCards/components/cardFields';
import { selectCard } from '@/features/checkout/myCards/selectors';
import { digitsOf } from '@/utils/digitsOf';

import { useCardSteps } from './useCardSteps';

interface Options {
  /** Required fields in the order of the form. */
  readonly fields: readonly CardField[];
  /** The card is saved: only its security code is entered. */
  readonly isSaved: boolean;
  /** The form saves a card instead of paying with it. */
  readonly isMyCardScreen: boolean;
  /** The type of card that the purchase still needs. */
  readonly cardTypeRestriction: string | undefined;
  /** Called once the entered card is in the state. */
  readonly onSubmit: () => void;
}

/** Steps through the card form, and stores the complete card. */
export function useCardEntry({ fields, isSaved, isMyCardScreen, cardTypeRestriction, onSubmit }: Options) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const { information, attributes, data, isBeingIdentified } = useAppSelector(selectCard);
  const card = useCardSteps({
    fields,
    isIdentified: !!data.paymentOptionCode,
    isBeingIdentified,
    allowsUnknownKind: isMyCardScreen,
    onIdentify(cardNumber) {
      const cardPaymentPropertiesRestrictions = cardTypeRestriction ? { cardType: cardTypeRestriction } : undefined;
      dispatch(fetchCardFormInfo({ cardNumber, cardPaymentPropertiesRestrictions }));
    },
    onForget: () => void dispatch(resetCardInfo()),
    onSubmit({ number, expiry = '', cvc }) {
      dispatch(
        setCardInfo({
          information,
          data,
          attributes: {
            name: card.holder,
            document: user?.cpf,
            number: isSaved ? attributes.number : digitsOf(number),
            ...(fields.includes('expiry') && { expiry: expiry.replace('/', '/20') }),
            ...(fields.includes('cvc') && { cvc }),
          },
        }),
      );
      onSubmit();
      Keyboard.dismiss();
    },
  });
  return card;
}
