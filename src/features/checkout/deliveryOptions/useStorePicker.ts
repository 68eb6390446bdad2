import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';

import { type RootState, useAppSelector } from '@/core/state';
import { selectCurrentStore } from '@/features/stores/storeFinder/selectors';

/** State of the sheet with the stores, which closes as soon as one is selected. */
export function useStorePicker() {
  const { getState } = useStore<RootState>();
  const currentStore = useAppSelector(selectCurrentStore);
  /** The customer's store when the sheet was opened; undefined while it is closed. */
  const [before, setBefore] = useState<{ readonly store: typeof currentStore }>();
  return {
    isOpen: !!before && before.store === currentStore,
    open: useCallback(() => setBefore({ store: selectCurrentStore(getState()) }), [getState]),
    close: useCallback(() => setBefore(undefined), []),
  };
}
