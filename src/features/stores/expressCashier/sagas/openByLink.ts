import { call } from 'typed-redux-saga';

import settings from '#settings';
import { pushToExpressCashierFromDeeplink, replaceToHome } from '@/core/navigation/fidelityStack';
import { select } from '@/core/state';
import { getAvailableFeatures } from '@/features/stores/nearestStore/getAvailableFeatures';

function* isAvailable() {
  if (!settings.SHOULD_CHECK_AVAILABLE_FEATURES_FOR_EXPRESS_CASHIER) return true;
  const file = yield* select(({ appSettings }) => appSettings.settings);
  if (file?.express_cashier_enabled === false) return false;
  const { payload } = yield* getAvailableFeatures();
  return payload.expressCashier;
}

/** Opens the express cashier from a deep link if the nearest store has one, otherwise the home. */
export function* openByLink() {
  let mayOpen = false;
  try {
    mayOpen = yield* isAvailable();
  } catch {
    // The nearest store's features are unknown, so the home opens.
  }
  yield* call(mayOpen ? pushToExpressCashierFromDeeplink : () => replaceToHome());
}
