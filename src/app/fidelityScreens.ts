// The loyalty area's own index: some screens of the general one, and those that only this one holds.
import { lazyScreen } from '@/components/screen/lazyScreen';

export { HomeFidelityScreenConnected, SignUpScreenConnected, ValidateCellphoneScreenConnected } from './screens';

export const DeleteUserDataScreen = lazyScreen(
  async () => (await import('@/features/account/customer/screens/DeleteUserDataScreen')).DeleteUserDataScreen,
);
export const DeleteUserDataValidationScreen = lazyScreen(
  async () =>
    (await import('@/features/account/customer/screens/DeleteUserDataValidationScreen')).DeleteUserDataValidationScreen,
);
