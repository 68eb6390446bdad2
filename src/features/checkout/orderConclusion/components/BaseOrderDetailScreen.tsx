/*
 * Confirms a finished purchase: its number, a button that leads to the tracking of the order, and
 * a card for each delivery. The purchase comes from `useShownPurchase`, and a loader fills the
 * screen until it is there or loading has ended without it. The store's colour and the order id
 * are fixed on the first render, so later changes of the state neither recolour the page nor
 * report a second order. The top bar is set from inside the component through the route's
 * parameters.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import { Image, View } from 'react-native';

import { images } from '#images';
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import type { TopBarParams } from '@/components/screen/ScreenParams';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { getText } from '@/core/getText';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { getStoreColor } from '@/core/shop/storeTheme';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { sendEbitConcludedInfo } from '@/features/checkout/ebit/actions';
import { navigateToConcludedOrdersTrackingScreen } from '@/features/checkout/payment/actions';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { useShownPurchase } from '../useShownPurchase';
import { ZOVSellerInfoCard } from './ZOVSellerInfoCard';

/**
 * A space at which a line can't break; it keeps the order number beside the word before it. A text
 * such as " no. 123 " is first trimmed to "no. 123", then its space is replaced. `replace` with a
 * string changes just the first match, so further spaces would stay ordinary ones.
 */
const NO_BREAK = '\u00a0';

const Logo = () => <Image source={images.LOGO_HEADER} resizeMode="contain" style={styles.logo} />;
/**
 * Kept outside the component, so the effect that sets it passes the same object and doesn't depend
 * on a render.
 */
const topBar: TopBarParams = {
  backButtonIcon: 'close',
  backButtonIconSize: 18,
  title: { component: Logo },
  rightButtons: [{ component: () => null }],
};

/** Shown after a purchase: its number and its deliveries. */
export function BaseOrderDetailScreen({ OrderFinishImage }: { readonly OrderFinishImage: ComponentType }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { purchase, isLoading } = useShownPurchase();
  const hasLargeText = useHasLargeText();
  // The initial value of `useState` counts on the first render alone: the colour stays even if the
  // current store changes while the page is open. `?? undefined` turns a null from the selector
  // into undefined for `getStoreColor`.
  const [storeColor] = useState(getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined));
  const color = { color: styleText(storeColor) };

  // Keeps the id that was known on the first render, so the effect below doesn't report another
  // order when `purchase` changes. A purchase that arrives later is shown but not reported.
  const [orderId] = useState(purchase?.id);
  useEffect(() => {
    if (orderId !== undefined) dispatch(sendEbitConcludedInfo({ orderId }));
  }, [dispatch, orderId]);
  // A layout effect runs before the screen is painted, so the bar doesn't first appear with other
  // contents. The cast is needed because the untyped `navigation` accepts no parameters.
  useLayoutEffect(() => navigation.setParams({ topBar } as never), [navigation]);

  // Unknown if the list of orders failed after a lost response.
  const number =
    purchase?.id !== undefined &&
    getText('payment:order-detail-screen:completed-order:part-2', { orderNumber: purchase.id })
      .trim()
      .replace(' ', NO_BREAK);

  // The hooks must stay above this return: React needs the same hooks in the same order whether
  // the page is loading or not.
  if (isLoading) return <ZOVLoader color={storeColor} style={styles.loader} />;
  // Without a number, the middle text is a single space, so the first and last parts of the
  // sentence don't run together. A purchase without `orders` shows no delivery cards. An order
  // without `sellerId` is shown under the brand's own name, and the id itself serves as the sign
  // of an outside seller.
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <View style={[styles.done, hasLargeText && styles.wide]}>
        <ZOVText
          v4
          bold
          center
          isPageTitle
          accessibilityRole="header"
          adjustsFontSizeToFit
          numberOfLines={1}
          maxFontSizeMultiplier={maxFontScale.word}
          textKey="payment:order-detail-screen:ready"
          style={[styles.ready, color]}
        />
        <OrderFinishImage />
        <ZOVTextBlock
          v4
          semiBold
          textContainerStyle={styles.sentence}
          commonTextStyle={styles.text}
          texts={[
            { textKey: 'payment:order-detail-screen:completed-order:part-1' },
            { textKey: number ? ` ${number} ` : ' ', style: color },
            { textKey: 'payment:order-detail-screen:completed-order:part-3' },
          ]}
        />
        <ZOVButton
          large
          color={storeColor}
          text="payment:order-detail-screen:follow-order"
          onPress={() => dispatch(navigateToConcludedOrdersTrackingScreen())}
          containerStyle={styles.button}
          testID="checkout:order-detail:button:follow"
        />
      </View>
      {purchase?.orders?.map(({ id, sellerId, sellerName, creationType, deliveryInfo, sellerFreight }, index) => (
        <ZOVSellerInfoCard
          key={id}
          index={index}
          creationType={creationType}
          orderNumber={id}
          sellerName={sellerId ? sellerName : 'common:brand'}
          isBasket3P={sellerId}
          dayChoosed={deliveryInfo.dayChoosed}
          initialHour={deliveryInfo.ini}
          endHour={deliveryInfo.end}
          deliveryMethodName={deliveryInfo.name}
          intelipostDays={deliveryInfo.intelipostDays}
          sellerFreight={sellerFreight}
          storeColor={storeColor}
        />
      ))}
    </ZOVScrollView>
  );
}

/**
 * `done` takes 60% of the width but at least 234: of 350 it would get 210 and so takes 234, of 400
 * it gets 240. With large text, `wide` comes later in the style array and replaces the 60% with
 * the full width.
 */
const styles = createStyles({
  logo: { width: 160, height: 32, alignSelf: 'center' },
  loader: { flex: 1 },
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 12, padding: PAGE_MARGIN, paddingBottom: 24 },
  done: { width: '60%', minWidth: 234, alignSelf: 'center', alignItems: 'center', marginBottom: 12 },
  wide: { width: '100%' },
  // Overlaps the empty top of the drawing.
  ready: { zIndex: 1, marginBottom: -24, fontSize: 38, lineHeight: 44 },
  sentence: { marginTop: 12, textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  button: { alignSelf: 'stretch', margin: 0, marginTop: 16 },
});
