/*
 * Shows the scanned cart as a scrolling product list with a bar that leads to checkout, or the
 * empty cart when there are no products. The cart, its lines and its loading flag come from the
 * store, and the only local state is whether the customer has asked to proceed. Pressing the
 * button sets that flag and dispatches the checkout action; the flag falls again once the cart is
 * no longer changing. One analytics report is sent on mount, for an empty cart too.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { CheckoutAnalytics } from '@/analytics/events/CheckoutAnalytics';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVAnalyticsCheckoutStepEnum } from '@/core/enums/ZOVAnalyticsCheckoutStepEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { EcomCartHelper } from '@/utils/EcomCartHelper';

import { continueToCheckout } from '../actions';
import { ProductList } from '../lines/ProductList';
import { selectIsCartChanging, selectScanCart } from '../selectors';
import { ContinueToCheckout } from './ContinueToCheckout';
import { EmptyCart } from './EmptyCart';

function ScanAndGoCart({ navigation, sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const cart = useAppSelector(selectScanCart);
  // The list is drawn from these ordered lines, while the check for an empty cart and the totals
  // use `cart`.
  const lines = useAppSelector(({ scanCart }) => scanCart.orderedCurrentCart);
  const isChanging = useAppSelector(selectIsCartChanging);
  const [isProceeding, setProceeding] = useState(false);
  // Setting state during render makes React render again at once, before the children. The
  // condition is false after the reset, so this can't loop. The button is therefore busy only
  // while a press and a cart change overlap.
  if (isProceeding && !isChanging) setProceeding(false);
  const proceed = () => {
    // Waits for the last changes, and for the coffee menu if it failed to load.
    setProceeding(true);
    dispatch(continueToCheckout());
  };
  // In the tab navigator the footer already keeps clear of the screen's edge.
  const isAboveTabBar = navigation.getState().type === 'tab';

  // An effect event reads the values of the latest render without being a dependency, so later
  // cart changes don't send the report again.
  const report = useEffectEvent(() => {
    const storeId = cart?.storeId;
    const checkoutInfo = CheckoutAnalytics.mountCheckoutInfo({
      basketGroup: { ...cart, id: cart?.basketGroupId },
      storeId,
      step: ZOVAnalyticsCheckoutStepEnum.CART,
    });
    sendToAnalytics({ checkoutInfo, 'u.storeID': storeId, productList: cart?.productList });
  });
  useEffect(() => report(), []);

  // Covers a missing cart, a missing list and a list of length 0. It must stay below the hooks,
  // which have to run in the same order on every render.
  if (!cart?.productList?.length) return <EmptyCart isAboveTabBar={isAboveTabBar} />;
  return (
    <View style={styles.screen}>
      <ZOVScrollView contentContainerStyle={styles.page}>
        <ProductList products={lines} />
      </ZOVScrollView>
      <ContinueToCheckout
        total={EcomCartHelper.getTotalPrice(cart)}
        items={EcomCartHelper.getTotalItens(cart)}
        onContinueToCheckout={proceed}
        isBusy={isProceeding}
        isAboveTabBar={isAboveTabBar}
      />
    </View>
  );
}

export const ScanAndGoCartScreen = withBaseScreen(ScanAndGoCart);

const styles = createStyles({
  screen: { flex: 1 },
  page: { width: '100%', maxWidth: 640, alignSelf: 'center', padding: PAGE_MARGIN, paddingBottom: 8 },
});
