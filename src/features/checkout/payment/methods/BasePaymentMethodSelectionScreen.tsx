import { useFocusEffect } from '@react-navigation/native';
import { type ComponentRef, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { LoadFailed } from '@/components/notices/LoadFailed';
import type { TopBarParams } from '@/components/screen/ScreenParams';
import { SkeletonCards } from '@/components/screen/Skeleton';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { requireValue } from '@/core/http/requireValue';
import { goBack } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { ZOVOrderPricingSummaryCard } from '@/features/checkout/cart/sheet/ZOVOrderPricingSummaryCard';
import { fetchCardsFromSafe, setCardInfo } from '@/features/checkout/myCards/actions';
import { selectSavedCards } from '@/features/checkout/myCards/selectors';
import { fetchJourney } from '@/features/creditCard/offer/actions';
import { ZOVNurBanner } from '@/features/creditCard/offer/components/ZOVNurBanner';
import { selectHasFirstPurchaseOffer } from '@/features/creditCard/offer/selectors';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { sheet } from '@/theme/sheet';

import {
  addPaymentTypes,
  fetchPaymentMethodOptions,
  navigateToCreditCardFormScreen,
  navigateToOrderSummaryScreen,
  navigateToPaymentSummaryScreenIfHasCardFromSafe,
  resetInstallment,
  resetPaymentMethodOptions,
  resetPayments,
  resetPaymentTypes,
} from '../actions';
import { PaymentFoot } from '../screens/PaymentFoot';
import { useSafeBar } from '../screens/useSafeBar';
import { selectIsPaymentBusy, selectPaymentOptions, selectPaymentState } from '../selectors';
import type { PaymentMethodCardProps } from './PaymentMethodCardProps';
import type { CardType } from './PaymentOption';
import { usePaymentMethods } from './usePaymentMethods';
import { ZOVPaymentMethodCard } from './ZOVPaymentMethodCard';

const { CREDIT_CARD, FOOD_CARD, FOOD_CARD_PLUS_CREDIT_CARD, NUR_VOUCHER, PIX, SAFE_CARD, VALE_COMPRAS } =
  ZOVPaymentMethodTypeEnum;
const SCROLL_DELAY_MS = 100;
const LONGEST_WAIT_MS = 4000;

const isOffered = (entry: PaymentMethodCardProps | undefined) => !!entry;

/**
 * Whether the list can be shown: once the saved cards are loaded, or take too long. They stand first, so adding them
 * later would move what the customer is about to press.
 */
function useIsComplete(hasOptions: boolean) {
  const { isLoading } = useAppSelector(selectSavedCards);
  const [isComplete, setComplete] = useState(false);
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  const isNowComplete = hasOptions && (isComplete || isLate || !isLoading);
  if (isNowComplete !== isComplete) setComplete(isNowComplete);
  return isNowComplete;
}

/** First step of the payment: the customer selects a payment method. */
export function BasePaymentMethodSelectionScreen({ backButtonIconColor }: Pick<TopBarParams, 'backButtonIconColor'>) {
  const dispatch = useAppDispatch();
  const options = useAppSelector(selectPaymentOptions);
  const isFetching = useAppSelector(selectIsPaymentBusy);
  const { isProcessingOffer, isFetchingInstallmentOptions } = useAppSelector(selectPaymentState);
  const methods = usePaymentMethods({ isSplitPayment: false });
  const choice = methods.selectedPaymentMethodIdentifier;

  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const places = useRef(new Map<string, number>());

  const hasFirstPurchaseOffer = useAppSelector(selectHasFirstPurchaseOffer);

  const loadCards = useCallback(() => void dispatch(fetchCardsFromSafe()), [dispatch]);
  const load = useCallback(() => {
    dispatch(fetchPaymentMethodOptions());
    dispatch(fetchJourney());
  }, [dispatch]);
  // In a layout effect, or the screen would show "nothing offered" first.
  useLayoutEffect(load, [load]);
  // Reloads the saved cards once the offer is known: it brings a card that pays until the real one arrives.
  useLayoutEffect(loadCards, [loadCards, hasFirstPurchaseOffer]);
  const reload = () => {
    load();
    loadCards();
  };

  const clearChoice = useRef(methods.resetSelectedPaymentMethodIdentifier);
  useFocusEffect(
    useCallback(() => {
      clearChoice.current();
      dispatch(resetPaymentTypes());
      dispatch(resetPayments());
    }, [dispatch]),
  );
  // Clears the selected card, however the customer leaves.
  useEffect(
    () => () => {
      dispatch(resetPaymentMethodOptions());
      dispatch(resetPayments());
      dispatch(resetInstallment());
    },
    [dispatch],
  );
  useSafeBar('payment:payment-method-selection-screen:title', goBack, backButtonIconColor);

  // Keeps the selected card in view while the amounts below change.
  const isSafeCard = methods.isSelectedPaymentMethodCardFromSafe;
  useEffect(() => {
    if (!isProcessingOffer || !isSafeCard || !choice) return undefined;
    const timer = setTimeout(() => list.current?.scrollTo({ y: places.current.get(choice) ?? 0 }), SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isProcessingOffer, isSafeCard, choice]);

  const savedCards = methods.getCardsFromSafePaymentMethodCardComponentsProps();
  const others = [
    methods.getAddPixPaymentMethodComponentProps(),
    methods.getAddCreditCardPaymentMethodCardComponentProps(),
    methods.getAddFoodCardPaymentMethodCardComponentProps(),
    methods.getAddFoodCardPlusCreditCardPaymentMethodCardComponentProps(),
  ].filter((entry) => entry !== undefined);

  const openForm = (cardType: CardType) => {
    dispatch(resetPayments({ paymentType: cardType }));
    dispatch(addPaymentTypes([cardType]));
    dispatch(navigateToCreditCardFormScreen(cardType));
  };
  const submit = () =>
    methods.submitSelectedPaymentMethod({
      submitHandlerPerPaymentMethodType: {
        [SAFE_CARD]() {
          const { card, cardType = CREDIT_CARD } = requireValue(methods.selectedSafeCard, 'saved card');
          dispatch(addPaymentTypes([cardType]));
          dispatch(setCardInfo(card));
          dispatch(navigateToCreditCardFormScreen(cardType));
        },
        [CREDIT_CARD]: () => openForm(CREDIT_CARD),
        [FOOD_CARD]: () => openForm(FOOD_CARD),
        [FOOD_CARD_PLUS_CREDIT_CARD]() {
          dispatch(resetPayments());
          dispatch(addPaymentTypes([FOOD_CARD, CREDIT_CARD]));
          dispatch(navigateToPaymentSummaryScreenIfHasCardFromSafe());
        },
        [NUR_VOUCHER]() {
          dispatch(addPaymentTypes([NUR_VOUCHER]));
          dispatch(navigateToOrderSummaryScreen());
        },
        [PIX]() {
          dispatch(addPaymentTypes([PIX]));
          dispatch(navigateToOrderSummaryScreen());
        },
      },
    });

  const hasVoucherToLose = !!options[VALE_COMPRAS] && (choice === PIX || choice === FOOD_CARD_PLUS_CREDIT_CARD);
  const draw = (entry: PaymentMethodCardProps) => {
    const key = entry.card.tokenId ?? entry.card.identifier;
    return (
      <View key={key} onLayout={({ nativeEvent }) => places.current.set(key, nativeEvent.layout.y)}>
        <ZOVPaymentMethodCard
          {...entry}
          shouldShowVoucherMessage={hasVoucherToLose}
          testID={`checkout:my-cards:payment:${entry.card.identifier}`}
        />
      </View>
    );
  };

  const isEmpty = ![...savedCards, ...others].some(isOffered);
  const isComplete = useIsComplete(!isEmpty);
  if (!isComplete) {
    return isFetching || !isEmpty ? (
      <SkeletonCards count={7} picture={35} lines={['55%']} style={styles.opening} />
    ) : (
      <LoadFailed reason="error:connection" onRetry={reload} />
    );
  }
  return (
    <>
      <ZOVScrollView ref={list} contentContainerStyle={styles.page}>
        <ZOVNurBanner page="checkoutUrl" style={styles.offer} />
        <ZOVText
          v4
          bold
          accessibilityRole="header"
          textKey="payment:payment-method-selection-screen:heading"
          style={styles.heading}
        />
        {savedCards.map(draw)}
        {savedCards.length > 0 && others.length > 0 && <View style={styles.line} />}
        {others.map(draw)}
        <ZOVOrderPricingSummaryCard wrapperStyle={styles.summary} />
      </ZOVScrollView>
      <PaymentFoot
        disabled={!methods.hasPaymentMethodSelected}
        loading={isFetching || isProcessingOffer || isFetchingInstallmentOptions}
        onPress={submit}
        testID="checkout:select:payment:option:button:continue"
      />
    </>
  );
}

const styles = sheet({
  // Leaves room for the heading.
  opening: { flex: 1, gap: 8, paddingTop: 52 },
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 8, padding: PAGE_MARGIN, paddingBottom: 24 },
  offer: { marginBottom: 12 },
  heading: { marginTop: 4, marginBottom: 8, fontSize: 19, lineHeight: 24, color: '$graphiteV2Colors' },
  line: { height: 1, marginVertical: 2, backgroundColor: '$lightLineSeparator' },
  summary: { marginTop: 12 },
});
