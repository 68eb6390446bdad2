/*
 * Shows the address form in the department's colour and gives it the names already in use, so that
 * they are known before anything is sent.
 */
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import type { AddressFormParams } from '@/core/navigation/shopParams';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { useAppSelector } from '@/core/state';
import { useBackPress } from '@/platform/backButton/useBackPress';

import { AddressFormScreen } from '../components/AddressFormScreen';
import { leaveAddressForm } from '../myAddressesRoutes';
import { selectAddresses } from '../selectors';
import { addressFormFrame } from './addressFormFrame';

function DepartmentAddressForm({ route }: ScreenProps<AddressFormParams>) {
  const { primaryColor } = useDepartmentPalette();
  const { address } = route.params ?? {};
  // The edited address is left out, or its own name would count as taken: when editing id 2 of ids
  // 1 and 2, only the name of 1 is passed. For a new address all names are.
  const others = useAppSelector(selectAddresses);
  useBackPress(leaveAddressForm);
  return (
    <AddressFormScreen
      {...route.params}
      color={primaryColor}
      takenNames={others.filter(({ id }) => id !== address?.id).map(({ name }) => name)}
      onExit={leaveAddressForm}
    />
  );
}

export const DepartmentAddressFormScreenConnected = withBaseScreen(DepartmentAddressForm, addressFormFrame);
