import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { useAppSelector } from '@/core/state';
import { selectStores } from '@/features/stores/storeFinder/selectors';

import { STORE, ZOVDeliveryTitleTypes } from '../deliveryNames';
import { selectDeliverySettings } from '../settings';
import { ZOVStoreDeliveryCard } from './ZOVStoreDeliveryCard';

interface Props {
  /** Opens the list of stores; selecting one there also selects the pick-up. */
  readonly onPress: () => void;
  readonly ecomType?: ZOVEcomTypeEnum | null;
}

/** Pick-up in a store, which needs no delivery to the customer's address. */
export function DriveThruSection({ onPress, ecomType = null }: Props) {
  const { currentStore, storesDriveThru, storesDriveThruFailed } = useAppSelector(selectStores);
  const selected = useAppSelector(({ deliveryOptionsSelect }) => deliveryOptionsSelect.selected);
  const { customDeliveryOptionsLabel } = useAppSelector(selectDeliverySettings);
  return (
    <ZOVStoreDeliveryCard
      deliveryType={customDeliveryOptionsLabel?.[STORE] ?? ZOVDeliveryTitleTypes[STORE]!}
      selected={isPickUp(selected)}
      // After a failure the list of stores loads them again itself.
      disabled={storesDriveThru.length === 0 && !storesDriveThruFailed}
      address={currentStore}
      ecomType={ecomType}
      onPress={onPress}
      onPressStore={onPress}
      testID="delivery:driveThru"
    />
  );
}
