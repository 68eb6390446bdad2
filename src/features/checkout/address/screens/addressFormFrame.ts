import type { ScreenFrame } from '@/components/screen/withBaseScreen';
import type { AddressFormParams } from '@/core/navigation/shopParams';

import { leaveAddressForm } from '../myAddressesRoutes';

/** How the form's screen looks in every store. */
export const addressFormFrame = ({ isEditMode }: Readonly<Partial<AddressFormParams>>): ScreenFrame => ({
  reportsOpening: true,
  topBar: {
    title: { text: isEditMode ? 'addressaddeditscreen:header:title:edit' : 'addressaddeditscreen:header:title:add' },
    hideOnScroll: false,
    onBackButtonPress: leaveAddressForm,
  },
  layout: { backgroundColor: 'white' },
});
