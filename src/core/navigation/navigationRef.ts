import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

declare global {
  // Lets the library's hooks accept any route name.
  namespace ReactNavigation {
    interface RootParamList extends ParamListBase {}
  }
}

/** The app's navigation container; not ready until `RootContainer` has mounted. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
