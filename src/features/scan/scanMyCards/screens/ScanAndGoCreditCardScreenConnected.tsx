/*
 * Collects a new card step by step and then asks whether to save it. useCardSteps holds the entry
 * and calls back here to look up the card's type, to forget it and to submit. The type found by
 * the look-up lives in the scanPayment state, and decides which fields are asked for, how long the
 * number may be and how the card is coloured. Submitting puts the values in local state, which
 * opens the save alert. Its two answers lead either to saving and going back, or to paying with
 * the card without saving it.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVPaymentCardCodeEnum, ZOVPaymentCardStandardAttributes } from '@/core/enums/ZOVPaymentCardEnum';
import { getText } from '@/core/getText';
import { goBack } from '@/core/navigation/navigate';
import { pushToScanOrderSummary, type ScanCreditCardFormParams } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import type { CardField, CardValues } from '@/features/checkout/myCards/components/cardFields';
import { ZOVCreditCard } from '@/features/checkout/myCards/components/ZOVCreditCard';
import { useCardSteps } from '@/features/checkout/payment/cardForm/useCardSteps';
import { MainButton } from '@/features/scan/frame/MainButton';
import { StepPage } from '@/features/scan/frame/StepPage';
import { getCardType, getCardTypeFailed, processOffer, toggleDialogOff } from '@/features/scan/scanPayment/actions';
import { selectScanPayment } from '@/features/scan/scanPayment/selectors';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';
import { keyboard } from '@/platform/keyboard/keyboard';
import { createStyles, styleText } from '@/theme/createStyles';
import { digitsOf } from '@/utils/digitsOf';

import { saveCard } from '../actions';

/** Below this number of digits the card's type is reset. */
const MIN_DIGITS = 5;

/**
 * Endings of the analytics event for a focused field: the route name followed directly by "numero"
 * for the card number.
 */
const reportedNames: Partial<Record<CardField, string>> = {
  number: 'numero',
  expiry: 'expiracao',
  cvc: 'codigo-seguranca',
};
/**
 * Text keys, held outside the component so that all renders pass the same object.
 */
const placeholders = {
  number: 'creditcardform:placeholder:number',
  expiry: 'creditcardform:placeholder:expiry',
  cvc: 'creditcardform:placeholder:cvc',
};
/** Formats "08/27" as "08/2027" for the back-end. */
const wholeYear = (expiry = '') => expiry.replace('/', '/20');

