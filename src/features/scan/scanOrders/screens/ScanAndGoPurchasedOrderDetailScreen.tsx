/*
 * Shows the opened purchase: a summary with price, store and date, then its products, and a button
 * back. It requests nothing itself, as the saga opens this screen and loads the purchase behind
 * it. The summary can therefore draw the list's fields at once, and is redrawn when the full
 * purchase replaces them in the state.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { FootBar } from '@/components/layout/FootBar';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { goBack } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/state';
import { MainButton } from '@/features/scan/frame/MainButton';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';
import { ZOVOrderResume } from '@/features/scan/summary/ZOVOrderResume';
import { ZOVProductsListCard } from '@/features/scan/summary/ZOVProductsListCard';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

/** A purchase with its products. */
function ScanAndGoPurchasedOrderDetail({ sendToAnalytics }: ScreenProps) {
  const storeId = useAppSelector(selectScanStoreId);
  // While loading is true this is still the purchase from the list, with totals and store but
  // possibly no products.
  const { orderDetail: order, isLoadingOrderDetail: loading } = useAppSelector(({ scanOrders }) => scanOrders);
  // Sent when the screen opens, and again if the store id changes while it is open.
  useEffect(() => sendToAnalytics({ 'u.storeID': storeId }), [sendToAnalytics, storeId]);

  // Products are optional until the detail has loaded. The empty list stands in for them, so the
  // quantity is 0 in the meantime; both cards below receive the loading flag along with it.
  const products = order.products ?? [];
  // The foot bar is a sibling of the scroll view, not a child, so the back button stays visible
  // however long the product list is.
  return (
    <View style={styles.screen}>
      <ZOVScrollView contentContainerStyle={styles.page}>
        <ZOVOrderResume
          loading={loading}
          totalPrice={order.totalPrice}
          totalPricePromotion={order.totalPricePromotion}
          itemQuantity={products.length}
          discount={order.discountValue}
          storeName={order.store.name}
          orderDate={order.getDate()}
          orderTime={order.getTime()}
        />
        <ZOVProductsListCard
          loading={loading}
          title="scan-and-go:purchased-order-detail:product-title"
          products={products}
        />
      </ZOVScrollView>
      <FootBar>
        <MainButton text="navigation:back" onPress={goBack} />
      </FootBar>
    </View>
  );
}

export const ScanAndGoPurchasedOrderDetailScreen = withBaseScreen(ScanAndGoPurchasedOrderDetail);

const styles = createStyles({
  screen: { flex: 1 },
  page: { width: '100%', maxWidth: 640, alignSelf: 'center', gap: 12, padding: PAGE_MARGIN },
});
