/*
 * Defines the actions through which the position, its state and the permission reach the store.
 * The requests are answered by loadUserLocationSaga with a success or failure action, and
 * LocationReducer stores the outcome. The permission actions request nothing; they only record an
 * answer found elsewhere.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { Position } from '@/platform/location/currentPosition';

export const ACTION_GET_CURRENT_LOCATION = 'LOCATION.GET_CURRENT_LOCATION';
export const ACTION_GET_CURRENT_LOCATION_SUCCESS = 'LOCATION.GET_CURRENT_LOCATION_SUCCESS';
export const ACTION_GET_CURRENT_LOCATION_FAILED = 'LOCATION.GET_CURRENT_LOCATION_FAILED';
/**
 * Differs from ACTION_GET_CURRENT_LOCATION in the saga: it passes a maximum age of 0 instead of
 * ten minutes.
 */
export const ACTION_FORCE_POSITION_UPDATE = 'LOCATION.FORCE_POSITION_UPDATE';
export const ACTION_GET_CURRENT_LOCATION_UF = 'LOCATION.GET_CURRENT_LOCATION_UF';
/**
 * Some values contain the ACTION_ prefix and others don't, so compare with the constants, not with
 * strings written by hand.
 */
export const ACTION_GET_UF_SUCCESS = 'LOCATION.ACTION_GET_UF_SUCCESS';
export const ACTION_GET_UF_FAILED = 'LOCATION.ACTION_GET_UF_FAILED';
export const ACTION_CLEAR_CURRENT_UF = 'LOCATION.ACTION_CLEAR_CURRENT_UF';
export const ACTION_LOCATION_AUTHORIZED = 'LOCATION.ACTION_LOCATION_AUTHORIZED';
export const ACTION_LOCATION_UNAUTHORIZED = 'LOCATION.LOCATION_UNAUTHORIZED';
export const ACTION_SET_AUTHORIZED_LOCATION = 'LOCATION.ACTION_SET_AUTHORIZED_LOCATION';
export const ACTION_CLEAR_LOCATION_INFO = 'LOCATION.CLEAR_LOCATION_INFO';

/** Position from the device, optionally with its state. */
export interface KnownPosition {
  /**
   * Both parts may be missing. The reducer then stores 0 for a coordinate and keeps the state it
   * has.
   */
  readonly coords?: Partial<Position['coords']>;
  readonly state?: { readonly state_short?: string };
}

/**
 * `as const` keeps `type` a literal. Widened to string, it would no longer let the reducer's
 * switch narrow the payload.
 */
export const getCurrentLocation = () => ({ type: ACTION_GET_CURRENT_LOCATION }) as const;
export const getCurrentLocationSuccess = (position: KnownPosition) =>
  ({ type: ACTION_GET_CURRENT_LOCATION_SUCCESS, payload: position }) as const;
export const getCurrentLocationFailed = () => ({ type: ACTION_GET_CURRENT_LOCATION_FAILED }) as const;
export const forcePositionUpdate = (options: object = {}) =>
  ({ type: ACTION_FORCE_POSITION_UPDATE, payload: options }) as const;

export const getLocationUf = (forceUpdate?: boolean, fromHome?: boolean) =>
  ({ type: ACTION_GET_CURRENT_LOCATION_UF, payload: { forceUpdate, fromHome } }) as const;
export const getCurrentStateSuccess = (uf: string) => ({ type: ACTION_GET_UF_SUCCESS, payload: uf }) as const;
/**
 * Leaves the store as it is; in particular it doesn't set `error`, unlike a failed position
 * request.
 */
export const getCurrentStateFailed = () => ({ type: ACTION_GET_UF_FAILED }) as const;
export const clearCurrentState = () => ({ type: ACTION_CLEAR_CURRENT_UF }) as const;

export const locationAuthorized = () => ({ type: ACTION_LOCATION_AUTHORIZED }) as const;
export const locationUnauthorized = () => ({ type: ACTION_LOCATION_UNAUTHORIZED }) as const;
export const setAuthorizedLocation = (authorized: boolean) =>
  ({ type: ACTION_SET_AUTHORIZED_LOCATION, payload: { authorized } }) as const;
/**
 * Resets the whole slice, including the permission flag.
 */
export const clearLocationInfo = () => ({ type: ACTION_CLEAR_LOCATION_INFO }) as const;

export type LocationAction = ActionsOf<typeof import('./actions')>;
