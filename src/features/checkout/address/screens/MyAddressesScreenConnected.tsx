/*
 * Shows the customer's addresses in the store, with its fixed colour and its own route to the
 * form. The route's `isDriveThru` is passed on, and is undefined if the screen was opened without
 * parameters.
 */
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { pushToAddEditAddress } from '@/core/navigation/ecomStack';
import type { MyAddressesParams } from '@/core/navigation/shopParams';

import { MyAddressesScreen } from '../components/MyAddressesScreen';

function StoreMyAddresses({ route }: ScreenProps<MyAddressesParams>) {
  return (
    <MyAddressesScreen
      color="$ecommercePrimaryColor"
      onOpenForm={pushToAddEditAddress}
      isDriveThruSelected={route.params?.isDriveThru}
    />
  );
}

export const MyAddressesScreenConnected = withBaseScreen(StoreMyAddresses, {
  reportsOpening: true,
  topBar: { title: { text: 'myaddressesscreen:header:title' }, hideOnScroll: false },
});
