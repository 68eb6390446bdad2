import { useEffect } from 'react';

import { ZOVTextInput } from '@/components/forms/ZOVTextInput';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import { digitsOf } from '@/utils/digitsOf';
import { Money } from '@/utils/Money';

import { refuseTypedAmount, typeAmount, typedAmountSent } from '../actions';
import { selectTypedAmount } from '../selectors';

interface Props {
  readonly identifier: string;
  /** In reais. */
  readonly value: number;
  readonly maximum: number;
  readonly color: string;
}

const MINIMUM = 0.01;

function errorOf(value: number, maximum: number) {
  if (value > maximum) return getText('payment:payment-method-value:up-to', { value: Money.reais(maximum) });
  if (value < MINIMUM) return getText('payment:payment-method-value:minimum-of', { value: Money.reais(MINIMUM) });
  return undefined;
}

/**
 * Field for the amount that a card pays. It accepts any text while the customer types; the total is divided after a
 * pause.
 */
export function AmountField({ identifier, value, maximum, color }: Props) {
  const dispatch = useAppDispatch();
  const typed = useAppSelector((state) => selectTypedAmount(state, identifier));
  const hasLargeText = useHasLargeText();
  // Drops an amount that the total wasn't divided by yet.
  useEffect(() => () => void dispatch(typedAmountSent()), [dispatch]);

  function change(text: string) {
    const digits = digitsOf(text);
    // The last two digits are the cents.
    const next = Number(digits) / 100;
    dispatch(typeAmount({ identifier, value: digits ? next : null, error: errorOf(next, maximum) }));
  }

  return (
    <ZOVTextInput
      v4
      float
      inputMode="numeric"
      selectTextOnFocus
      label="payment:payment-method-value:maximum-value-to-be-paid"
      labelStyle={!hasLargeText && styles.label}
      value={typed?.value === null ? '' : Money.reais(typed?.value ?? value)}
      onChangeText={change}
      onBlur={() => void dispatch(refuseTypedAmount())}
      onFocusColor={color}
      invalidInput={!!typed?.isRefused}
      errorMessage={typed?.isRefused ? typed.error : ''}
      testID="checkout:payment:value"
    />
  );
}

// Beside the security code, the usual size would cut the label.
const styles = createStyles({ label: { fontSize: 12 } });
