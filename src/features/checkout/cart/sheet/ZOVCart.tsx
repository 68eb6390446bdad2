/*
 * Shows the cart as a scrolling list of seller cards with a fixed payment button below, or a
 * skeleton or the empty cart when no basket has products. Pressing the button runs `proceed`,
 * which hands over to a validation action or makes the obstacle visible: an alert for unavailable
 * products, or a scroll to the place where the delivery is still open. The refs to the list, its
 * content and the cards exist for that scroll. Which checks apply depends on whether each basket
 * has its own slot.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { type HostInstance, type ScrollViewInstance, View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { SkeletonCards } from '@/components/layout/Skeleton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import type { Basket } from '@/core/models/Basket';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { NALToggleService } from '@/core/toggles/NALToggleService';
import { validateSelectedSchedule } from '@/features/checkout/schedule/actions';
import { selectSchedule } from '@/features/checkout/schedule/selectors';
import { fetchJourney } from '@/features/creditCard/offer/actions';
import { ZOVNurBanner } from '@/features/creditCard/offer/components/ZOVNurBanner';
import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { validateBasketForPayment } from '../actions';
import { selectAreProductsComing, selectBasketsWithProducts, selectIsCartLoading } from '../selectors';
import { SellerProviderMemoized } from '../seller/ZOVSellerCard';
import { useStoreColor } from '../useStoreColor';
import { CartEmpty } from './CartEmpty';
import { CartRegulation } from './CartRegulation';
import { CART_FOOTER_HEIGHT, useCartEdges } from './footerHeight';
import { ZOVOrderPricingSummaryCard } from './ZOVOrderPricingSummaryCard';

/**
 * Read once when the module loads, so a toggle that changes later has no effect until the code is
 * loaded again.
 */
const isNalActive = NALToggleService.isActive();

/** Whether the basket's slot or freight option is still missing. */
const isDeliveryOpen = ({ isDynamicDelivery, schedule }: Basket) =>
  isDynamicDelivery ? !schedule : !schedule?.barrelDay;

/**
 * Reads the loading flag itself, so that a change of it redraws the button and not the whole list
 * of cards.
 */
function PaymentButton({ color, onPress }: { readonly color: string; readonly onPress: () => void }) {
  return (
    <ZOVButton
      large
      text="cart:footer:proceed-to-payment"
      rightIcon="chevron-right"
      color={color}
      loading={useAppSelector(selectIsCartLoading)}
      onPress={onPress}
      containerStyle={styles.button}
      testID="checkout:cart:footer:proceed-to-payment"
    />
  );
}

