/*
 * Shows the choice of delivery, both as the way into the shop and as a change made from the cart;
 * the route's `origin` decides which. On each focus it reloads the address and sets the shop
 * variant, and the sections below then follow the store. The origin also decides the title, the
 * back button and the tab bar. The sheet of stores is the only state held in the screen itself.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { BackHandler, View } from 'react-native';
import { useStore } from 'react-redux';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { changeEcom } from '@/core/app/StoreThemeReducer';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVNavigatedFromEnum } from '@/core/enums/ZOVNavigatedFromEnum';
import { getText } from '@/core/getText';
import { pushToMyAddresses } from '@/core/navigation/ecomStack';
import type { DeliveryParams } from '@/core/navigation/shopParams';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { loadLatest } from '@/features/address/actions';
import { selectBasketGroup } from '@/features/cart/selectors';
import { beforeDeliveryOptionDeepLink } from '@/features/dynamicLink/actions';
import { fetchAvailableStore } from '@/features/store/actions';
import { StompSection } from '@/features/storeHome/components/home/StompSection';
import { sheet } from '@/theme/sheet';

import { exitFidelityDeliveryOptionsFlux } from '../actions';
import { AddressSection } from '../components/AddressSection';
import { ContinueButton } from '../components/ContinueButton';
import { DeliveryChoice } from '../components/DeliveryChoice';
import { ForNowNotice, OutOfAreaNotice } from '../components/DeliveryNotices';
import { StoreSwitchModalConnected } from '../components/StoreSwitchModalConnected';
import { usePeek } from '../components/usePeek';
import { useDeliveryReport } from '../useDeliveryReport';

/**
 * The default covers a screen opened without params, which counts as not coming from the cart.
 */
const isFromCart = ({ origin }: Partial<DeliveryParams> = {}) => origin === ZOVNavigatedFromEnum.CART;

/** Where the goods would go nowhere: there is an address, and all that concerns it is known. */
const selectIsOutOfArea = ({ address, deliveryOptionsSelect }: RootState) => {
  const { options, selected, isLoading, hasFailed } = deliveryOptionsSelect;
  // An empty list proves nothing while the address or the options are loading, or after a failure,
  // so the notice waits until all of that is settled.
  const isKnown = !!address.address && !address.isLoading && !isLoading && !hasFailed;
  return isKnown && !selected && options.length === 0;
};

/** What happens each time the choice comes into view, and when it goes. */
function useVisits() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  // State is read from the store at the moment of the visit instead of through a selector. The
  // callback thus stays the same, and the effect runs per visit and not per state change.
  useFocusEffect(
    useCallback(() => {
      dispatch(loadLatest());
      dispatch(changeEcom(ZOVEcomTypeEnum.STORE));
      // `openShopLink` reads this flag to learn whether the choice of delivery is still ahead, so
      // it is set only if it isn't yet.
      if (!store.getState().dynamicLink.isBeforeDeliveryOpt) dispatch(beforeDeliveryOptionDeepLink());
      // Runs when the screen loses focus and also when it unmounts.
      return () => {
        if (store.getState().deliveryOptions.isFidelityFlux) dispatch(exitFidelityDeliveryOptionsFlux());
      };
    }, [dispatch, store]),
  );
  // Unlike the focus effect this runs once per mount: a delivery that is already chosen but has no
  // current store gets one fetched.
  useEffect(() => {
    const { deliveryOptions, store: stores } = store.getState();
    if (deliveryOptions.deliveryOption && !stores.currentStore) dispatch(fetchAvailableStore());
  }, [dispatch, store]);
}

/** The sheet with the stores closes as soon as one is chosen. */
function useStorePicker() {
  const currentStore = useAppSelector(({ store }) => store.currentStore);
  /** The customer's store when the sheet opened; nothing while it is closed. */
  const [before, setBefore] = useState<{ readonly store: typeof currentStore }>();
  // Open is derived, not stored: if the sheet opened with store A and the current store becomes B,
  // the comparison fails and the sheet closes without an effect. The comparison is by identity, so
  // a new object for the same store closes it too.
  return {
    isOpen: !!before && before.store === currentStore,
    // The wrapping object keeps "opened without a store" apart from "closed", which is undefined.
    open: () => setBefore({ store: currentStore }),
    close: () => setBefore(undefined),
  };
}

/** The way into the grocery store: how the goods reach the customer. The cart leads here too, to change that. */
function StoreDeliveryScreen({ route, navigation, sendToAnalytics }: ScreenProps<DeliveryParams>) {
  const ofCart = isFromCart(route.params);
  const cart = useAppSelector(selectBasketGroup);
  // `||` rather than `??`, so that an empty nickname falls back to the first name.
  const name = useAppSelector(({ user }) => user.user?.nick || user.user?.firstName || '');
  const isOutOfArea = useAppSelector(selectIsOutOfArea);
  const stores = useStorePicker();
  const peek = usePeek();
  useVisits();
  useDeliveryReport(sendToAnalytics);

  useLayoutEffect(() => {
    // The cart's title is passed as a text key, the other as finished text, since the name has to
    // be filled in.
    const text = ofCart ? 'delivery:title:change-delivery' : getText('delivery:header:title', { name });
    navigation.setParams({ topBar: { title: { text } } });
  }, [navigation, ofCart, name]);
  // Whoever changes the delivery of a cart must end with one.
  useFocusEffect(
    useCallback(() => {
      // Returning true swallows the hardware back button; false leaves it to the default. The
      // listener lives only while the screen has focus, so it doesn't block other screens.
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => ofCart);
      return () => subscription.remove();
    }, [ofCart]),
  );

  return (
    <>
      <StompSection cart={cart} />
      <ZOVScrollView {...peek} contentContainerStyle={styles.page}>
        {isOutOfArea && <OutOfAreaNotice />}
        {!route.params?.isCheckout && <AddressSection onChangeAddressPress={() => pushToMyAddresses()} />}
        <View style={styles.head}>
          <ZOVText v4 semiBold accessibilityRole="header" textKey="delivery:title" style={styles.title} />
          <ZOVText v4 textKey="delivery:warning" style={styles.warning} />
          <ForNowNotice />
        </View>
        <DeliveryChoice onOpenStores={stores.open} />
      </ZOVScrollView>
      <ContinueButton isAboveTabBar={!ofCart} />
      <StoreSwitchModalConnected isVisible={stores.isOpen} onClose={stores.close} />
    </>
  );
}

/**
 * The tab bar is hidden by the same test that gives `ContinueButton` its `isAboveTabBar`; the two
 * must agree.
 */
export const StoreDeliveryScreenConnected = withBaseScreen(StoreDeliveryScreen, (params: Partial<DeliveryParams>) => ({
  topBar: { visible: true, hideBackButton: true },
  layout: { hasTabBar: !isFromCart(params) },
}));

const styles = sheet({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center' },
  head: { padding: 16 },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  warning: { marginTop: 4, fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
});
