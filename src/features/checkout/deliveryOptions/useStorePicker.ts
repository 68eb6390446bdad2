import { useState } from 'react';

import { useAppSelector } from '@/core/state';
import { selectCurrentStore } from '@/features/stores/storeFinder/selectors';

/** State of the sheet with the stores, which closes as soon as one is selected. */
export function useStorePicker() {
  const currentStore = useAppSelector(selectCurrentStore);
  /** The customer's store when the sheet was opened; undefined while it is closed. */
  const [before, setBefore] = useState<{ readonly store: typeof currentStore }>();
  return {
    isOpen: !!before && before.store === currentStore,
    open: () => setBefore({ store: currentStore }),
    close: () => setBefore(undefined),
  };
}
