import type { SagaGenerator } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';

type Step<T> = SagaGenerator<T> | null | undefined;

/**
 * Runs the step of the store variant that is open, and the grocery store's where the variant has none:
 * `yield* withEcom(call(fetchStoreCart), call(fetchAdegaCart))`. In shop and go nothing runs.
 */
export function* withEcom<T>(
  store: Step<T>,
  adega?: Step<T>,
  sameHour?: Step<T>,
  cozivo?: Step<T>,
): SagaGenerator<T | null> {
  const running = yield* select(selectCurrentRunning);
  if (running === ZOVEcomTypeEnum.SHOPGO) return null;
  const steps: Readonly<Record<string, Step<T>>> = {
    [ZOVEcomTypeEnum.ADEGA]: adega,
    [ZOVEcomTypeEnum.SAME_HOUR]: sameHour,
    [ZOVEcomTypeEnum.COZIVO_ORDERS]: cozivo,
  };
  const step = (running && steps[running]) || store;
  return step ? yield* step : null;
}
