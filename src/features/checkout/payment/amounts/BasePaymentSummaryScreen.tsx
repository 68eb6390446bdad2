/*
 * Draws the card step of the payment: the voucher if there is one, a section of cards per payment
 * type, the price summary and a button to go on. The sections, flags and handlers come from
 * `useSplitPayment`, so this component holds no payment state itself. What it does keep is layout:
 * while rendering, the open section and its focused card report their positions into a ref. When
 * the button is pressed and `submit` refuses, those positions are used to scroll the card into
 * view.
 */
import { type ComponentRef, useRef } from 'react';
import { type ScrollView, View } from 'react-native';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { ZOVOrderPricingSummaryCard } from '@/features/checkout/cart/sheet/ZOVOrderPricingSummaryCard';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { useVoucherInformation } from '../methods/useVoucherInformation';
import { ZOVPaymentMethodCard } from '../methods/ZOVPaymentMethodCard';
import { ZOVVoucher } from '../methods/ZOVVoucher';
import { PaymentFoot } from '../screens/PaymentFoot';
import { useSafeBar } from '../screens/useSafeBar';
import { useSplitPayment } from './useSplitPayment';

const { CREDIT_CARD, FOOD_CARD } = ZOVPaymentMethodTypeEnum;

/**
 * Has a title for these two types only; a section of another type would need an entry here.
 */
const titles = {
  [CREDIT_CARD]: 'payment:payment-method:credit-card',
  [FOOD_CARD]: 'payment:payment-method:food-card',
} as const;

/** Selects the cards of a purchase and divides the amount between them. */
export function BasePaymentSummaryScreen() {
  const { sections, isLast, isBusy, isChosen, leave, submit } = useSplitPayment();
  const { voucherData } = useVoucherInformation();
  useSafeBar('payment:payment-summary-screen:screen-title', leave);

  // Null until the scroll view is mounted, hence the optional call in `press`.
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  /** Vertical offsets of the open section and of the selected card within it. */
  const places = useRef({ section: 0, entry: 0 });
  const press = () => {
    // A layout offset is relative to the parent view, so the two are added: a section at 480 with
    // its card at 96 scrolls to 576.
    if (!submit()) list.current?.scrollTo({ y: places.current.section + places.current.entry });
  };

  return (
    <>
      <ZOVScrollView ref={list} contentContainerStyle={styles.page}>
        {voucherData && (
          <>
            <ZOVVoucher />
            <View style={styles.line} />
          </>
        )}
        {sections.map(({ type, isOpen, entries }, i) => (
          <View
            key={type}
            onLayout={({ nativeEvent }) => {
              // Closed sections don't report, or the one laid out last would overwrite the open
              // one's offset.
              if (isOpen) places.current.section = nativeEvent.layout.y;
            }}
            style={styles.section}
          >
            {i > 0 && <View style={styles.line} />}
            <ZOVText v4 semiBold accessibilityRole="header" textKey={titles[type]} style={styles.heading} />
            {entries.map((entry) => (
              <View
                key={entry.card.tokenId ?? entry.card.identifier}
                onLayout={({ nativeEvent }) => {
                  // Both conditions are needed, since a focused card in a closed section would
                  // otherwise replace the offset that belongs to the open section.
                  if (entry.isFocused && isOpen) places.current.entry = nativeEvent.layout.y;
                }}
              >
                <ZOVPaymentMethodCard
                  {...entry}
                  shouldRenderInstallment
                  requiresPaymentMethodValueFulfillment={isLast && sections.length > 1 && type === FOOD_CARD}
                  testID={`checkout:payment:summary:${entry.card.identifier}`}
                />
              </View>
            ))}
          </View>
        ))}
        <ZOVOrderPricingSummaryCard wrapperStyle={styles.summary} />
      </ZOVScrollView>
      <PaymentFoot
        disabled={!isChosen}
        loading={isBusy}
        onPress={press}
        testID="checkout:purchase:summary:button:continue"
      />
    </>
  );
}

const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: PAGE_MARGIN, paddingBottom: 24 },
  section: { gap: 8, marginBottom: 12 },
  heading: { marginVertical: 4, fontSize: 22, lineHeight: 28, color: '$graphiteV2Colors' },
  line: { height: 1, marginVertical: 8, backgroundColor: '$lightLineSeparator' },
  summary: { marginTop: 8 },
});
