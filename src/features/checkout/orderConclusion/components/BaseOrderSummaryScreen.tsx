/*
 * Shows the purchase for a last check and places the order. Pressing the button goes through
 * `conclude`, which demands a cellphone, calls the caller's callback and dispatches the payment.
 * From then on the page follows the payment state: the button shows loading, the summary ignores
 * touches and going back is controlled by `useBlockBackWhilePlacing`. If it is unknown whether the
 * order went through, the button stays disabled and a warning offers to check, so that the
 * customer doesn't order twice.
 */
import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useStore } from 'react-redux';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import type { TopBarParams } from '@/components/screen/ScreenParams';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { touchFields } from '@/core/form/actions';
import type { TextKey } from '@/core/getText';
import { findCellphone } from '@/core/models/Phone';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { getStoreColor } from '@/core/shop/storeTheme';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { setUpdatedAllPhonesToFalse } from '@/features/account/customer/actions';
import { selectUser } from '@/features/account/customer/selectors';
import { selectBasketsWithProducts } from '@/features/checkout/cart/selectors';
import { SellerProviderMemoized } from '@/features/checkout/cart/seller/ZOVSellerCard';
import { ZOVOrderPricingSummaryCard } from '@/features/checkout/cart/sheet/ZOVOrderPricingSummaryCard';
import { fetchEbitSessionInfo } from '@/features/checkout/ebit/actions';
import { checkLostOrder, completePayment, prepareOrder } from '@/features/checkout/payment/actions';
import { useIsSplitFetching } from '@/features/checkout/payment/amounts/installmentHooks';
import { PaymentFoot } from '@/features/checkout/payment/screens/PaymentFoot';
import { useSafeBar } from '@/features/checkout/payment/screens/useSafeBar';
import {
  selectIsOrderUnknown,
  selectIsPaymentBusy,
  selectIsProcessingPayment,
} from '@/features/checkout/payment/selectors';
import { useSpendingPageGuard } from '@/platform/modal/DoubleTapGuard';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { useBlockBackWhilePlacing } from '../useBlockBackWhilePlacing';
import { CELLPHONE_FIELD, CELLPHONE_FORM, CellphoneAlertForm } from './CellphoneAlertForm';

/**
 * How long, in milliseconds, a press keeps the button disabled while the state shows no work.
 */
const PRESS_PAUSE_MS = 3000;

interface WarningProps {
  readonly title: TextKey;
  readonly text: TextKey;
  readonly maxFontSizeMultiplier?: number;
  readonly children?: ReactNode;
}

/**
 * `scaling` holds the remaining props, here the font limit, so title and text get the same one.
 * Children appear below the text, in line with it and not under the icon.
 */
const Warning = ({ title, text, children, ...scaling }: WarningProps) => (
  <View style={styles.warning}>
    <ZOVIcon name="error-triangle" size={24} style={styles.icon} />
    <View style={styles.beside}>
      <ZOVText {...scaling} v4 semiBold textKey={title} style={styles.title} />
      <ZOVText {...scaling} v4 textKey={text} style={styles.text} />
      {children}
    </View>
  </View>
);

interface Props extends Pick<TopBarParams, 'backButtonIconColor'> {
  /** Called before the order is placed. */
  readonly onFinishOrderPress: () => void;
}

