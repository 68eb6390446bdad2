/*
 * Keeps the price regions of the last success action; each one replaces the whole state, so
 * nothing is merged with earlier regions.
 */
import { type ShowCase, type ShowCaseAction, UPDATE_SHOWCASE_SUCCESS } from './actions';

declare module '@/core/state' {
  interface RootState {
    showCase: ShowCase;
  }
}

const initial: ShowCase = { showcase: [], unreachableAddress: false };

export const ShowCaseReducer = (state = initial, action: ShowCaseAction): ShowCase =>
  action.type === UPDATE_SHOWCASE_SUCCESS ? action.payload : state;
