import { useEffect, useRef, useState } from 'react';

import { ZOVTextInput } from '@/components/forms/ZOVTextInput';
import { getText } from '@/core/getText';
import { useAppDispatch } from '@/core/state';
import { digitsOf } from '@/utils/digitsOf';
import { Money } from '@/utils/Money';

import { updatePayment } from '../actions';
import { pendingAmount } from './pendingAmount';

interface Props {
  readonly identifier: string;
  /** In reais. */
  readonly value: number;
  readonly maximum: number;
  readonly color: string;
}

const MINIMUM = 0.01;
const PAUSE_MS = 2000;

/** The amount to pay with a card. Debounced: it is dispatched once the customer has stopped typing. */
export function AmountField({ identifier, value, maximum, color }: Props) {
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState(value);
  const [known, setKnown] = useState(value);
  const [error, setError] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // The back-end or the other card changed it.
  if (known !== value) {
    setKnown(value);
    setTyped(value);
  }

  useEffect(
    () => () => {
      clearTimeout(timer.current);
      pendingAmount.set(undefined);
    },
    [],
  );

  function change(text: string) {
    // The last two digits are the cents.
    const next = Number(digitsOf(text)) / 100;
    if (next > maximum) {
      setError(getText('payment:payment-method-value:up-to', { value: Money.reais(maximum) }));
      return;
    }
    if (next < MINIMUM) {
      setError(getText('payment:payment-method-value:minimum-of', { value: Money.reais(MINIMUM) }));
      return;
    }
    setError('');
    setTyped(next);
    clearTimeout(timer.current);
    pendingAmount.set(() => {
      clearTimeout(timer.current);
      dispatch(updatePayment({ identifier, paymentMethod: { data: { value: next } } }));
    });
    timer.current = setTimeout(() => pendingAmount.flush(), PAUSE_MS);
  }

  return (
    <ZOVTextInput
      v4
      float
      inputMode="numeric"
      selectTextOnFocus
      label="payment:payment-method-value:maximum-value-to-be-paid"
      value={Money.reais(typed)}
      onChangeText={change}
      onFocusColor={color}
      invalidInput={!!error}
      errorMessage={error}
      testID="checkout:payment:value"
    />
  );
}
