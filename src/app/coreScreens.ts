// The part of the general index that every area may need.
export { AppUnderMaintenanceScreen, LoadingScreenConnected, WebViewScreen } from './screens';
