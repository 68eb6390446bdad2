// The loyalty area's own index.
export {
  DeleteUserDataScreen,
  DeleteUserDataValidationScreen,
  HomeFidelityScreenConnected,
  SignUpScreenConnected,
  ValidateCellphoneScreenConnected,
} from './screens';
