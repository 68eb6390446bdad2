import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';

import { type EcomCoreAction, NAVIGATE_TO_ECOM, SET_CURRENT_ECOM } from './actions';

export interface EcomCoreState {
  /** The current store variant. */
  readonly currentRunning: ZOVEcomTypeEnum | null;
  /** Route that the grocery store opens after the delivery choice; null for its home. */
  readonly homeScreen: string | null;
}

declare module '@/core/state' {
  interface RootState {
    ecomCore: EcomCoreState;
  }
}

const initial: EcomCoreState = { currentRunning: null, homeScreen: null };

export function EcomCoreReducer(state = initial, action: EcomCoreAction): EcomCoreState {
  switch (action.type) {
    case NAVIGATE_TO_ECOM:
      return { currentRunning: action.payload.ecom, homeScreen: action.payload.homeScreen };
    case SET_CURRENT_ECOM:
      return { currentRunning: action.payload.ecom, homeScreen: null };
    default:
      return state;
  }
}
