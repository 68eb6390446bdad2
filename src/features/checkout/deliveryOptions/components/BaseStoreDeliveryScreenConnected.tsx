/*
 * Connects the shared delivery page to the navigation and the store's state for a department
 * store. Two hooks run only for their effects: one takes care of a preselected delivery, the other
 * reports deliveries and refreshes the banners. The cards write the choice into the state, and the
 * page hands the selected option to the confirm function here, which dispatches it and then tells
 * the parent.
 */
import type { ScreenProps } from '@/components/screen/withBaseScreen';
import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { afterDeliveryOptionDeepLink } from '@/core/links/actions';
import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { useDepartmentActions } from '@/core/shop/useDepartmentActions';
import { useAppDispatch } from '@/core/state';

import { confirmDeliveryOption } from '../actions';
import type { DeliveryOption } from '../DeliveryOption';
import { useDeliveryReport } from '../useDeliveryReport';
import { usePreselectedDelivery } from '../usePreselectedDelivery';
import { DeliveryPage } from './DeliveryPage';
import { DriveThruSection } from './DriveThruSection';
import { ScheduleOptionsByDepartment } from './ScheduleOptionsByDepartment';

interface Props extends Pick<ScreenProps, 'sendToAnalytics'> {
  readonly ecomType: ZOVEcomTypeEnum;
  /** Called for each new delivery, since the banners depend on it. */
  readonly fetchBanners?: () => void;
  /**
   * Blocks the back button while true; when false, the page lays out its footer for a place above
   * the tab bar.
   */
  readonly isCartOrigin: boolean;
  readonly hideDeliveryOptionDriveThru?: boolean | undefined;
  /**
   * Runs right after the confirmation is dispatched and doesn't wait for its success.
   */
  readonly onDeliveryOptionSelected?: () => void;
  /** Opens the list of pick-up stores. */
  readonly onStoreSwitchPress: () => void;
}

/** Delivery options of a department store. Each store wraps it in a screen with its own title bar. */
export function BaseStoreDeliveryScreenConnected({
  sendToAnalytics,
  ecomType,
  fetchBanners,
  isCartOrigin,
  hideDeliveryOptionDriveThru = false,
  onDeliveryOptionSelected,
  onStoreSwitchPress,
}: Props) {
  const dispatch = useAppDispatch();
  const { pushToMyAddressesDepartment, pushToAddressFormDepartment } = useDepartmentActions();
  usePreselectedDelivery();
  useDeliveryReport(ecomType, sendToAnalytics, fetchBanners);

  // The page marks the delivery as still open on a visit. For a delivery to an address this is
  // lifted here, so shop links no longer lead to the choice first; a pick-up leaves the mark as it
  // is.
  const confirm = (option: DeliveryOption) => {
    if (!isPickUp(option)) dispatch(afterDeliveryOptionDeepLink());
    dispatch(confirmDeliveryOption({ option }));
    onDeliveryOptionSelected?.();
  };

  return (
    <DeliveryPage
      ecomType={ecomType}
      isCartOrigin={isCartOrigin}
      onChangeAddressPress={() => pushToMyAddressesDepartment()}
      onAddAddressPress={() => pushToAddressFormDepartment(false)}
      onContinue={confirm}
    >
      {!hideDeliveryOptionDriveThru && <DriveThruSection onPress={onStoreSwitchPress} ecomType={ecomType} />}
      <ScheduleOptionsByDepartment ecomType={ecomType} />
    </DeliveryPage>
  );
}
