import { useCallback } from 'react';

import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { useAppDispatch } from '@/core/state';

import { navigateToEcom } from './actions';

/** An action that enters a store variant first, so that what follows happens there. */
export function useEcomNavigation(callback: () => void, ecomType: ZOVEcomTypeEnum) {
  const dispatch = useAppDispatch();
  return useCallback(() => {
    dispatch(navigateToEcom(ecomType));
    callback();
  }, [dispatch, callback, ecomType]);
}
