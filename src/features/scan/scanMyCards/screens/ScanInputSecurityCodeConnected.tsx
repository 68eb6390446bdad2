/*
 * Asks for the security code of the chosen saved card before the order summary. Typed text is
 * reduced to digits, stored in the scanMyCards state and kept in local state too: the stored copy
 * is drawn on the card and in the field, the local one decides whether the customer may continue.
 * Continuing selects credit card as the payment method and opens the summary.
 */
import { useEffect, useState } from 'react';

import { ZOVTextInput } from '@/components/forms/ZOVTextInput';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVKeyboardAvoidingView } from '@/components/screen/ZOVKeyboardAvoidingView';
import { ZOVPaymentCardCodeEnum, ZOVPaymentCardEnum } from '@/core/enums/ZOVPaymentCardEnum';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { pushToScanOrderSummary } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { ZOVCreditCardView } from '@/features/checkout/myCards/components/ZOVCreditCardView';
import { MainButton } from '@/features/scan/frame/MainButton';
import { StepPage } from '@/features/scan/frame/StepPage';
import { selectPaymentOption } from '@/features/scan/scanPayment/actions';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';
import { createStyles, styleText } from '@/theme/createStyles';
import { keyboardOffsetCalculator } from '@/theme/screenHeight';
import { digitsOf } from '@/utils/digitsOf';

import { saveSecurityCode } from '../actions';
import { selectScanMyCards } from '../selectors';

const AMEX = ZOVPaymentCardEnum.AMEX.code;

/** Asks for the security code of the saved card. */
function ScanInputSecurityCode({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(selectScanStoreId);
  const { card, securityCode } = useAppSelector(selectScanMyCards);
  // Starts empty on each mount, so the button is enabled by a code typed on this screen and not by
  // one that was stored earlier.
  const [inputCvc, setInputCvc] = useState('');
  useEffect(() => sendToAnalytics({ 'u.storeID': storeId }), [sendToAnalytics, storeId]);

  // Undefined when no card is chosen or its code isn't in the table, hence the optional access to
  // logo and colours.
  const kind = ZOVPaymentCardCodeEnum[card?.cardCode ?? ''];
  // American Express codes have four digits, other cards three. With "123" typed, a Visa card is
  // complete but an AMEX card is not.
  const length = card?.cardCode === AMEX ? 4 : 3;
  const isComplete = inputCvc.length === length;

  // Both copies get the same cleaned text, so the length that is checked is the length that is
  // shown.
  function change(text: string) {
    const code = digitsOf(text);
    dispatch(saveSecurityCode(code));
    setInputCvc(code);
  }
  function proceed() {
    // The keyboard's submit key calls this too, and the button's disabled state doesn't stop it.
    if (!isComplete) return;
    // Selected before navigating, so the summary opens with the method already set.
    dispatch(selectPaymentOption(null, ZOVPaymentMethodTypeEnum.CREDIT_CARD));
    pushToScanOrderSummary();
  }

  // The masked number is regrouped for the card: "************1234" becomes "•••• •••• •••• 1234".
  // The pattern adds a space after four characters only if another one follows, so none is left at
  // the end.
  return (
    <ZOVKeyboardAvoidingView style={styles.screen} keyboardVerticalOffset={keyboardOffsetCalculator()}>
      <StepPage
        style={styles.page}
        foot={<MainButton text="common:continue" disabled={!isComplete} onPress={proceed} />}
      >
        <ZOVCreditCardView
          v4
          focused="cvc"
          brand={card?.cardCode}
          logoComponent={kind?.logo}
          cardColorFront={kind?.colorFront}
          cardColorBack={kind?.colorBack}
          number={card?.maskedCardNumber.replaceAll('*', '•').replace(/(.{4})(?=.)/g, '$1 ')}
          name={card?.holderName}
          expiry={card?.validTo}
          cvc={securityCode}
        />
        <ZOVTextInput
          v4
          autoFocus
          secureTextEntry={false}
          keyboardType="number-pad"
          autoComplete="cc-csc"
          maxLength={length}
          placeholder="scan-and-go:security-code:input-security-code"
          value={securityCode}
          onChangeText={change}
          onSubmitEditing={proceed}
          onFocusColor={styleText('$primaryColorV2Colors')}
          containerStyle={styles.field}
          inputStyle={styles.input}
        />
      </StepPage>
    </ZOVKeyboardAvoidingView>
  );
}

export const ScanInputSecurityCodeConnected = withBaseScreen(ScanInputSecurityCode, { hasFlagSecure: true });

const styles = createStyles({
  screen: { flex: 1 },
  page: { alignItems: 'center', gap: 24, paddingTop: 24 },
  field: { width: 264, maxWidth: '100%' },
  input: { height: 56, textAlign: 'center', fontSize: 20 },
});
