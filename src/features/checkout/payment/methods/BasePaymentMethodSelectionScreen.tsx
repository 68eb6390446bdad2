/*
 * Lets the hook usePaymentMethodSelection hold the choice and only draws what it returns: saved
 * cards first, then the other methods, the price summary and the button that submits. Three states
 * exclude one another here: a failed load replaces the whole page, an incomplete one shows
 * placeholders without a button, and a complete one shows the list. Each drawn card reports its
 * position on layout, and the effect reads that position to scroll to the card in progress.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { type ScrollView, View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { SkeletonCards } from '@/components/layout/Skeleton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { LoadFailed } from '@/components/notices/LoadFailed';
import type { TopBarParams } from '@/components/screen/ScreenParams';
import { ZOVText } from '@/components/text/ZOVText';
import { goBack } from '@/core/navigation/navigate';
import { ZOVOrderPricingSummaryCard } from '@/features/checkout/cart/sheet/ZOVOrderPricingSummaryCard';
import { ZOVNurBanner } from '@/features/creditCard/offer/components/ZOVNurBanner';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { PaymentFoot } from '../screens/PaymentFoot';
import { useSafeBar } from '../screens/useSafeBar';
import type { PaymentMethodCardProps } from './PaymentMethodCardProps';
import { usePaymentMethodSelection } from './usePaymentMethodSelection';
import { ZOVPaymentMethodCard } from './ZOVPaymentMethodCard';

const SCROLL_DELAY_MS = 100;

/** First step of the payment: the customer selects a payment method. */
export function BasePaymentMethodSelectionScreen({ backButtonIconColor }: Pick<TopBarParams, 'backButtonIconColor'>) {
  // What stays in selection are the flags and handlers, read by name below. hasFailed blocks the
  // whole page, while haveCardsFailed only adds a retry link above the methods that did load.
  const { savedCards, others, cardInProgress, ...selection } = usePaymentMethodSelection();
  useSafeBar('payment:payment-method-selection-screen:title', goBack, backButtonIconColor);

  // Keeps the selected card in view while the amounts below change.
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // Vertical offset of each drawn card by its key. It lives in a ref because a layout report must
  // not cause another render.
  const places = useRef(new Map<string, number>());
  useEffect(() => {
    if (!cardInProgress) return undefined;
    // The offset is looked up when the timer fires, not when it is set, so layouts reported during
    // the 100 ms still count. A card without a recorded offset scrolls the list to the top.
    const timer = setTimeout(
      () => list.current?.scrollTo({ y: places.current.get(cardInProgress) ?? 0 }),
      SCROLL_DELAY_MS,
    );
    // Runs when another card is chosen or the screen closes, so two quick choices lead to one
    // scroll, to the later card.
    return () => clearTimeout(timer);
  }, [cardInProgress]);

  const draw = (entry: PaymentMethodCardProps) => {
    // This key must equal the value that the hook gives as cardInProgress, or the lookup in places
    // misses. A saved card goes by its token, any other method by its identifier.
    const key = entry.card.tokenId ?? entry.card.identifier;
    return (
      <View key={key} onLayout={({ nativeEvent }) => places.current.set(key, nativeEvent.layout.y)}>
        <ZOVPaymentMethodCard
          {...entry}
          shouldShowVoucherMessage={selection.hasVoucherToLose}
          testID={`checkout:my-cards:payment:${entry.card.identifier}`}
        />
      </View>
    );
  };

  // Must stay below the hooks, since React needs the same hooks to run on each render.
  if (selection.hasFailed) return <LoadFailed reason="error:connection" onRetry={selection.reload} />;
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
        {selection.isComplete ? (
          <>
            {selection.haveCardsFailed && (
              <ZOVLink
                v4
                accessibilityRole="button"
                text="payment:payment-method-selection-screen:cards-failed"
                onPress={selection.reload}
                style={styles.retry}
              />
            )}
            {savedCards.map(draw)}
            {savedCards.length > 0 && others.length > 0 && <View style={styles.line} />}
            {others.map(draw)}
            <ZOVOrderPricingSummaryCard wrapperStyle={styles.summary} />
          </>
        ) : (
          <SkeletonCards count={7} picture={35} lines={['55%']} style={styles.opening} />
        )}
      </ZOVScrollView>
      {selection.isComplete && (
        <PaymentFoot
          disabled={!selection.hasChoice}
          loading={selection.isBusy}
          onPress={selection.submit}
          onLoadingPress={selection.submitWhenReady}
          testID="checkout:select:payment:option:button:continue"
        />
      )}
    </>
  );
}

/**
 * The column stops growing at 600 and is centred: a window 800 wide leaves 100 on either side. The
 * page already pads its contents, so the placeholders have no padding of their own.
 */
const styles = createStyles({
  opening: { gap: 8, padding: 0 },
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 8, padding: PAGE_MARGIN, paddingBottom: 24 },
  offer: { marginBottom: 12 },
  heading: { marginTop: 4, marginBottom: 8, fontSize: 19, lineHeight: 24, color: '$graphiteV2Colors' },
  retry: { paddingVertical: 12, fontSize: 14, lineHeight: 20, color: '$errorRed' },
  line: { height: 1, marginVertical: 2, backgroundColor: '$lightLineSeparator' },
  summary: { marginTop: 12 },
});
