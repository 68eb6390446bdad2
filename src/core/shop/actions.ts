import type { ActionsOf } from '@/core/ActionsOf';
import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';

export const NAVIGATE_TO_ECOM = 'ECOM_CORE.NAVIGATE_TO_ECOM';
export const SET_CURRENT_ECOM = 'ECOM_CORE.SET_CURRENT_ECOM';

interface Options {
  /** Route that the grocery store opens after the delivery choice. */
  readonly homeScreen?: string | null;
}

/** Sets the store variant that the customer is entering. */
export const navigateToEcom = (ecom: ZOVEcomTypeEnum, { homeScreen = null }: Options = {}) =>
  ({ type: NAVIGATE_TO_ECOM, payload: { ecom, homeScreen } }) as const;
/** Sets the store variant that the customer is in. */
export const setCurrentEcom = (ecom: ZOVEcomTypeEnum) => ({ type: SET_CURRENT_ECOM, payload: { ecom } }) as const;

export type EcomCoreAction = ActionsOf<typeof import('./actions')>;