/** Content of the cart by seller, with the button to the payment. */
export function ZOVCart({ closeCart }: { readonly closeCart: () => void }) {
  const dispatch = useAppDispatch();
  const color = useStoreColor();
  const baskets = useAppSelector(selectBasketsWithProducts);
  const areProductsComing = useAppSelector(selectAreProductsComing);
  const hasDay = !!useAppSelector(selectSchedule).day;
  const isDepartment = checkIsDepartment(useAppSelector(selectCurrentRunning));
  // Without it one slot counts for the whole cart.
  const hasSlotPerBasket = isNalActive && !isDepartment;
  const [isAlertVisible, setIsAlertVisible] = useState(false);
  // Turns true at the first try without a delivery and stays so. With one slot for the whole cart,
  // the cards' alert still goes away once a day is chosen, because the flag is combined with
  // `!hasDay`.
  const [wasDeliveryOpen, setWasDeliveryOpen] = useState(false);
  const { top, bottom } = useCartEdges();
  const list = useRef<ScrollViewInstance>(null);
  const content = useRef<HostInstance>(null);
  // Filled by the ref callbacks below, with null when a card goes away; `showCard` skips such an
  // entry.
  const cards = useRef(new Map<Basket['id'], HostInstance | null>());
  useEffect(() => void dispatch(fetchJourney()), [dispatch]);
  const unavailable = useMemo(
    () => baskets.flatMap(({ productList }) => productList ?? []).filter(({ available }) => !available).length,
    [baskets],
  );

  // Stays below the hooks: React needs the same hooks on each render, also when the baskets come
  // or go.
  if (baskets.length === 0) {
    if (areProductsComing) return <SkeletonCards count={2} lines={['35%', '60%', '100%', '100%', '100%', '45%']} />;
    return <CartEmpty closeCart={closeCart} />;
  }

  const showFirst = () => list.current?.scrollTo({ y: 0 });
  // Measures from the inner view, which lies inside the list's padding. A card at 300 in it sits
  // at 300 plus `PAGE_MARGIN` in the list, so scrolling to 300 leaves the margin visible above it.
  const showCard = ({ id }: Basket) => {
    if (content.current)
      cards.current.get(id)?.measureLayout(content.current, (_x, y) => list.current?.scrollTo({ y }));
  };
  // The order matters with one slot for the cart: unavailable products stop everything, a cart of
  // sellers' baskets alone goes straight to the validation, and only a cart with a basket lacking
  // a seller depends on the chosen day. With nothing unavailable, seller ids [7, undefined] and no
  // day, the cards get their alert and the list returns to the top.
  const proceed = () => {
    if (hasSlotPerBasket) {
      dispatch(validateBasketForPayment({ onNALInvalidProductAlert: setIsAlertVisible }));
      // Takes the first match in list order, so the customer is led through the open baskets from
      // top to bottom, one per press.
      const open = baskets.find(isDeliveryOpen);
      if (!open) return;
      setWasDeliveryOpen(true);
      showCard(open);
    } else if (unavailable > 0) {
      setIsAlertVisible(true);
    } else if (baskets.every(({ sellerId }) => sellerId)) {
      dispatch(validateBasketForPayment());
    } else if (hasDay) {
      dispatch(validateSelectedSchedule({ onFail: showFirst }));
    } else {
      setWasDeliveryOpen(true);
      showFirst();
    }
  };
  return (
    <KeyboardRoom parentTop={top + CART_FOOTER_HEIGHT} style={styles.cart}>
      <ZOVAlert
        v4
        isVisible={isAlertVisible}
        title="cart:unavailable:alert:title"
        text={unavailable === 1 ? 'cart:unavailable:alert:text:singular' : 'cart:unavailable:alert:text:plural'}
        onConfirmText="common:got-it"
        actionsTextStyle={{ color }}
        onConfirm={() => setIsAlertVisible(false)}
      />
      <ZOVScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        testID="checkout:card:scroll"
      >
        <View ref={content} style={styles.cards}>
          <ZOVNurBanner page="cartUrl" />
          {baskets.map(({ id }) => (
            <View key={id} ref={(card) => void cards.current.set(id, card)}>
              <SellerProviderMemoized
                id={id}
                closeCart={closeCart}
                isShowingDeliveryScheduleInfoMissingAlert={wasDeliveryOpen && (hasSlotPerBasket || !hasDay)}
              />
            </View>
          ))}
          <ZOVOrderPricingSummaryCard isReadOnly />
          <CartRegulation />
        </View>
      </ZOVScrollView>
      <View style={[styles.foot, { paddingBottom: 16 + bottom }]}>
        <PaymentButton color={color} onPress={proceed} />
      </View>
    </KeyboardRoom>
  );
}

/**
 * The negative offset throws the shadow of the foot upwards, towards the list.
 */
const styles = createStyles({
  cart: { flex: 1 },
  content: { padding: PAGE_MARGIN },
  cards: { gap: 24 },
  foot: {
    padding: 16,
    backgroundColor: '$secondaryBackgroundColor',
    shadowColor: '$shadowColorV2Colors',
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.08,
    shadowRadius: 6,
    elevation: 8,
  },
  button: { margin: 0 },
});
