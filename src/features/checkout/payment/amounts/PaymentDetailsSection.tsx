/*
 * Shows what a selected card pays and, where needed, its security code. The amount comes from the
 * payment state, split to whole cents among all selected payments, and is either an input or plain
 * text. The security code is controlled by the parent: typed text is cut down here, reported
 * through the callback and comes back as a prop. Both columns share a row if there is room and
 * stack otherwise.
 */
import { Keyboard, View } from 'react-native';

import { ZOVTextInput } from '@/components/forms/ZOVTextInput';
import { Reais } from '@/components/text/Reais';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppSelector } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import { digitsOf } from '@/utils/digitsOf';

import type { SelectedPayment } from '../methods/SelectedPayment';
import { selectPaymentMethod } from '../selectors';
import { AmountField } from './AmountField';
import { paidAmounts } from './paidAmounts';

interface Props {
  readonly paymentMethod: SelectedPayment;
  /**
   * Key of this payment among the selected ones; a key that is not selected shows an amount of 0.
   */
  readonly paymentMethodIdentifier: string;
  /** A resolved colour. */
  readonly storeColor: string;
  readonly cardSecurityCode?: string | undefined;
  /**
   * Limits the typed code and also decides when the keyboard closes.
   */
  readonly cardSecurityCodeLength?: number | undefined;
  readonly cardSecurityCodeInvalid?: boolean | undefined;
  /**
   * True for an editable amount, false for a plain text of what is being paid.
   */
  readonly requiresPaymentMethodValueFulfillment: boolean;
  /**
   * If false, a code that was already entered is still shown, but read-only.
   */
  readonly requiresSecurityCodeFulfillment: boolean;
  /**
   * Wins over both other conditions: the field is hidden even if a code is required or present.
   */
  readonly hideSecurityCode: boolean;
  readonly onChangeSecurityCode?: ((code: string) => void) | undefined;
}

/** Amount and security code of a selected card. */
export function PaymentDetailsSection({
  paymentMethod,
  paymentMethodIdentifier,
  storeColor,
  cardSecurityCode = '',
  cardSecurityCodeLength = 3,
  cardSecurityCodeInvalid = false,
  requiresPaymentMethodValueFulfillment,
  requiresSecurityCodeFulfillment,
  hideSecurityCode,
  onChangeSecurityCode,
}: Props) {
  const total = useAppSelector((state) => selectBasketGroup(state)?.totalPricePromotion) ?? 0;
  const { selected } = useAppSelector(selectPaymentMethod);
  // Needs all selected payments, because the rounding depends on the others: two cards of 10.125
  // each cover 20.25, so a food card shows 10.13 and the credit card 10.12.
  const value = paidAmounts(selected)[paymentMethodIdentifier] ?? 0;
  // Without a maximum of its own, or with 0, the card may take the total less one cent: 49.99 of
  // 50.00, which leaves something for the other card.
  const { maxValue } = paymentMethod.data ?? {};

  // False or a style; it comes last in the style lists, so its full width overrides the other
  // bases.
  const whole = useHasLargeText() && styles.whole;
  const changeCode = (text: string) => {
    const code = digitsOf(text).slice(0, cardSecurityCodeLength);
    onChangeSecurityCode?.(code);
    // The last digit closes the keyboard; with a length of 4, three digits leave it open.
    if (code.length === cardSecurityCodeLength) Keyboard.dismiss();
  };

  return (
    <View style={styles.section}>
      <View style={[styles.column, requiresPaymentMethodValueFulfillment && styles.typed, whole]}>
        {requiresPaymentMethodValueFulfillment ? (
          <AmountField
            identifier={paymentMethodIdentifier}
            value={value}
            maximum={maxValue || Math.round(total * 100 - 1) / 100}
            color={storeColor}
          />
        ) : (
          <>
            <ZOVText v4 textKey="payment:payment-method-value:being-paid" style={styles.label} />
            <Reais value={value} size={18} />
          </>
        )}
      </View>
      {!hideSecurityCode && (requiresSecurityCodeFulfillment || !!cardSecurityCode) && (
        <View style={[styles.column, whole]}>
          <ZOVTextInput
            v4
            float
            autoFocus={requiresSecurityCodeFulfillment}
            editable={requiresSecurityCodeFulfillment}
            kind="cardCode"
            label="payment:card:security-code"
            labelStyle={styles.code}
            value={cardSecurityCode}
            maxLength={cardSecurityCodeLength}
            onChangeText={changeCode}
            onFocusColor={storeColor}
            invalidInput={cardSecurityCodeInvalid}
            testID="checkout:payment:securityCode"
          />
        </View>
      )}
    </View>
  );
}

/**
 * With the gap of 16, a typed amount and a code fit side by side from a width of 156 + 130 + 16 =
 * 302; below that the code wraps to the next row.
 */
const styles = createStyles({
  section: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginTop: 16 },
  column: { flexGrow: 1, flexBasis: 130 },
  // Its label is longer.
  typed: { flexBasis: 156 },
  whole: { flexBasis: '100%' },
  code: { fontSize: 14 },
  label: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
});
