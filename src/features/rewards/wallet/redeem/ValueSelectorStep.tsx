/*
 * Draws a masked amount field with the available balance under it. The component keeps no amount
 * of its own: typed text is unmasked to a number, handed up through onChange, and comes back as a
 * prop to be masked again. The parent also decides whether the amount is valid, which here only
 * picks the colour, while exceeding the balance is worked out here for the explanation.
 */
import { useId } from 'react';
import { Platform, TextInput } from 'react-native';

import { useSpokenChange } from '@/components/hooks/useSpokenChange';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';
import { moneyMask, moneyToRaw } from '@/utils/masks';

interface Props {
  /** In reais, like `balance`. */
  readonly amount: number;
  readonly balance: number;
  /**
   * Has no effect while the amount is 0, so an untouched field is neither green nor red.
   */
  readonly isValid: boolean;
  /**
   * Gets a number even when the text is cleared or can't be read, since NaN falls back to 0.
   */
  readonly onChange: (amount: number) => void;
}

/** Asks how much of the cashback becomes a voucher. */
export function ValueSelectorStep({ amount, balance, isValid, onChange }: Props) {
  // Ties the field to the text below it: `aria-describedby` and `nativeID` must carry the same id.
  const id = useId();
  // Narrower than `!isValid`: an amount of 0 is not valid either, but must not be marked or
  // announced as an error.
  const isTooMuch = amount > balance;
  const available = getText('wallet:cashback:voucher-redeem:available-amount', { amount: moneyMask(balance) });
  // The text is handed over only while the amount is too high. With a balance of 86.40, going from
  // 20 to 90 passes the available amount, and going back passes an empty text.
  useSpokenChange(isTooMuch ? available : '');
  return (
    <>
      <ZOVText v4 semiBold center textKey="wallet:cashback:voucher-redeem:how-much" style={styles.question} />
      <TextInput
        autoFocus
        inputMode="numeric"
        // On narrow screens a larger amount would be cut.
        maxFontSizeMultiplier={maxFontScale.line}
        value={String(moneyMask(amount))}
        onChangeText={(text) => onChange(Number(moneyToRaw(text)) || 0)}
        accessibilityLabel={getText('wallet:cashback:voucher-redeem:how-much')}
        {...(Platform.OS === 'web' && { 'aria-invalid': isTooMuch, 'aria-describedby': id })}
        style={[styles.amount, amount > 0 && (isValid ? styles.valid : styles.invalid)]}
      />
      <ZOVText v4 center semiBold={isTooMuch} nativeID={id} textKey={available} style={styles.available} />
    </>
  );
}

const styles = createStyles({
  question: { marginTop: 8, fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  amount: {
    minHeight: 56,
    marginTop: 20,
    marginBottom: 8,
    padding: 0,
    borderBottomWidth: 2,
    borderColor: '$aluminumV2Colors',
    // The underline shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlign: 'center',
    fontSize: 32,
    fontFamily: '$primaryFontBoldV2Fonts',
    fontVariant: ['tabular-nums'],
    color: '$graphiteV2Colors',
  },
  valid: { color: '$supportColorPositiveV2Colors', borderColor: '$supportColorPositiveV2Colors' },
  invalid: { color: '$supportColorNegativeV2Colors', borderColor: '$supportColorNegativeV2Colors' },
  available: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
