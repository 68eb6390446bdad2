/*
 * Builds the express cashier navigator, from choosing a store and time through waiting and being
 * called to rating the service. It uses the base wrapper without a department type, and
 * FidelityNavigator nests the result under EXPRESS_CASHIER.
 */
import { EXPRESS_CASHIER_STACK } from '@/core/navigation/expressCashierStack';
import {
  ExpressCashierSelectStoreScreenConnected,
  ExpressCashierSelectTimeScreenConnected,
  ExpressCashierServiceCompletedScreenConnected,
  ExpressCashierServiceRateScreenConnected,
  ExpressCashierStoresListScreenConnected,
  ExpressCashierTimeWaitingScreenConnected,
  ExpressCashierYourTurnScreenConnected,
} from '@/features/stores/expressCashier/screens';

import { withBaseNavigator } from '../withBaseNavigator';

const { SCREEN } = EXPRESS_CASHIER_STACK;

/**
 * No entry sets params or options, so whatever a screen needs must come from the navigation call
 * or from its own connected state. The string argument has to match one of the keys.
 */
export const ExpressCashierNavigator = withBaseNavigator(SCREEN, 'CASHIER_SELECT_STORE', {
  CASHIER_SELECT_STORE: { component: ExpressCashierSelectStoreScreenConnected },
  CASHIER_TIME_WAITING: { component: ExpressCashierTimeWaitingScreenConnected },
  CASHIER_SERVICE_RATE: { component: ExpressCashierServiceRateScreenConnected },
  CASHIER_SELECT_TIME: { component: ExpressCashierSelectTimeScreenConnected },
  CASHIER_YOUR_TURN: { component: ExpressCashierYourTurnScreenConnected },
  CASHIER_STORES_LIST: { component: ExpressCashierStoresListScreenConnected },
  CASHIER_SERVICE_COMPLETED: { component: ExpressCashierServiceCompletedScreenConnected },
});
