import { useCallback } from 'react';

import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { useAppDispatch } from '@/core/state';

import { navigateToEcom } from './actions';

/** Returns a callback that enters the store variant before it calls the given one. */
export function useEcomNavigation(callback: () => void, ecomType: ZOVEcomTypeEnum) {
  const dispatch = useAppDispatch();
  return useCallback(() => {
    dispatch(navigateToEcom(ecomType));
    callback();
  }, [dispatch, callback, ecomType]);
}
