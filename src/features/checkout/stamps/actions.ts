/*
 * Defines the messages between the checkout, the saga and the reducer of the stamps campaign.
 * `checkStamps` only starts the saga, which answers with success or failure; the reducer turns
 * those answers and the customer's choice into state.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { Stamps } from '@/core/models/Stamps';

export const ACTION_CHECK_STAMPS = 'STAMPS.CHECK_STAMPS';
export const ACTION_CHECK_STAMPS_SUCCESS = 'STAMPS.CHECK_STAMPS_SUCESS';
export const ACTION_CHECK_STAMPS_FAILED = 'STAMPS.CHECK_STAMPS_FAILED';
export const ACTION_STAMPS_MODAL_INVISIBLE = 'STAMPS.ACTION_STAMPS_MODAL_INVISIBLE';
export const CLEAR_STAMPS_DATA = 'STAMPS.CLEAR_STAMPS_DATA';
export const SET_CHECKOUT_CAMPAIGNS = 'STAMPS.SET_CHECKOUT_CAMPAIGNS';

/** The option that the customer selected in a campaign. */
export interface CheckoutCampaign {
  readonly id: Stamps['id'];
  readonly option: string;
}

/** Checks whether there is a campaign for the basket, and shows it. */
export const checkStamps = () => ({ type: ACTION_CHECK_STAMPS }) as const;
export const checkStampsSuccess = (stamps: Stamps) => ({ type: ACTION_CHECK_STAMPS_SUCCESS, payload: stamps }) as const;
export const checkStampsFailed = () => ({ type: ACTION_CHECK_STAMPS_FAILED }) as const;
export const stampsModalInvisible = () => ({ type: ACTION_STAMPS_MODAL_INVISIBLE }) as const;
export const clearStampsData = () => ({ type: CLEAR_STAMPS_DATA }) as const;
export const setCheckoutCampaigns = (campaigns: readonly CheckoutCampaign[]) =>
  ({ type: SET_CHECKOUT_CAMPAIGNS, payload: campaigns }) as const;

/**
 * The module imports its own type, so a new creator joins the union without being listed. The `as
 * const` of the creators keeps each `type` literal, which lets the reducer's switch tell the
 * payloads apart.
 */
export type StampsAction = ActionsOf<typeof import('./actions')>;
