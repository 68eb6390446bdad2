import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { ZOVCreditCardValidationStatusEnum } from '@/core/enums/ZOVCreditCardValidationStatusEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { fetchCardFormInfo, resetCardInfo, setCardInfo } from '@/features/checkout/myCards/actions';
import type { CardField, CardForm } from '@/features/checkout/myCards/components/cardFields';
import type { CreditCardHandle } from '@/features/checkout/myCards/components/ZOVCreditCard';
import { selectCard } from '@/features/checkout/myCards/selectors';
import { digitsOf } from '@/utils/digitsOf';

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

const IDENTIFYING_DIGITS = 6;
const { VALID } = ZOVCreditCardValidationStatusEnum;

/**
 * Logic of the card form: requests the kind of card as soon as the digits identify it, moves the focus from field to
 * field, and stores the complete card.
 */
export function useCardEntry({ fields, isSaved, isMyCardScreen, cardTypeRestriction, onSubmit }: Options) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const { information, attributes, data, isBeingIdentified } = useAppSelector(selectCard);
  const entry = useRef<CreditCardHandle>(null);
  const [form, setForm] = useState<CardForm>();
  const [focused, setFocused] = useState<CardField>();
  /** Digits of the last request for the kind of card. */
  const asked = useRef('');
  // Focuses in an effect, after the alert has closed: closing returns the focus to the field that had it.
  const [returning, setReturning] = useState<{ readonly field: CardField }>();
  useEffect(() => {
    if (returning) entry.current?.focus(returning.field);
  }, [returning]);
  useEffect(() => () => void dispatch(resetCardInfo()), [dispatch]);

  const holder = [user?.firstName, user?.lastName].filter(Boolean).join(' ');
  const isValid = (field: CardField) => form?.status[field] === VALID;
  const place = focused ? fields.indexOf(focused) : -1;
  const previous = fields[Math.max(place - 1, 0)];

  function identify(digits: string) {
    asked.current = digits.slice(0, IDENTIFYING_DIGITS);
    const cardPaymentPropertiesRestrictions = cardTypeRestriction ? { cardType: cardTypeRestriction } : undefined;
    dispatch(fetchCardFormInfo({ cardNumber: asked.current, cardPaymentPropertiesRestrictions }));
  }

  function submit() {
    const { number, expiry = '', cvc } = form?.values ?? {};
    dispatch(
      setCardInfo({
        information,
        data,
        attributes: {
          name: holder,
          document: user?.cpf,
          number: isSaved ? attributes.number : digitsOf(number),
          ...(fields.includes('expiry') && { expiry: expiry.replace('/', '/20') }),
          ...(fields.includes('cvc') && { cvc }),
        },
      }),
    );
    onSubmit();
    Keyboard.dismiss();
  }

  return {
    /** Ref of the card's fields. */
    entry,
    holder,
    canGoOn: !!focused && isValid(focused),
    onFocus: setFocused,
    onChange(next: CardForm) {
      setForm(next);
      const digits = digitsOf(next.values.number);
      if (isSaved || digits === digitsOf(form?.values.number)) return;
      if (digits.length >= IDENTIFYING_DIGITS) {
        const isUnknown = !data.paymentOptionCode && !isBeingIdentified;
        if (isUnknown || !digits.startsWith(asked.current)) identify(digits);
      } else if (asked.current) {
        asked.current = '';
        dispatch(resetCardInfo());
      }
    },
    goBack() {
      if (previous) entry.current?.focus(previous);
    },
    /** Moves to the next field, or submits the complete card. */
    proceed() {
      const next = fields[place + 1] ?? fields.find((field) => !isValid(field));
      if (next) entry.current?.focus(next);
      // The kind of card decides which other fields are required.
      else if (!isMyCardScreen && !data.paymentOptionCode) {
        if (!isBeingIdentified) identify(digitsOf(form?.values.number));
      } else submit();
    },
    /** Clears the form after a card that can't be used. */
    resetEntry() {
      asked.current = '';
      dispatch(resetCardInfo());
      entry.current?.setValues({ number: '', expiry: '', cvc: '' });
      if (previous) setReturning({ field: previous });
    },
  };
}
