/*
 * Puts together the grocery store's delivery screen from a memoised page, a live section and the
 * store sheet. A confirmed option goes from the page to the Redux store as three actions, and the
 * sections read the result back through their own selectors. Hooks beside the page set the title,
 * report the selected delivery and end the loyalty flow when the screen is left.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { useStore } from 'react-redux';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { afterDeliveryOptionDeepLink } from '@/core/links/actions';
import { pushToAddEditAddress, pushToMyAddresses } from '@/core/navigation/ecomStack';
import type { DeliveryParams } from '@/core/navigation/shopParams';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { StompSection } from '@/features/checkout/cart/live/StompSection';

import { confirmDeliveryOption, exitFidelityDeliveryOptionsFlux, selectOnHomeFidelity } from '../actions';
import { ForNowNotice } from '../components/DeliveryNotices';
import { DeliveryOptionsSection } from '../components/DeliveryOptionsSection';
import { DeliveryPage } from '../components/DeliveryPage';
import { DriveThruSection } from '../components/DriveThruSection';
import { StoreSwitchModalConnected } from '../components/StoreSwitchModalConnected';
import { TelvoSection } from '../components/TelvoSection';
import { deliveryFrame, isFromCart, useDeliveryTitle } from '../deliveryFrame';
import type { DeliveryOption } from '../DeliveryOption';
import { selectBarrelMessage } from '../settings';
import { useDeliveryReport } from '../useDeliveryReport';
import { useStorePicker } from '../useStorePicker';

/** Leaving without a choice ends the way back to the loyalty home. */
function useFidelityFlux() {
  const { getState, dispatch } = useStore<RootState>();
  // The effect does nothing on focus and only returns a cleanup, which runs when the screen loses
  // focus as well as when it unmounts.
  useFocusEffect(
    useCallback(
      () => () => {
        // Read at the moment of leaving: a value captured during a render could be outdated by
        // then, and a subscription would render the screen for a flag it doesn't show.
        if (getState().deliveryOptions.isFidelityFlux) dispatch(exitFidelityDeliveryOptionsFlux());
      },
      [getState, dispatch],
    ),
  );
}

/** Delivery screen of the grocery store; also opened from its cart. */
function StoreDeliveryScreen(screen: ScreenProps<DeliveryParams>) {
  const { route, sendToAnalytics } = screen;
  const { params } = route;
  const dispatch = useAppDispatch();
  const barrelMessage = useAppSelector(selectBarrelMessage);
  // Taken apart because the hook returns a new object on each render, whereas `open` keeps its
  // identity and can be a dependency of the memo below.
  const { isOpen, open, close } = useStorePicker();
  useFidelityFlux();
  useDeliveryTitle(screen);
  useDeliveryReport(ZOVEcomTypeEnum.STORE, sendToAnalytics);

  // Memoised: the screen renders with each change of the delivery, which it reports. The sections select what they show.
  const page = useMemo(() => {
    // Dispatched in sequence: the reducers have handled the confirmation before the other two
    // actions go out.
    const confirm = (option: DeliveryOption) => {
      dispatch(confirmDeliveryOption({ option }));
      dispatch(selectOnHomeFidelity(option));
      dispatch(afterDeliveryOptionDeepLink());
    };
    return (
      <DeliveryPage
        ecomType={ZOVEcomTypeEnum.STORE}
        isCartOrigin={isFromCart(params)}
        hidesAddress={params?.isCheckout}
        onChangeAddressPress={() => pushToMyAddresses()}
        onAddAddressPress={() => pushToAddEditAddress(false)}
        onContinue={confirm}
        notice={<ForNowNotice />}
        outOfAreaText={barrelMessage}
      >
        <DriveThruSection onPress={open} />
        <DeliveryOptionsSection />
        <TelvoSection />
      </DeliveryPage>
    );
  }, [dispatch, params, barrelMessage, open]);

  // The sheet stays outside the memo, so that opening or closing it changes `isOpen` without
  // rebuilding the page.
  return (
    <>
      <StompSection />
      {page}
      <StoreSwitchModalConnected isVisible={isOpen} onClose={close} />
    </>
  );
}

export const StoreDeliveryScreenConnected = withBaseScreen(StoreDeliveryScreen, deliveryFrame);
