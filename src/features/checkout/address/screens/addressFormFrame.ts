import type { ScreenFrame } from '@/components/screen/withBaseScreen';
import type { AddressFormParams } from '@/core/navigation/shopParams';

import { leaveAddressForm } from '../myAddressesRoutes';

/** Top bar and layout of the address form in every store. */
export const addressFormFrame = ({ isEditMode }: Readonly<Partial<AddressFormParams>>): ScreenFrame => ({
  reportsOpening: true,
  topBar: {
    title: { text: isEditMode ? 'addressaddeditscreen:header:title:edit' : 'addressaddeditscreen:header:title:add' },
    hideOnScroll: false,
    onBackButtonPress: leaveAddressForm,
  },
  layout: { backgroundColor: 'white' },
});
