/*
 * Wraps the address form of the checkout for use within shop and go. The route params decide
 * between adding and editing, both for the form and for the header, and leaving the form goes back
 * one screen.
 */
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { goBack } from '@/core/navigation/navigate';
import type { AddressFormParams } from '@/core/navigation/shopParams';
import { useAppSelector } from '@/core/state';
import { AddressFormScreen } from '@/features/checkout/address/components/AddressFormScreen';

import { shopAndGoFrame } from '../frame';

/** Form for a new or an existing address, which is selected if the store delivers there. */
function ShopAndGoAddressForm({ route }: ScreenProps<AddressFormParams>) {
  // Opened without params, both values are undefined and the form starts as one for a new address.
  const { isEditMode, address } = route.params ?? {};
  // This list includes the address being edited. Its id is filtered out below, or the form would
  // count the address's own name as taken.
  const others = useAppSelector(({ userAddresses }) => userAddresses.userAddresses);
  return (
    <AddressFormScreen
      isAboveTabBar
      isEditMode={isEditMode}
      address={address}
      color="$ecommercePrimaryColor"
      takenNames={others.filter(({ id }) => id !== address?.id).map(({ name }) => name)}
      onExit={goBack}
    />
  );
}

/**
 * The options are a function because the title depends on the params; without isEditMode it is the
 * one for adding.
 */
export const ShopAndGoAddressFormScreenConnected = withBaseScreen(
  ShopAndGoAddressForm,
  ({ isEditMode }: Readonly<Partial<AddressFormParams>>) => ({
    ...shopAndGoFrame(isEditMode ? 'addressaddeditscreen:header:title:edit' : 'addressaddeditscreen:header:title:add'),
    reportsOpening: true,
  }),
);
