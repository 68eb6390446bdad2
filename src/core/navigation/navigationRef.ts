import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

declare global {
  // Lets the library's hooks accept any route name.
  namespace ReactNavigation {
    interface RootParamList extends ParamListBase {}
  }
}

/** The app's one navigation container; empty until the root container has mounted it. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
