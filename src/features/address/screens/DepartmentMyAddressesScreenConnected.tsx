/*
 * Shows the shared address list in the department's look. The colour comes from the department's
 * palette and the form opens through the department's own navigation, so the customer stays in
 * that shop. The wrapper supplies the title bar and `sendToAnalytics`, which runs after the first
 * render and again if its identity changes.
 */
import { useEffect } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { useDepartmentActions } from '@/features/department/useDepartmentActions';
import { useDepartmentPalette } from '@/features/department/useDepartmentPalette';

import { MyAddressesScreen } from '../components/MyAddressesScreen';

function DepartmentMyAddresses({ sendToAnalytics }: ScreenProps) {
  const { primaryColor } = useDepartmentPalette();
  const { pushToAddressFormDepartment } = useDepartmentActions();
  useEffect(() => sendToAnalytics(), [sendToAnalytics]);
  return <MyAddressesScreen color={primaryColor} onOpenForm={pushToAddressFormDepartment} />;
}

export const DepartmentMyAddressesScreenConnected = withBaseScreen(DepartmentMyAddresses, {
  topBar: { title: { text: 'myaddressesscreen:header:title' }, hideOnScroll: false },
});
