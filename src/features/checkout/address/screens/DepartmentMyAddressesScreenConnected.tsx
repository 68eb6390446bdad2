/*
 * Shows the customer's addresses in a department. Both the colour and the way to open the form
 * come from hooks for the current department, so nothing here is tied to one shop.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { useDepartmentActions } from '@/core/shop/useDepartmentActions';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';

import { MyAddressesScreen } from '../components/MyAddressesScreen';

function DepartmentMyAddresses() {
  const { primaryColor } = useDepartmentPalette();
  const { pushToAddressFormDepartment } = useDepartmentActions();
  return <MyAddressesScreen color={primaryColor} onOpenForm={pushToAddressFormDepartment} />;
}

export const DepartmentMyAddressesScreenConnected = withBaseScreen(DepartmentMyAddresses, {
  reportsOpening: true,
  topBar: { title: { text: 'myaddressesscreen:header:title' }, hideOnScroll: false },
});
