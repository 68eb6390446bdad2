/*
 * Handles the back button by comparing the position of the store's home in the navigator's routes
 * with the top of the stack. The running variant selects the home's route name and the matching
 * reset function. Depending on how many screens lie above the home, the handler resets, leaves the
 * decision to the caller, or pops.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ADEGA_STACK, resetToHomeAdega } from '@/core/navigation/adegaStack';
import { COZIVO_ORDERS_STACK, resetToHomeCozivo } from '@/core/navigation/cozivoOrdersStack';
import { ECOM_STACK, resetToStoreHome } from '@/core/navigation/ecomStack';
import { pop } from '@/core/navigation/navigate';
import { resetToHomeSameHour, SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { useAppSelector } from '@/core/state';

import { selectCurrentRunning } from './selectors';

const homeRoutes = {
  [ZOVEcomTypeEnum.ADEGA]: { home: ADEGA_STACK.SCREEN.HOME, resetToHome: () => resetToHomeAdega() },
  [ZOVEcomTypeEnum.SAME_HOUR]: { home: SAME_HOUR_STACK.SCREEN.HOME, resetToHome: () => resetToHomeSameHour() },
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: {
    home: COZIVO_ORDERS_STACK.SCREEN.HOME,
    resetToHome: () => resetToHomeCozivo(),
  },
  [ZOVEcomTypeEnum.STORE]: { home: ECOM_STACK.SCREEN.HOME, resetToHome: resetToStoreHome },
};
/**
 * Also narrows the type, so that `homeRoutes` can be indexed. Variants without an entry, such as
 * shop and go, use the grocery store's home.
 */
const hasOwnHome = (running: string | null): running is keyof typeof homeRoutes => !!running && running in homeRoutes;

/**
 * Returns a handler for the back button on a store's screens. It returns to the store's home, and calls `onBackAtHome`
 * if that is already open. Returns true, since the press is always handled.
 */
export function useBackToShopNavigation(onBackAtHome: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const running = useAppSelector(selectCurrentRunning);

  return useCallback(() => {
    const { home, resetToHome } = homeRoutes[hasOwnHome(running) ? running : ZOVEcomTypeEnum.STORE];
    const { routes } = navigation.getState();
    // Counts the screens above the home: with the home at index 0 of 3 routes, 3 - 1 - 0 = 2 are
    // popped. If the home is missing, `findIndex` gives -1 and the result equals `routes.length`.
    const above = routes.length - 1 - routes.findIndex(({ name }) => name === home);
    // Must come before the check for 0, since an empty route list also gives 0.
    if (above === routes.length) resetToHome();
    else if (above === 0) onBackAtHome();
    else pop(above);
    return true;
  }, [navigation, onBackAtHome, running]);
}
