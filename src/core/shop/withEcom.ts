import type { SagaGenerator } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { select } from '@/core/state';

import { selectCurrentRunning } from './selectors';

type Step<T> = SagaGenerator<T> | null | undefined;

/**
 * Runs the step of the open store variant, or the grocery store's if the variant has none: `yield*
 * withEcom(call(fetchStoreCart), call(fetchAdegaCart))`. Nothing runs in shop and go.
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
