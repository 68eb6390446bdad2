import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { useAppSelector } from '@/core/state';
import { selectStores } from '@/features/stores/storeFinder/selectors';
import { isPickUp } from '@/models/StoreDeliveryModel';

import { STORE, ZOVDeliveryTitleTypes } from '../deliveryNames';
import { selectDeliverySettings } from '../settings';
import { ZOVStoreDeliveryCard } from './ZOVStoreDeliveryCard';

interface Props {
  /** Opens the choice of the store, which also chooses the pick-up. */
  readonly onPress: () => void;
  readonly ecomType?: ZOVEcomTypeEnum | null;
}

/** Pick-up in a store, for who lives anywhere. */
export function DriveThruSection({ onPress, ecomType = null }: Props) {
  const { currentStore, storesDriveThru, storesDriveThruFailed } = useAppSelector(selectStores);
  const selected = useAppSelector(({ deliveryOptionsSelect }) => deliveryOptionsSelect.selected);
  const { customDeliveryOptionsLabel } = useAppSelector(selectDeliverySettings);
  return (
    <ZOVStoreDeliveryCard
      deliveryType={customDeliveryOptionsLabel?.[STORE] ?? ZOVDeliveryTitleTypes[STORE]!}
      selected={isPickUp(selected)}
      // The sheet asks for the stores itself, and again.
      disabled={storesDriveThru.length === 0 && !storesDriveThruFailed}
      address={currentStore}
      ecomType={ecomType}
      onPress={onPress}
      onPressStore={onPress}
      testID="delivery:driveThru"
    />
  );
}
