/*
 * Runs `withEcom` in a real saga against a minimal state that holds just the running variant.
 */
import { runSaga } from 'redux-saga';
import { call } from 'typed-redux-saga';

import { withEcom } from './withEcom';

test("each store variant runs its own step, or the grocery store's", async () => {
  // `call` only describes the work, so the steps that aren't chosen never run their function.
  const step = (name: string) => call(() => Promise.resolve(name));
  const run = (currentRunning?: string) =>
    runSaga({ getState: () => ({ ecomCore: { currentRunning } }) }, function* () {
      // The same-hour step is left out on purpose to test the fallback: `samehour` has to give
      // `store`.
      return yield* withEcom(step('store'), step('adega'), undefined, step('cozivo'));
    }).toPromise();
  const variants = ['ecom', 'adega', 'samehour', 'cozivo', 'shopgo', undefined];
  await expect(Promise.all(variants.map(run))).resolves.toEqual(['store', 'adega', 'store', 'cozivo', null, 'store']);
});
