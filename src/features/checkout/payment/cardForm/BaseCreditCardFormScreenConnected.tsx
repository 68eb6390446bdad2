import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVCreditCardValidationStatusEnum } from '@/core/enums/ZOVCreditCardValidationStatusEnum';
import { ZOVPaymentCardStandardAttributes } from '@/core/enums/ZOVPaymentCardEnum';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import type { CreditCardFormParams } from '@/core/navigation/shopParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { fetchCardFormInfo, resetCardInfo, setCardInfo } from '@/features/checkout/myCards/actions';
import type { CardField, CardForm } from '@/features/checkout/myCards/components/cardFields';
import { type CreditCardHandle, ZOVCreditCard } from '@/features/checkout/myCards/components/ZOVCreditCard';
import { selectCard } from '@/features/checkout/myCards/selectors';
import { keyboard } from '@/platform/keyboard/keyboard';
import { sheet, styleText } from '@/theme/sheet';
import type { StyleVariable } from '@/theme/styleVariables';
import { digitsOf } from '@/utils/digitsOf';

import { selectIsPaymentBusy } from '../selectors';
import { CardFormAlerts } from './CardFormAlerts';
import { type StaticInputs, useCardForm } from './useCardForm';

interface Props {
  readonly storeColor: StyleVariable;
  /** Called once the typed card is in the state. */
  readonly handleSubmit: () => void;
  /** Fields that are asked for whatever the kind of card. */
  readonly staticInputs?: StaticInputs;
  /** The card is saved, not paid with. */
  readonly isMyCardScreen?: boolean;
}

const IDENTIFYING_DIGITS = 6;
const NO_INPUTS: StaticInputs = {};
const { VALID } = ZOVCreditCardValidationStatusEnum;

const titles: Readonly<Record<string, string | undefined>> = {
  [ZOVPaymentMethodTypeEnum.FOOD_CARD]: 'payment:payment-method:food-card',
  [ZOVPaymentMethodTypeEnum.CREDIT_CARD]: 'payment:payment-method:credit-card',
};
const placeholders = {
  number: 'credit-card-form-screen:placeholder:number',
  expiry: 'credit-card-form-screen:placeholder:expiry',
  cvc: 'credit-card-form-screen:placeholder:cvc',
};

