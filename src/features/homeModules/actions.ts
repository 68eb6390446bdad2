import type { HomeModules } from './HomeModulesService';

export const ACTION_FETCH_HOME_MODULES = 'HOME_MODULES.FETCH_HOME_MODULES';
export const ACTION_FETCH_HOME_MODULES_SUCCESS = 'HOME_MODULES.FETCH_HOME_MODULES_SUCCEEDED';
export const ACTION_FETCH_HOME_MODULES_FAILED = 'HOME_MODULES.FETCH_HOME_MODULES_FAILED';

export const fetchHomeModules = () => ({ type: ACTION_FETCH_HOME_MODULES }) as const;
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
