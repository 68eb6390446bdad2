/*
 * Turns a load in the store into a promise of the loaded slice. A failed load resolves to
 * undefined instead of rejecting, so callers must handle that case.
 */
import { loadItemsBag } from '../store/bag';
import { loadBalance } from '../store/balance';
import { type OrbyState, orbyStore } from '../store/orbyStore';

interface Loaded {
  readonly loading: boolean;
  readonly error: boolean;
}

/** Dispatches `load` and waits for it. Resolves to the loaded slice, or to undefined if loading failed. */
const reload = <Part extends Loaded>(
  load: ReturnType<typeof loadItemsBag | typeof loadBalance>,
  select: (state: OrbyState) => Part,
) =>
  new Promise<Part | undefined>((resolve) => {
    // Has to come before the first check: an idle slice would otherwise resolve at once with its
    // old data.
    orbyStore.dispatch(load);
    const checkState = () => {
      const part = select(orbyStore.getState());
      if (part.loading) return;
      stop();
      resolve(part.error ? undefined : part);
    };
    // Assigned before `checkState` runs, as that calls `stop`. The direct call covers a load that
    // has already finished.
    const stop = orbyStore.subscribe(checkState);
    checkState();
  });

export const reloadBag = () => reload(loadItemsBag(), ({ bag }) => bag);
export const reloadBalance = (memberNumber: string) => reload(loadBalance(memberNumber), ({ balance }) => balance);
