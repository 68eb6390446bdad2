import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

declare global {
  // The library's hooks then take any route of the tables.
  namespace ReactNavigation {
    interface RootParamList extends ParamListBase {}
  }
}

/** The app's one navigation container; empty until the root container has mounted it. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
