// The part of the general index that every area may need.
export {
  AppUnderMaintenanceScreen,
  DataUsageScreenConnected,
  LoadingScreenConnected,
  TermsScreenConnected,
  ValidationSerasaScreenConnected,
  WebViewScreen,
} from './screens';
