import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { ZOVCreditCardValidationStatusEnum } from '@/core/enums/ZOVCreditCardValidationStatusEnum';
import { useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import type { CardField, CardForm, CardValues } from '@/features/checkout/myCards/components/cardFields';
import type { CreditCardHandle } from '@/features/checkout/myCards/components/ZOVCreditCard';
import { digitsOf } from '@/utils/digitsOf';

interface Options {
  /** Required fields in the order of the form. A saved card has no number to enter. */
  readonly fields: readonly CardField[];
  readonly isIdentified: boolean;
  readonly isBeingIdentified: boolean;
  /** Whether a card of an unknown kind can be submitted. */
  readonly allowsUnknownKind?: boolean;
  /** The card is forgotten below this number of digits. */
  readonly minDigits?: number;
  /** Receives the digits that identify the kind of card. */
  readonly onIdentify: (digits: string) => void;
  /** Called when the entered digits no longer identify a card, and when the form closes. */
  readonly onForget: () => void;
  readonly onSubmit: (values: CardValues) => void;
}

const IDENTIFYING_DIGITS = 6;
const { VALID } = ZOVCreditCardValidationStatusEnum;

/**
 * Steps through a card form: requests the kind of card as soon as the digits identify it, moves the focus from field to
 * field, and submits the complete card.
 */
export function useCardSteps({
  fields,
  isIdentified,
  isBeingIdentified,
  allowsUnknownKind = false,
  minDigits = IDENTIFYING_DIGITS,
  onIdentify,
  onForget,
  onSubmit,
}: Options) {
  const user = useAppSelector(selectUser);
  const entry = useRef<CreditCardHandle>(null);
  const [form, setForm] = useState<CardForm>();
  const [focused, setFocused] = useState<CardField>();
  /** Digits of the last request for the kind of card. */
  const requested = useRef('');
  // Focuses in an effect, after the alert has closed: closing returns the focus to the field that had it.
  const [returning, setReturning] = useState<{ readonly field: CardField }>();
  useEffect(() => {
    if (returning) entry.current?.focus(returning.field);
  }, [returning]);
  const forget = useEffectEvent(onForget);
  useEffect(() => () => forget(), []);

  // The focused field disappears if the identified kind of card doesn't have it.
  const current = focused && !fields.includes(focused) ? fields.at(-1) : focused;
  useEffect(() => {
    if (current && current !== focused) entry.current?.focus(current);
  }, [current, focused]);

  const isValid = (field: CardField) => form?.status[field] === VALID;
  const place = current ? fields.indexOf(current) : -1;
  const previous = fields[Math.max(place - 1, 0)];

  function identify(digits: string) {
    requested.current = digits.slice(0, IDENTIFYING_DIGITS);
    onIdentify(requested.current);
  }

  return {
    /** Ref of the card's fields. */
    entry,
    holder: [user?.firstName, user?.lastName].filter(Boolean).join(' '),
    canProceed: !!current && isValid(current),
    onFocus: setFocused,
    onChange(next: CardForm) {
      setForm(next);
      const digits = digitsOf(next.values.number);
      if (!fields.includes('number') || digits === digitsOf(form?.values.number)) return;
      if (digits.length >= IDENTIFYING_DIGITS) {
        const isUnknown = !isIdentified && !isBeingIdentified;
        if (isUnknown || !digits.startsWith(requested.current)) identify(digits);
      } else if (digits.length < minDigits && requested.current) {
        requested.current = '';
        onForget();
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
      else if (!isIdentified && !allowsUnknownKind) {
        if (!isBeingIdentified) identify(digitsOf(form?.values.number));
      } else onSubmit(form?.values ?? {});
    },
    /** Clears the form after a card that can't be used. */
    resetEntry() {
      requested.current = '';
      onForget();
      entry.current?.setValues({ number: '', expiry: '', cvc: '' });
      if (previous) setReturning({ field: previous });
    },
  };
}
