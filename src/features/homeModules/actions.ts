/*
 * Defines the actions around loading the home modules and opening a modal. A fetch ends in the
 * success or the failure action, and `HomeModulesReducer` reacts to the success alone.
 */
import type { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';

import type { HomeModules } from './HomeModulesService';

export const ACTION_FETCH_HOME_MODULES = 'HOME_MODULES.FETCH_HOME_MODULES';
export const ACTION_FETCH_HOME_MODULES_SUCCESS = 'HOME_MODULES.FETCH_HOME_MODULES_SUCCEEDED';
export const ACTION_FETCH_HOME_MODULES_FAILED = 'HOME_MODULES.FETCH_HOME_MODULES_FAILED';
export const ACTION_SET_MODAL_TO_OPEN = 'HOME_MODULES.SET_MODAL_TO_OPEN';

export const fetchHomeModules = () => ({ type: ACTION_FETCH_HOME_MODULES }) as const;
/**
 * Flattens the response into the field names of `HomeModulesState`, because the reducer spreads
 * the payload into its state. A field renamed in one place must be renamed in the other.
 */
export const fetchHomeModulesSuccess = ({ home, menu }: HomeModules) =>
  ({
    type: ACTION_FETCH_HOME_MODULES_SUCCESS,
    payload: {
      homeSections: home.sections,
      menuFastIcons: menu.fast,
      menuIcons: menu.list,
      menuSocialIcons: menu.social,
    },
  }) as const;
export const fetchHomeModulesFailed = () => ({ type: ACTION_FETCH_HOME_MODULES_FAILED }) as const;

/** Queues a modal of the loyalty home. */
export const setModalIdToOpen = (modalId: ZOVModalIdEnum) =>
  ({ type: ACTION_SET_MODAL_TO_OPEN, payload: { modalId } }) as const;
