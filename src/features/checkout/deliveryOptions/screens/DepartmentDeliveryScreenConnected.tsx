import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { Action } from 'redux';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import type { DeliveryParams } from '@/core/navigation/shopParams';
import { departmentPropsOf } from '@/core/shop/DEPARTMENT_PROPS';
import { fetchCozivoBanners, fetchSameHourBanners } from '@/core/shop/requests';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';

import { BaseStoreDeliveryScreenConnected } from '../components/BaseStoreDeliveryScreenConnected';
import { ChangeAddressWarningModal } from '../components/ChangeAddressWarningModal';
import { StoreSwitchModalConnected } from '../components/StoreSwitchModalConnected';
import { deliveryFrame, isFromCart, useDeliveryTitle } from '../deliveryFrame';
import { useStorePicker } from '../useStorePicker';

const { SAME_HOUR, COZIVO_ORDERS } = ZOVEcomTypeEnum;

interface Department {
  readonly fetchBanners: () => Action;
  /** Offers to select another address when nothing is delivered. */
  readonly hasAddressWarning: boolean;
}
const departments: Readonly<Record<typeof SAME_HOUR | typeof COZIVO_ORDERS, Department>> = {
  [SAME_HOUR]: { fetchBanners: fetchSameHourBanners, hasAddressWarning: true },
  [COZIVO_ORDERS]: { fetchBanners: fetchCozivoBanners, hasAddressWarning: false },
};
const sameHourRoutes: readonly string[] = Object.values(SAME_HOUR_STACK.SCREEN);

/** Whether it is certain that nothing is delivered to the customer's address. */
const selectIsUnserved = ({ address, deliveryOptionsSelect }: RootState) =>
  deliveryOptionsSelect.isOutOfArea && !deliveryOptionsSelect.isLoading && !address.isLoading;

/** Shows the warning once per visit. */
function useAddressWarning(hasWarning: boolean) {
  const isUnserved = useAppSelector(selectIsUnserved);
  // The cart opens a second delivery screen above this one.
  const isFocused = useIsFocused();
  const [isClosed, setClosed] = useState(false);
  if (!isFocused && isClosed) setClosed(false);
  return { isOpen: hasWarning && isFocused && isUnserved && !isClosed, close: () => setClosed(true) };
}

/** Delivery screen of the same-hour and the meal-kit store; also opened from their carts. */
function DepartmentDeliveryScreen(screen: ScreenProps<DeliveryParams>) {
  const { route, sendToAnalytics } = screen;
  const dispatch = useAppDispatch();
  // Read from the route: both screens stay mounted while another store is open.
  const ecomType = sameHourRoutes.includes(route.name) ? SAME_HOUR : COZIVO_ORDERS;
  const { fetchBanners, hasAddressWarning } = departments[ecomType];
  const { onSelectDeliveryOption } = departmentPropsOf(ecomType);
  const isRunning = useAppSelector(selectCurrentRunning) === ecomType;
  const stores = useStorePicker();
  const warning = useAddressWarning(hasAddressWarning);
  useDeliveryTitle(screen);
  // The screen stays mounted while another store is open.
  const loadBanners = useCallback(() => {
    if (isRunning) dispatch(fetchBanners());
  }, [dispatch, fetchBanners, isRunning]);
  // Each visit loads them: the other store, whose banners are in the same slice, may have had the same delivery.
  useFocusEffect(loadBanners);

  return (
    <>
      <BaseStoreDeliveryScreenConnected
        sendToAnalytics={sendToAnalytics}
        ecomType={ecomType}
        isCartOrigin={isFromCart(route.params)}
        hideDeliveryOptionDriveThru={route.params?.hideDeliveryOptionDriveThru}
        fetchBanners={loadBanners}
        onStoreSwitchPress={stores.open}
        onDeliveryOptionSelected={() => onSelectDeliveryOption && dispatch(onSelectDeliveryOption())}
      />
      <StoreSwitchModalConnected isVisible={stores.isOpen} onClose={stores.close} />
      <ChangeAddressWarningModal isVisible={warning.isOpen} handleRequestClose={warning.close} />
    </>
  );
}

export const DepartmentDeliveryScreenConnected = withBaseScreen(DepartmentDeliveryScreen, deliveryFrame);
