import { useFocusEffect } from '@react-navigation/native';
import { type ComponentRef, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useStore } from 'react-redux';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { goBack } from '@/core/navigation/navigate';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { ZOVOrderPricingSummaryCard } from '@/features/checkout/cart/sheet/ZOVOrderPricingSummaryCard';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { sheet } from '@/theme/sheet';

import {
  navigateToCreditCardFormScreen,
  navigateToOrderSummaryScreen,
  navigateToPaymentSummaryScreen,
  unselectPayment,
} from '../actions';
import type { PaymentMethodCardProps } from '../methods/PaymentMethodCardProps';
import type { CardType } from '../methods/PaymentOption';
import { usePaymentMethods } from '../methods/usePaymentMethods';
import { useVoucherInformation } from '../methods/useVoucherInformation';
import { ZOVPaymentMethodCard } from '../methods/ZOVPaymentMethodCard';
import { ZOVVoucher } from '../methods/ZOVVoucher';
import { ContinueButton } from '../screens/ContinueButton';
import { useSafeBar } from '../screens/useSafeBar';
import { selectIsPaymentBusy, selectPaymentMethod } from '../selectors';
import { selectIsSplitFetching, useIsSplitFetching } from './installmentHooks';
import { pendingAmount } from './pendingAmount';

const { CREDIT_CARD, FOOD_CARD, NUR_VOUCHER, SAFE_CARD } = ZOVPaymentMethodTypeEnum;

const titles = {
  [CREDIT_CARD]: 'payment:payment-method:credit-card',
  [FOOD_CARD]: 'payment:payment-method:food-card',
};
const isCardType = (type: string): type is CardType => type === CREDIT_CARD || type === FOOD_CARD;

/**
 * Where the cards of a purchase are chosen one after the other, each on a screen of its own. On the last one, with a card
 * for each kind, the customer divides the amount and chooses installments.
 */
export function BasePaymentSummaryScreen() {
  const dispatch = useAppDispatch();
  const { types, selected } = useAppSelector(selectPaymentMethod);
  const isSplitFetching = useIsSplitFetching();
  const isBusy = useAppSelector(selectIsPaymentBusy) || isSplitFetching;
  const methods = usePaymentMethods({ isSplitPayment: true });
  const { voucherData } = useVoucherInformation();

  /** As they were when the screen opened. */
  const [slots] = useState(() =>
    types.filter(isCardType).map((type) => ({
      type,
      identifier: Object.keys(selected).find((key) => selected[key]?.cardType === type),
    })),
  );
  const openType = slots.find(({ identifier }) => !identifier)?.type;
  const isLast = !openType;

  const store = useStore<RootState>();
  const forgetChoice = useRef(methods.resetSelectedPaymentMethodIdentifier);
  useFocusEffect(
    useCallback(() => {
      const chosen = Object.values(selectPaymentMethod(store.getState()).selected);
      if (openType && chosen.some(({ cardType }) => cardType === openType)) {
        dispatch(unselectPayment({ cardType: openType }));
      }
      forgetChoice.current();
    }, [store, dispatch, openType]),
  );
  const leave = useCallback(() => {
    if (openType) dispatch(unselectPayment({ cardType: openType }));
    goBack();
  }, [dispatch, openType]);
  useSafeBar('payment:payment-summary-screen:screen-title', leave);

  const entriesOf = ({ type, identifier }: (typeof slots)[number]): PaymentMethodCardProps[] => {
    if (identifier) {
      const chosen = methods.paymentMethodCardPropsPerSelectedPaymentMethod[identifier];
      return chosen ? [chosen] : [];
    }
    const add =
      type === CREDIT_CARD
        ? methods.getAddCreditCardPaymentMethodCardComponentProps()
        : methods.getAddFoodCardPaymentMethodCardComponentProps();
    return [
      ...methods.getCardsFromSafePaymentMethodCardComponentsProps({ filteredCardTypes: [type] }),
      ...(add ? [add] : []),
    ];
  };
  const sections = slots.toSorted((one, other) => Number(other.type === FOOD_CARD) - Number(one.type === FOOD_CARD));

  function goOn() {
    if (isLast) {
      dispatch(navigateToOrderSummaryScreen());
      return;
    }
    methods.submitSelectedPaymentMethod({
      submitHandlerPerPaymentMethodType: {
        [SAFE_CARD]: () => dispatch(navigateToPaymentSummaryScreen()),
        [NUR_VOUCHER]: () => dispatch(navigateToPaymentSummaryScreen()),
        [CREDIT_CARD]: () => dispatch(navigateToCreditCardFormScreen(CREDIT_CARD)),
        [FOOD_CARD]: () => dispatch(navigateToCreditCardFormScreen(FOOD_CARD)),
      },
    });
  }
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  /** Of the cards to choose from, and of the chosen one among them. */
  const places = useRef<{ section?: number; entry?: number }>({});
  const isWaiting = useRef(false);
  const goOnIfWaiting = useEffectEvent(() => {
    if (!isWaiting.current) return;
    isWaiting.current = false;
    goOn();
  });
  useEffect(() => {
    if (!isBusy) goOnIfWaiting();
  }, [isBusy]);
  function press() {
    if (!methods.validateSelectedPaymentMethod()) {
      const { section = 0, entry = 0 } = places.current;
      list.current?.scrollTo({ y: section + entry });
      return;
    }
    // An amount typed last changes the others: on with those that come of it.
    pendingAmount.flush();
    const state = store.getState();
    if (selectIsPaymentBusy(state) || selectIsSplitFetching(state)) isWaiting.current = true;
    else goOn();
  }

  return (
    <ZOVScrollView ref={list} contentContainerStyle={styles.page}>
      {voucherData && (
        <>
          <ZOVVoucher />
          <View style={styles.line} />
        </>
      )}
      {sections.map((slot, i) => (
        <View
          key={slot.type}
          onLayout={({ nativeEvent }) => {
            if (!slot.identifier) places.current.section = nativeEvent.layout.y;
          }}
          style={styles.section}
        >
          {i > 0 && <View style={styles.line} />}
          <ZOVText v4 semiBold accessibilityRole="header" textKey={titles[slot.type]} style={styles.heading} />
          {entriesOf(slot).map((entry) => (
            <View
              key={entry.card.tokenId ?? entry.card.identifier}
              onLayout={({ nativeEvent }) => {
                if (entry.isFocused && !slot.identifier) places.current.entry = nativeEvent.layout.y;
              }}
            >
              <ZOVPaymentMethodCard
                {...entry}
                shouldRenderInstallment
                requiresPaymentMethodValueFulfillment={isLast && slots.length > 1 && slot.type === FOOD_CARD}
                testID={`checkout:payment:summary:${entry.card.identifier}`}
              />
            </View>
          ))}
        </View>
      ))}
      <ZOVOrderPricingSummaryCard wrapperStyle={styles.summary} />
      <ContinueButton
        disabled={!isLast && !methods.hasPaymentMethodSelected}
        loading={isBusy}
        onPress={press}
        testID="checkout:purchase:summary:button:continue"
      />
    </ZOVScrollView>
  );
}

const styles = sheet({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: PAGE_MARGIN, paddingBottom: 24 },
  section: { gap: 8, marginBottom: 12 },
  heading: { marginVertical: 4, fontSize: 22, lineHeight: 28, color: '$graphiteV2Colors' },
  line: { height: 1, marginVertical: 8, backgroundColor: '$lightLineSeparator' },
  summary: { marginTop: 8 },
});