/** Last step of a purchase: the summary, and the button that places the order. */
export function BaseOrderSummaryScreen({ onFinishOrderPress, backButtonIconColor }: Props) {
  const dispatch = useAppDispatch();
  // Needed besides the selectors so that `conclude` can read the state at the moment of the press.
  const store = useStore<RootState>();
  const baskets = useAppSelector(selectBasketsWithProducts);
  const color = getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined);
  const phones = useAppSelector(selectUser)?.phones;
  const isPaymentBusy = useAppSelector(selectIsPaymentBusy);
  // The discount of a card that was just selected may still change the total.
  const isTotalChanging = useIsSplitFetching();
  // Any of the three is enough to show the button as loading: an order being processed, other
  // payment work, or a total that isn't final.
  const isBusy = useAppSelector(selectIsProcessingPayment) || isPaymentBusy || isTotalChanging;
  const isUnknown = useAppSelector(selectIsOrderUnknown);
  // `leave` becomes the action of the top bar's back button, so that button obeys the same rule as
  // the hook.
  const { isPlacing, leave } = useBlockBackWhilePlacing();
  useSafeBar('payment:order-summary-screen:screen-title', leave, backButtonIconColor);

  // Prepares the order once, when the page is mounted.
  useEffect(() => void dispatch(prepareOrder()), [dispatch]);
  useSpendingPageGuard();

  // Covers the moment between the press and the first sign of work in the state, when the button
  // would otherwise look ready.
  const [isPressed, setPressed] = useState(false);
  // Ends the pause by itself, so the button can be used again if the payment never became busy.
  // The cleanup stops the timer when the page is closed.
  useEffect(() => {
    if (!isPressed) return undefined;
    const timer = setTimeout(() => setPressed(false), PRESS_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isPressed]);

  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  // Checks first, then acts; the order of the calls at the end matters. Nothing is marked as
  // pressed or dispatched for payment if a check fails.
  function conclude() {
    // Read from the store because the values of the last render may be out of date: a second press
    // can come before React has rendered again.
    const state = store.getState();
    if (selectIsProcessingPayment(state)) return;
    // A missing user or phone list counts as having no cellphone. The page then scrolls to its
    // top, where the form for the number is, and the field is marked as touched; no order is
    // placed.
    if (!findCellphone(selectUser(state)?.phones ?? [])) {
      page.current?.scrollTo({ y: 0 });
      dispatch(setUpdatedAllPhonesToFalse());
      dispatch(touchFields(CELLPHONE_FORM, CELLPHONE_FIELD));
      return;
    }
    setPressed(true);
    // The callback comes first, as its contract promises; it runs before the payment is
    // dispatched.
    onFinishOrderPress();
    // Dispatched right after the order: the report reads the cart before the order empties it.
    dispatch(completePayment());
    dispatch(fetchEbitSessionInfo());
  }

  // Example of the button's states: right after a press, with nothing busy yet, it is disabled;
  // once processing starts, it shows loading; if processing fails after 1 second, it is disabled
  // again until 3 seconds after the press. An unknown order overrides this: disabled, not loading,
  // with the warning above. `userPhones` is left out, not passed as undefined, while there are no
  // phones.
  return (
    <>
      <ZOVScrollView ref={page} contentContainerStyle={[styles.page, isPlacing && styles.still]}>
        <CellphoneAlertForm {...(phones && { userPhones: phones })} />
        <Warning
          title="payment:order-summary-screen:warning:title"
          text="payment:order-summary-screen:warning:description"
        />
        {baskets.map(({ id }) => (
          <SellerProviderMemoized key={id} id={id} isReadOnly wrapperStyle={styles.seller} />
        ))}
        <ZOVOrderPricingSummaryCard isReadOnly showPaymentMethods wrapperStyle={styles.seller} />
      </ZOVScrollView>
      <PaymentFoot
        text="payment:order-summary-screen:conclude-payment"
        loading={isBusy && !isUnknown}
        disabled={isUnknown || (isPressed && !isBusy)}
        onPress={conclude}
        testID="checkout:order-summary:button:conclude"
      >
        {isUnknown && (
          <View accessibilityRole="alert" style={styles.unknown}>
            <Warning
              title="payment:order-summary-screen:unknown:title"
              text="payment:order-summary-screen:unknown:description"
              // The footer doesn't scroll.
              maxFontSizeMultiplier={maxFontScale.line}
            >
              <ZOVButton
                color={color}
                text="payment:order-summary-screen:unknown:check"
                onPress={() => dispatch(checkLostOrder())}
                containerStyle={styles.check}
                testID="checkout:order-summary:button:check"
              />
            </Warning>
          </View>
        )}
      </PaymentFoot>
    </>
  );
}

/**
 * `still` turns off touches on the summary while the order is being placed, so the cart and the
 * phone number can't be edited midway. The page is a centred column of at most 600.
 */
const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 16, padding: PAGE_MARGIN, paddingBottom: 24 },
  still: { pointerEvents: 'none' },
  warning: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    paddingVertical: 12,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$warningBackground',
  },
  icon: { color: '$graphiteV2Colors' },
  beside: { flex: 1 },
  title: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  check: { minHeight: 44, margin: 0, marginTop: 12 },
  seller: { marginTop: 8 },
  unknown: { width: '100%', maxWidth: 568, alignSelf: 'center', marginBottom: 16 },
});
