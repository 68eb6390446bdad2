/*
 * Holds the campaign found for the basket, whether its modal is shown, and the options chosen for
 * the order. A successful check opens the modal, and storing a choice closes it in the same step.
 */
import { Stamps } from '@/core/models/Stamps';

import {
  ACTION_CHECK_STAMPS_FAILED,
  ACTION_CHECK_STAMPS_SUCCESS,
  ACTION_STAMPS_MODAL_INVISIBLE,
  type CheckoutCampaign,
  CLEAR_STAMPS_DATA,
  SET_CHECKOUT_CAMPAIGNS,
  type StampsAction,
} from './actions';

export interface StampsState {
  /** The last campaign found. */
  readonly stampsData: Stamps;
  readonly stampsModalIsVisible: boolean;
  /** The customer's choice for this order. */
  readonly checkoutCampaigns: readonly CheckoutCampaign[];
}

declare module '@/core/state' {
  interface RootState {
    stamps: StampsState;
  }
}

const initial: StampsState = { stampsData: new Stamps(), stampsModalIsVisible: false, checkoutCampaigns: [] };

export function StampsReducer(state = initial, action: StampsAction): StampsState {
  switch (action.type) {
    case ACTION_CHECK_STAMPS_SUCCESS:
      return { ...state, stampsData: action.payload, stampsModalIsVisible: true };
    case ACTION_STAMPS_MODAL_INVISIBLE:
      return { ...state, stampsModalIsVisible: false };
    case SET_CHECKOUT_CAMPAIGNS:
      return { ...state, checkoutCampaigns: action.payload, stampsModalIsVisible: false };
    // Both drop the customer's choice along with the campaign, so a check that finds nothing also
    // empties `checkoutCampaigns` filled by an earlier one.
    case ACTION_CHECK_STAMPS_FAILED:
    case CLEAR_STAMPS_DATA:
      return initial;
    default:
      return state;
  }
}
