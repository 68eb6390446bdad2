/*
 * Draws the card form and leaves its logic to two hooks. `useCardForm` derives the required fields
 * and their lengths from the card in the state, and `useCardEntry` turns those fields into focus
 * steps, requests for the kind of card and the final submit. Typed input goes through `onChange`
 * to the entry hook; once the kind is identified, the state changes and the form is drawn again
 * with that card's fields, colours and logo. The same screen serves paying with a card and saving
 * one, told apart by `isMyCardScreen`.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVPaymentCardStandardAttributes } from '@/core/enums/ZOVPaymentCardEnum';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import type { CreditCardFormParams } from '@/core/navigation/shopParams';
import { useAppSelector } from '@/core/state';
import { ZOVCreditCard } from '@/features/checkout/myCards/components/ZOVCreditCard';
import { selectCard } from '@/features/checkout/myCards/selectors';
import { keyboard } from '@/platform/keyboard/keyboard';
import { createStyles, styleText } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';

import { selectIsPaymentBusy } from '../selectors';
import { CardFormAlerts } from './CardFormAlerts';
import { useCardEntry } from './useCardEntry';
import { type StaticInputs, useCardForm } from './useCardForm';

interface Props {
  readonly storeColor: StyleVariable;
  /** Called once the entered card is in the state. */
  readonly handleSubmit: () => void;
  /** Fields that are required for every kind of card. */
  readonly staticInputs?: StaticInputs;
  /** The form saves a card instead of paying with it. */
  readonly isMyCardScreen?: boolean;
}

/**
 * One object for all renders, so the default doesn't create a new reference each time.
 */
const NO_INPUTS: StaticInputs = {};

/**
 * Titles by the type of card the purchase still needs. Any other type, or none, gets the title for
 * adding a card.
 */
const titles: Readonly<Record<string, string | undefined>> = {
  [ZOVPaymentMethodTypeEnum.FOOD_CARD]: 'payment:payment-method:food-card',
  [ZOVPaymentMethodTypeEnum.CREDIT_CARD]: 'payment:payment-method:credit-card',
};
const placeholders = {
  number: 'credit-card-form-screen:placeholder:number',
  expiry: 'credit-card-form-screen:placeholder:expiry',
  cvc: 'credit-card-form-screen:placeholder:cvc',
};

/** Form for a new card, or for the security code of a saved one. */
export function BaseCreditCardFormScreenConnected({
  storeColor,
  handleSubmit,
  staticInputs = NO_INPUTS,
  isMyCardScreen = false,
}: Props) {
  const navigation = useNavigation();
  // The route may have been opened without params, hence the empty fallback.
  const { cardTypeRestriction } = useRoute<RouteProp<Record<string, CreditCardFormParams | undefined>>>().params ?? {};
  const { information, attributes, data, isSavingToSafe } = useAppSelector(selectCard);
  const isPaymentBusy = useAppSelector(selectIsPaymentBusy);
  const { kind, isSaved, fields, numberLength, codeLength } = useCardForm(staticInputs, isMyCardScreen);
  // Needs the fields from `useCardForm`, in their order: the entry hook steps through them by
  // index.
  const card = useCardEntry({ fields, isSaved, isMyCardScreen, cardTypeRestriction, onSubmit: handleSubmit });
  const [hasKeyboard, setHasKeyboard] = useState(false);
  // The arrow function returns the result of `listen`, which React then runs as the cleanup when
  // the screen closes.
  useEffect(() => keyboard.listen(setHasKeyboard), []);

  const color = styleText(storeColor);
  // A layout effect, so the title is set before the screen is painted. `setParams` merges into the
  // existing params, so `cardTypeRestriction` survives. The colour is a dependency because the
  // lock icon is drawn with it.
  useLayoutEffect(() => {
    const text = titles[cardTypeRestriction ?? ''] ?? 'credit-card-form-screen:screen-title:add-card-to-safe';
    const lock = { component: () => <ZOVIcon name="lock" size={20} color={color} /> };
    navigation.setParams({ topBar: { title: { text }, rightButtons: [lock] } } as never);
  }, [navigation, cardTypeRestriction, color]);

  // The button follows the focused field, not the whole form: it is enabled once that field is
  // valid, and pressing it moves on or submits. A saved card shows its number and expiry as fixed
  // values and puts the focus on the security code. The payment flow's busy state shows on the
  // button only when paying; saving to the safe shows in both uses. The back button appears only
  // with the keyboard open.
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <CardFormAlerts color={color} onRefusalRead={card.resetEntry} />
      <ZOVCreditCard
        ref={card.entry}
        v4
        requiresExpiry={fields.includes('expiry')}
        requiresCVC={fields.includes('cvc')}
        fixedValues={{
          fixName: card.holder,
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
        onChange={card.onChange}
        onFocus={card.onFocus}
      />
      <View style={styles.footer}>
        {hasKeyboard && (
          <ZOVTouchable
            onPress={card.goBack}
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
          disabled={!card.canProceed}
          loading={isSavingToSafe || (!isMyCardScreen && isPaymentBusy)}
          onPress={card.proceed}
          containerStyle={[styles.button, !card.canProceed && styles.disabled]}
          textStyle={!card.canProceed && styles.disabledText}
          testID="checkout:payment:button:continue"
        />
      </View>
    </ZOVScrollView>
  );
}

/**
 * The negative margin of the back button cancels the footer's padding of 16, so its 48-wide touch
 * area starts at the edge of the screen.
 */
const styles = createStyles({
  page: { paddingTop: 24, paddingBottom: 24 },
  footer: { flexDirection: 'row', alignItems: 'center', height: 60, marginTop: 16, paddingHorizontal: 16 },
  back: { width: 48, height: 48, marginLeft: -16, alignItems: 'center', justifyContent: 'center' },
  button: { flex: 1, margin: 0 },
  disabled: { backgroundColor: '$creditCardDisabledContinue' },
  disabledText: { color: '$creditCardDisabledContinueText' },
});
