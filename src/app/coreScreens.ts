// The part of the general index that every area may need.
export {
  AboutScreen,
  AppUnderMaintenanceScreen,
  DataUsageScreenConnected,
  LoadingScreenConnected,
  PreferencesScreenConnected,
  PrivacyPoliticsScreenConnected,
  ProgramRegulationScreenConnected,
  ScanAndGoRegulationScreenConnected,
  TermsScreenConnected,
  UserTermsScreenConnected,
  ValidationSerasaScreenConnected,
  VirtualMenuRegulationScreenConnected,
  WebViewScreen,
} from './screens';
