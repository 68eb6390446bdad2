// The loyalty area's screens.
export {
  DeleteUserDataScreen,
  DeleteUserDataValidationScreen,
  SignUpScreenConnected,
  ValidateCellphoneScreenConnected,
} from '@/features/account/screens';
export { HomeFidelityScreenConnected } from '@/features/homeModules/screens';
