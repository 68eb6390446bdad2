import { loadItemsBag } from '../store/bag';
import { loadBalance } from '../store/balance';
import { type OrbyState, orbyStore } from '../store/orbyStore';

interface Loaded {
  readonly loading: boolean;
  readonly error: boolean;
}

/** Waits until the store's worker has loaded a part of it, and gives that part; nothing when it failed. */
const reload = <Part extends Loaded>(
  load: ReturnType<typeof loadItemsBag | typeof loadBalance>,
  select: (state: OrbyState) => Part,
) =>
  new Promise<Part | undefined>((resolve) => {
    orbyStore.dispatch(load);
    const checkState = () => {
      const part = select(orbyStore.getState());
      if (part.loading) return;
      stop();
      resolve(part.error ? undefined : part);
    };
    const stop = orbyStore.subscribe(checkState);
    checkState();
  });

export const reloadBag = () => reload(loadItemsBag(), ({ bag }) => bag);
export const reloadBalance = (memberNumber: string) => reload(loadBalance(memberNumber), ({ balance }) => balance);
