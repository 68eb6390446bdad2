/*
 * Shows the store's address form, with an alert above it when an address was refused because its
 * name is taken. The saga that saves the address raises the flag in the shared state, and
 * confirming the alert clears it while the form stays open.
 */
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import type { AddressFormParams } from '@/core/navigation/shopParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useBackPress } from '@/platform/backButton/useBackPress';

import { AddressFormScreen } from '../components/AddressFormScreen';
import { leaveAddressForm } from '../myAddressesRoutes';
import { closeAlertNameAddressError } from '../saved/actions';
import { addressFormFrame } from './addressFormFrame';

function StoreAddressForm({ route }: ScreenProps<AddressFormParams>) {
  const dispatch = useAppDispatch();
  const isNameRefused = useAppSelector(({ addresses }) => addresses.alertNameAddressError);
  // The back button must leave the same way as the form itself; a plain step back could reach a
  // screen that opens the form again.
  useBackPress(leaveAddressForm);
  return (
    <>
      <AddressFormScreen {...route.params} color="$ecommercePrimaryColor" onExit={leaveAddressForm} />
      <ZOVAlert
        v4
        isVisible={isNameRefused}
        title="common:request-not-completed"
        text="my-address:invalid-address-duplicated-name"
        onConfirm={() => dispatch(closeAlertNameAddressError())}
        onConfirmText="common:got-it:uppercase"
      />
    </>
  );
}

export const AddressFormScreenConnected = withBaseScreen(StoreAddressForm, addressFormFrame);
