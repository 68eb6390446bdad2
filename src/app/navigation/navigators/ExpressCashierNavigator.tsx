import { EXPRESS_CASHIER_STACK } from '@/core/navigation/expressCashierStack';

import { screenOf } from '../screenOf';
import { withBaseNavigator } from '../withBaseNavigator';

const { SCREEN } = EXPRESS_CASHIER_STACK;

export const ExpressCashierNavigator = withBaseNavigator(SCREEN.CASHIER_SELECT_STORE, [
  { name: SCREEN.CASHIER_SELECT_STORE, component: screenOf('ExpressCashierSelectStoreScreenConnected') },
  { name: SCREEN.CASHIER_TIME_WAITING, component: screenOf('ExpressCashierTimeWaitingScreenConnected') },
  { name: SCREEN.CASHIER_SERVICE_RATE, component: screenOf('ExpressCashierServiceRateScreenConnected') },
  { name: SCREEN.CASHIER_SELECT_TIME, component: screenOf('ExpressCashierSelectTimeScreenConnected') },
  { name: SCREEN.CASHIER_YOUR_TURN, component: screenOf('ExpressCashierYourTurnScreenConnected') },
  { name: SCREEN.CASHIER_STORES_LIST, component: screenOf('ExpressCashierStoresListScreenConnected') },
  { name: SCREEN.CASHIER_SERVICE_COMPLETED, component: screenOf('ExpressCashierServiceCompletedScreenConnected') },
]);
