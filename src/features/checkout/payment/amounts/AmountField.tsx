import { useEffect, useState } from 'react';

import { ZOVTextInput } from '@/components/forms/ZOVTextInput';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { digitsOf } from '@/utils/digitsOf';
import { Money } from '@/utils/Money';

import { typeAmount, typedAmountSent } from '../actions';
import { selectTypedAmount } from '../selectors';

interface Props {
  readonly identifier: string;
  /** In reais. */
  readonly value: number;
  readonly maximum: number;
  readonly color: string;
}

const MINIMUM = 0.01;

/** The amount to pay with a card. Debounced: the total is divided once the customer has stopped typing. */
export function AmountField({ identifier, value, maximum, color }: Props) {
  const dispatch = useAppDispatch();
  const typed = useAppSelector((state) => selectTypedAmount(state, identifier));
  const [error, setError] = useState('');
  // Left before the pause was over: the amount stays as it was.
  useEffect(() => () => void dispatch(typedAmountSent()), [dispatch]);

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
    dispatch(typeAmount({ identifier, value: next }));
  }

  return (
    <ZOVTextInput
      v4
      float
      inputMode="numeric"
      selectTextOnFocus
      label="payment:payment-method-value:maximum-value-to-be-paid"
      value={Money.reais(typed ?? value)}
      onChangeText={change}
      onFocusColor={color}
      invalidInput={!!error}
      errorMessage={error}
      testID="checkout:payment:value"
    />
  );
}