/** Where a card is typed, or the code of a saved one. */
export function BaseCreditCardFormScreenConnected({
  storeColor,
  handleSubmit,
  staticInputs = NO_INPUTS,
  isMyCardScreen = false,
}: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { cardTypeRestriction } = useRoute<RouteProp<Record<string, CreditCardFormParams | undefined>>>().params ?? {};
  const user = useAppSelector(selectUser);
  const card = useAppSelector(selectCard);
  const isPaymentBusy = useAppSelector(selectIsPaymentBusy);
  const { kind, isSaved, fields, numberLength, codeLength } = useCardForm(staticInputs, isMyCardScreen);
  const { information, attributes, data } = card;

  const entry = useRef<CreditCardHandle>(null);
  const [form, setForm] = useState<CardForm>();
  const [focused, setFocused] = useState<CardField>();
  const [hasKeyboard, setHasKeyboard] = useState(false);
  /** The digits by which the card was last asked for. */
  const asked = useRef('');

  // Not before the alert has closed: it puts the focus back on the field that had it.
  const [returning, setReturning] = useState<{ readonly field: CardField }>();
  useEffect(() => {
    if (returning) entry.current?.focus(returning.field);
  }, [returning]);

  const color = styleText(storeColor);
  const holder = [user?.firstName, user?.lastName].filter(Boolean).join(' ');
  const isValid = (field: CardField) => form?.status[field] === VALID;

  useLayoutEffect(() => {
    const text = titles[cardTypeRestriction ?? ''] ?? 'credit-card-form-screen:screen-title:add-card-to-safe';
    const lock = { component: () => <ZOVIcon name="lock" size={20} color={color} /> };
    navigation.setParams({ topBar: { title: { text }, rightButtons: [lock] } } as never);
  }, [navigation, cardTypeRestriction, color]);
  useEffect(() => keyboard.listen(setHasKeyboard), []);
  useEffect(() => () => void dispatch(resetCardInfo()), [dispatch]);

  function identify(digits: string) {
    asked.current = digits.slice(0, IDENTIFYING_DIGITS);
    dispatch(
      fetchCardFormInfo({
        cardNumber: asked.current,
        cardPaymentPropertiesRestrictions: cardTypeRestriction ? { cardType: cardTypeRestriction } : undefined,
      }),
    );
  }

  function change(next: CardForm) {
    setForm(next);
    const digits = digitsOf(next.values.number);
    if (isSaved || digits === digitsOf(form?.values.number)) return;
    if (digits.length >= IDENTIFYING_DIGITS) {
      const isUnknown = !data.paymentOptionCode && !card.isBeingIdentified;
      if (isUnknown || !digits.startsWith(asked.current)) identify(digits);
    } else if (asked.current) {
      asked.current = '';
      dispatch(resetCardInfo());
    }
  }

  function startAgain() {
    asked.current = '';
    dispatch(resetCardInfo());
    entry.current?.setValues({ number: '', expiry: '', cvc: '' });
    setReturning({ field: fields[Math.max(fields.indexOf(focused!) - 1, 0)]! });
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
    handleSubmit();
    Keyboard.dismiss();
  }

  function goOn() {
    const next = fields[fields.indexOf(focused!) + 1] ?? fields.find((field) => !isValid(field));
    if (next) entry.current?.focus(next);
    // What else must be typed depends on the kind of card.
    else if (!isMyCardScreen && !data.paymentOptionCode) {
      if (!card.isBeingIdentified) identify(digitsOf(form?.values.number));
    } else submit();
  }

  const canGoOn = !!focused && isValid(focused);
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <CardFormAlerts color={color} onRefusalRead={startAgain} />
      <ZOVCreditCard
        ref={entry}
        v4
        requiresExpiry={fields.includes('expiry')}
        requiresCVC={fields.includes('cvc')}
        fixedValues={{
          fixName: holder,
          ...(isSaved && { fixNumber: attributes.number, fixExpiry: attributes.expiry }),
        }}
        placeholders={placeholders}
        placeholderColor={color}
        brand={data.paymentOptionCode}
        cardColorFront={information.frontColor ?? storeColor}
        cardColorBack={information.backColor ?? storeColor}
        cardLogoComponent={kind?.logo}
        creditCardInputStyle={{ color: styleText(kind?.textColor ?? '$white') }}
        additionalInputsProps={{
          isSafeCard: isSaved,
          number: { autoFocus: true },
          expiry: { maxLength: ZOVPaymentCardStandardAttributes.EXPIRY_MAX_LENGTH },
          cvc: { maxLength: codeLength, autoFocus: isSaved },
        }}
        validByRequest={{ cardType: data.paymentOptionCode, maxLength: numberLength }}
        onChange={change}
        onFocus={setFocused}
      />
      <View style={styles.footer}>
        {hasKeyboard && (
          <ZOVTouchable
            onPress={() => entry.current?.focus(fields[Math.max(fields.indexOf(focused!) - 1, 0)]!)}
            accessibilityLabel="credit-card-form-screen:accessibility:previous-field"
            style={styles.back}
          >
            <ZOVIcon name="chevron-left" size={28} color={color} />
          </ZOVTouchable>
        )}
        <ZOVButton
          large
          text="footer:continue"
          color={storeColor}
          disabled={!canGoOn}
          loading={card.isSavingToSafe || (!isMyCardScreen && isPaymentBusy)}
          onPress={goOn}
          containerStyle={[styles.button, !canGoOn && styles.disabled]}
          textStyle={!canGoOn && styles.disabledText}
          testID="checkout:payment:button:continue"
        />
      </View>
    </ZOVScrollView>
  );
}

const styles = sheet({
  page: { paddingTop: 24, paddingBottom: 24 },
  footer: { flexDirection: 'row', alignItems: 'center', height: 60, marginTop: 16, paddingHorizontal: 16 },
  back: { width: 48, height: 48, marginLeft: -16, alignItems: 'center', justifyContent: 'center' },
  button: { flex: 1, margin: 0 },
  disabled: { backgroundColor: '$creditCardDisabledContinue' },
  disabledText: { color: '$creditCardDisabledContinueText' },
});
