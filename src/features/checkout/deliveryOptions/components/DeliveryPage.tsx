/*
 * Frame of the delivery screens: notices, address, heading, the cards given as children, and the
 * button to continue. On a visit it makes its shop the current one and loads the latest addresses,
 * and it does so again when the app returns to the foreground. The results arrive through the
 * state, which the sections read themselves. The page doesn't confirm anything; it passes the
 * selected option to the screen around it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect } from 'react';
import { AppState, BackHandler, View } from 'react-native';
import { useStore } from 'react-redux';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVText } from '@/components/text/ZOVText';
import { changeEcom } from '@/core/app/StoreThemeReducer';
import { ZOVAppStateEnum } from '@/core/enums/ZOVAppStateEnum';
import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { beforeDeliveryOptionDeepLink } from '@/core/links/actions';
import { isPassingThrough } from '@/core/navigation/openAndReturn';
import { setCurrentEcom } from '@/core/shop/actions';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { loadLatest } from '@/features/checkout/address/actions';
import { selectHaveAddressesFailed, selectIsAddressLoading } from '@/features/checkout/address/selectors';
import { fetchAvailableStore } from '@/features/stores/storeFinder/actions';
import { createStyles } from '@/theme/createStyles';

import type { DeliveryOption } from '../DeliveryOption';
import { selectAreOptionsLoading } from '../selectors';
import { AddressSection } from './AddressSection';
import { ContinueButton } from './ContinueButton';
import { DeliveryChoice } from './DeliveryChoice';
import { OutOfAreaNotice } from './DeliveryNotices';
import { useScrollHint } from './useScrollHint';

/** Whether nothing is delivered to the customer's address; false until everything about it is loaded. */
const selectIsOutOfArea = (state: RootState) => {
  // An empty list alone proves nothing, since it is also empty before loading and may be after a
  // failure. With a loaded address, no options and no selection the result is true; if the
  // schedule has failed too, it is false, and the customer sees the retry instead of the warning.
  const { address, deliveryOptionsSelect, schedule } = state;
  const { options, selected, isLoading } = deliveryOptionsSelect;
  const hasFailed = selectHaveAddressesFailed(state) || deliveryOptionsSelect.hasFailed || schedule.hasFailed;
  const isKnown = !!address.address && !address.isLoading && !isLoading && !hasFailed;
  return isKnown && !selected && options.length === 0;
};

/**
 * Runs the work that belongs to a visit. It reads the state through the store object instead of
 * selectors, so the values are current at the time of the visit and a change in them doesn't start
 * the work again.
 */
function useVisits(ecomType: ZOVEcomTypeEnum) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  useFocusEffect(
    useCallback(() => {
      // On the way to an order, or back. Loading would replace the delivery of another shop's cart.
      if (isPassingThrough()) return;
      // A link may have opened another shop's order meanwhile.
      if (selectCurrentRunning(store.getState()) !== ecomType) dispatch(setCurrentEcom(ecomType));
      // Follows the switch of the shop above, so that the load starts with this shop as the
      // current one.
      dispatch(loadLatest());
      dispatch(changeEcom(ecomType));
      if (!store.getState().dynamicLink.isBeforeDeliveryOpt) dispatch(beforeDeliveryOptionDeepLink());
      // The app may come back to this page on another day.
      const subscription = AppState.addEventListener('change', (state) => {
        // The event also comes when the app goes to the background, where nothing should be
        // loaded.
        if (state === ZOVAppStateEnum.ACTIVE) dispatch(loadLatest());
      });
      // Runs when the page loses focus. Otherwise a hidden page would keep reloading, and each
      // visit would add another listener.
      return () => subscription.remove();
    }, [dispatch, ecomType, store]),
  );
  // Runs once when the page is mounted, not on each visit: if a delivery is already set but its
  // store isn't in the state, the store is fetched.
  useEffect(() => {
    const { deliveryOptions, store: stores } = store.getState();
    if (deliveryOptions.deliveryOption && !stores.currentStore) dispatch(fetchAvailableStore());
  }, [dispatch, store]);
}

interface Props {
  /** The store that delivers. */
  readonly ecomType: ZOVEcomTypeEnum;
  /** Opened from a cart: the back button is blocked, since the cart needs a delivery. */
  readonly isCartOrigin: boolean;
  /**
   * Leaves out the address section only; the address is still loaded, and the cards still need
   * one.
   */
  readonly hidesAddress?: boolean | undefined;
  readonly onChangeAddressPress: () => void;
  readonly onAddAddressPress: () => void;
  /**
   * Called with the option selected on this page; the screen decides how to confirm it.
   */
  readonly onContinue: (selected: DeliveryOption) => void;
  /** Shown below the title. */
  readonly notice?: ReactNode;
  /** Further text for an address without deliveries. */
  readonly outOfAreaText?: string | undefined;
  /** The cards of the options. */
  readonly children: ReactNode;
}

/** Layout and logic shared by the delivery screens of all stores. */
export function DeliveryPage({
  ecomType,
  isCartOrigin,
  hidesAddress = false,
  onChangeAddressPress,
  onAddAddressPress,
  onContinue,
  notice,
  outOfAreaText,
  children,
}: Props) {
  const isOutOfArea = useAppSelector(selectIsOutOfArea);
  const isAddressLoading = useAppSelector(selectIsAddressLoading);
  // The hint about scrolling gets a true value only when both options and address have finished
  // loading, as the height of the page isn't settled before.
  const peek = useScrollHint(!useAppSelector(selectAreOptionsLoading) && !isAddressLoading);
  useVisits(ecomType);
  useFocusEffect(
    useCallback(() => {
      // Returning true tells React Native that the press is handled, so from a cart nothing
      // happens; false leaves it to the next handler. The listener is global, so it is tied to the
      // focus, or it would block the back button on other screens too.
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => isCartOrigin);
      return () => subscription.remove();
    }, [isCartOrigin]),
  );

  // The button stands outside the scroll view and so stays in sight however long the list of cards
  // is.
  return (
    <>
      <ZOVScrollView {...peek} contentContainerStyle={styles.page}>
        {isOutOfArea && <OutOfAreaNotice more={outOfAreaText} />}
        {!hidesAddress && <AddressSection onChangeAddressPress={onChangeAddressPress} />}
        <View style={styles.head}>
          <ZOVText v4 semiBold accessibilityRole="header" textKey="delivery:title" style={styles.title} />
          <ZOVText v4 textKey="delivery:warning" style={styles.warning} />
          {notice}
        </View>
        <DeliveryChoice onAddAddressPress={onAddAddressPress}>{children}</DeliveryChoice>
      </ZOVScrollView>
      <ContinueButton isAboveTabBar={!isCartOrigin} onPress={onContinue} />
    </>
  );
}

/**
 * On wide screens the content is limited to 600 and centred; the footer isn't part of this limit.
 */
const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center' },
  head: { padding: 16 },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  warning: { marginTop: 4, fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
});