/** Form for a new card, either to save it or to pay with it. */
function ScanAndGoCreditCard({ route, sendToAnalyticsWithModal }: ScreenProps<ScanCreditCardFormParams>) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const storeId = useAppSelector(selectScanStoreId);
  // cardFields starts with both flags true in the payment state, so the form begins with number,
  // expiry and security code until a type says otherwise.
  const { cardType, cardTypeLogo, cardFields, cardFormAttributeName, isIdentifyingCard, showDialog } =
    useAppSelector(selectScanPayment);
  // Undefined when the route has no params, which counts as not processing an offer:
  // payWithoutSaving then just goes back.
  const shouldProcessOffer = route.params?.shouldProcessOffer;

  /** The entered card, while the customer is asked whether to save it. */
  const [formValues, setFormValues] = useState<CardValues>();
  const [isBackButtonVisible, setBackButtonVisible] = useState(false);
  // The back arrow in the foot follows the keyboard. The listener is added once, and what listen
  // returns is handed to React as the effect's cleanup.
  useEffect(() => keyboard.listen(setBackButtonVisible), []);

  // Undefined until the card is identified; the colours below and the number's length then fall
  // back to standard values.
  const kind = cardType ? ZOVPaymentCardCodeEnum[cardType] : undefined;
  const maxLength = kind?.numberMaxLength ?? ZOVPaymentCardStandardAttributes.NUMBER_MAX_LENGTH;
  const report = (part: string | undefined) =>
    sendToAnalyticsWithModal(`${route.name}${part}`, { 'u.storeID': storeId });
  // Clears type and logo through the same action that reports a failed look-up, so there is one
  // way back to an unidentified card.
  const forget = () => void dispatch(getCardTypeFailed());
  // The list of steps is rebuilt on each render from cardFields. A type with hasCvc false, for
  // instance, leaves number and expiry, and the security code is neither asked for here nor sent
  // in payWithoutSaving.
  const card = useCardSteps({
    fields: [
      'number',
      ...(cardFields.hasExpiryDate ? (['expiry'] as const) : []),
      ...(cardFields.hasCvc ? (['cvc'] as const) : []),
    ],
    isIdentified: !!cardType,
    isBeingIdentified: isIdentifyingCard,
    minDigits: MIN_DIGITS,
    onIdentify(digits) {
      // Must come before the look-up: it removes the previous brand while the new digits are
      // checked. Done afterwards, it would also switch off isIdentifyingCard while the request is
      // still running.
      forget();
      dispatch(getCardType(digits));
    },
    onForget: forget,
    onSubmit(values) {
      // Setting the values is what shows the save alert, as its visibility is derived from them.
      // Nothing is saved or paid until the customer answers.
      setFormValues(values);
      report('salvar-cartao');
    },
  });
  // One holder name for the card's face, the saved card and the payment attributes, so the three
  // can't differ.
  const name = card.holder;

  // Sends number, expiry and holder but not the security code. Clearing formValues closes the
  // alert, and the screen is left without waiting for the outcome of the request.
  function save() {
    const { number, expiry } = formValues ?? {};
    setFormValues(undefined);
    dispatch(saveCard({ cardNumber: digitsOf(number), expirationDate: wholeYear(expiry), holderName: name }));
    goBack();
  }

  function payWithoutSaving() {
    const { expiry, cvc = '' } = formValues ?? {};
    const number = digitsOf(formValues?.number);
    setFormValues(undefined);
    // Without an offer to process there is no payment to continue, so the entered values are
    // dropped and the customer returns to the previous screen.
    if (!shouldProcessOffer) {
      goBack();
      return;
    }
    // Started before the summary is pushed, so the offer is already being processed when that
    // screen opens.
    dispatch(processOffer(number));
    // The card travels as a list of code and value pairs. The holder's code depends on the card
    // type and is "holderName" when the type names none. An expiry of "08/27" is sent as
    // "08/2027"; expiry and security code are left out when the type doesn't use them.
    pushToScanOrderSummary({
      attributes: [
        { code: 'number', value: number },
        { code: cardFormAttributeName ?? 'holderName', value: name },
        { code: 'cpf', value: user?.cpf ?? '' },
        ...(cardFields.hasExpiryDate ? [{ code: 'expirationDate', value: wholeYear(expiry) }] : []),
        ...(cardFields.hasCvc ? [{ code: 'securityCode', value: cvc }] : []),
      ],
    });
  }

  // Confirming the refusal has two halves: the typed card is cleared, and the flag in the payment
  // state is lowered. Without the second the alert would stay open, since showDialog is its only
  // source.
  function resetEntry() {
    card.resetEntry();
    dispatch(toggleDialogOff());
  }

  return (
    <StepPage
      style={styles.page}
      foot={
        <View style={styles.foot}>
          {isBackButtonVisible && (
            <ZOVTouchable
              onPress={card.goBack}
              accessibilityLabel="credit-card-form-screen:accessibility:previous-field"
              style={styles.back}
            >
              <ZOVIcon name="chevron-left" size={28} color={styleText('$primaryColorV2Colors')} />
            </ZOVTouchable>
          )}
          <MainButton text="common:continue" disabled={!card.canProceed} onPress={card.proceed} style={styles.button} />
        </View>
      }
    >
      <ZOVCreditCard
        ref={card.entry}
        v4
        allowScroll
        requiresExpiry={cardFields.hasExpiryDate}
        requiresCVC={cardFields.hasCvc}
        fixedValues={{ fixName: name }}
        placeholders={placeholders}
        placeholderColor={styleText('$darkGrayV2Colors')}
        brand={cardType ?? undefined}
        cardColorFront={kind?.colorFront ?? '$leadV2Colors'}
        cardColorBack={kind?.colorBack ?? '$leadV2Colors'}
        creditCardInputStyle={{ color: styleText(kind?.textColor ?? '$white') }}
        cardLogo={cardTypeLogo ?? undefined}
        additionalInputsProps={{ number: { autoFocus: true }, cvc: { maxLength: kind?.cvcMaxLength } }}
        validByRequest={{ cardType: cardType ?? undefined, maxLength }}
        onChange={card.onChange}
        onFocus={(field) => {
          // The step logic has to learn of the focus as well as analytics, because the customer
          // can tap a field directly instead of using the buttons in the foot.
          card.onFocus(field);
          report(reportedNames[field]);
        }}
      />
      <ZOVAlert
        v4
        isVisible={showDialog}
        title={getText('creditcardform:dialog:title', { name: user?.firstName })}
        text="creditcardform:dialog:text"
        onConfirm={resetEntry}
        onConfirmText="creditcardform:confirm"
      />
      <ZOVAlert
        v4
        isVisible={!!formValues}
        title="scan-and-go:alert:save-card:title"
        text="scan-and-go:alert:save-card:message"
        onConfirm={save}
        onCancel={payWithoutSaving}
      />
    </StepPage>
  );
}

export const ScanAndGoCreditCardScreenConnected = withBaseScreen<ScanCreditCardFormParams>(ScanAndGoCreditCard, {
  hasFlagSecure: true,
});

const styles = createStyles({
  page: { paddingHorizontal: 0, paddingTop: 24 },
  foot: { flexDirection: 'row', alignItems: 'center' },
  back: { width: 48, height: 48, marginLeft: -12, alignItems: 'center', justifyContent: 'center' },
  button: { flex: 1 },
});
