/*
 * Action types and creators for loading the home's modules and for steering its alert queue. A
 * load starts with fetchHomeModules, and the saga answers it with the success or the failed
 * action. The alerts of the home dispatch setModalIdToClose with their own id once the customer
 * has answered them. HomeModulesAction joins the actions made here with setModalIdToOpen from the
 * core.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { setModalIdToOpen } from '@/core/app/homeAlertActions';
import type { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';

import type { HomeSection, MenuEntry } from './HomeModulesService';

export const ACTION_FETCH_HOME_MODULES = 'HOME_MODULES.FETCH_HOME_MODULES';
export const ACTION_FETCH_HOME_MODULES_SUCCESS = 'HOME_MODULES.FETCH_HOME_MODULES_SUCCEEDED';
export const ACTION_FETCH_HOME_MODULES_FAILED = 'HOME_MODULES.FETCH_HOME_MODULES_FAILED';
export const ACTION_SET_MODAL_TO_CLOSE = 'HOME_MODULES.SET_MODAL_TO_CLOSE';
export const ACTION_CLOSE_AND_FORCE_NEXT_MODAL = 'HOME_MODULES.CLOSE_AND_FORCE_NEXT_MODAL';
export const ACTION_PAUSE_ALERTS = 'HOME_MODULES.PAUSE_ALERTS';
export const ACTION_VALIDATE_HAS_NEXT_MODAL = 'HOME_MODULES.VALIDATE_HAS_NEXT_MODAL';

/**
 * undefined means that the response held no array there, whereas an empty array is a real answer
 * with nothing in it. Keep the two apart.
 */
interface FetchedModules {
  readonly homeSections: readonly HomeSection[] | undefined;
  readonly menuFastIcons: readonly MenuEntry[] | undefined;
  readonly menuIcons: readonly MenuEntry[] | undefined;
  readonly menuSocialIcons: readonly MenuEntry[] | undefined;
}

export const fetchHomeModules = () => ({ type: ACTION_FETCH_HOME_MODULES }) as const;
export const fetchHomeModulesSuccess = (data: FetchedModules) =>
  ({ type: ACTION_FETCH_HOME_MODULES_SUCCESS, payload: data }) as const;
/**
 * The saga calls this without an error, so the payload is undefined then.
 */
export const fetchHomeModulesFailed = (error?: unknown) =>
  ({ type: ACTION_FETCH_HOME_MODULES_FAILED, payload: error }) as const;

export const setModalIdToClose = (modalId: ZOVModalIdEnum, shouldOpenNextModal = true) =>
  ({ type: ACTION_SET_MODAL_TO_CLOSE, payload: { modalId, shouldOpenNextModal } }) as const;
/** Closes one alert and shows the other at once, ahead of the queue. */
export const closeAndForceNextModal = (modalId: ZOVModalIdEnum, nextModalId: ZOVModalIdEnum) =>
  ({ type: ACTION_CLOSE_AND_FORCE_NEXT_MODAL, payload: { modalId, nextModalId } }) as const;
/** Keeps the alerts back until it is clear whether the tour opens. */
export const pauseAlerts = (arePaused: boolean) => ({ type: ACTION_PAUSE_ALERTS, payload: { arePaused } }) as const;

/** Shows the next queued alert, if any. */
export const validateHasNextModal = () => ({ type: ACTION_VALIDATE_HAS_NEXT_MODAL }) as const;

/**
 * The import type refers to this module itself, so the union is derived from the creators exported
 * above. Their `as const` keeps each type a literal; as a plain string it couldn't tell the
 * actions apart.
 */
export type HomeModulesAction = ActionsOf<typeof import('./actions')> | ReturnType<typeof setModalIdToOpen>;
