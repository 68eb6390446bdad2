/*
 * Shows the shared address list in the grocery store's colour, with the form opened on the store's
 * own stack. The drive-thru choice arrives as a route parameter; when the screen is opened without
 * parameters it stays undefined and the list decides.
 */
import { useEffect } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { pushToAddEditAddress } from '@/core/navigation/ecomStack';
import type { MyAddressesParams } from '@/core/navigation/shopParams';

import { MyAddressesScreen } from '../components/MyAddressesScreen';

/** The grocery store's. */
function StoreMyAddresses({ route, sendToAnalytics }: ScreenProps<MyAddressesParams>) {
  useEffect(() => sendToAnalytics(), [sendToAnalytics]);
  return (
    <MyAddressesScreen
      color="$ecommercePrimaryColor"
      onOpenForm={pushToAddEditAddress}
      isDriveThruSelected={route.params?.isDriveThru}
    />
  );
}

export const MyAddressesScreenConnected = withBaseScreen(StoreMyAddresses, {
  topBar: { title: { text: 'myaddressesscreen:header:title' }, hideOnScroll: false },
});
