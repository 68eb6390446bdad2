/*
 * Answers the requests for the device's position and for the Brazilian state it lies in. `locate`
 * puts coordinates into the store and `resolveState` reads them from there, so a position must be
 * stored before its state can be resolved. Each kind of request has its own `takeLatest`: a new
 * one cancels a running one of the same kind, but not of the others.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { PermissionsService } from '@/core/device/PermissionsService';
import { emitter } from '@/core/emitter';
import { ZOVPermissionEnum } from '@/core/enums/ZOVPermissionEnum';
import { ZOVPermissionStatusEnum } from '@/core/enums/ZOVPermissionStatusEnum';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { currentPosition } from '@/platform/location/currentPosition';
import { PositionError } from '@/platform/location/PositionError';

import {
  ACTION_FORCE_POSITION_UPDATE,
  ACTION_GET_CURRENT_LOCATION,
  ACTION_GET_CURRENT_LOCATION_UF,
  clearCurrentState,
  clearLocationInfo,
  getCurrentLocationFailed,
  getCurrentLocationSuccess,
  getCurrentStateFailed,
  getCurrentStateSuccess,
} from './actions';
import { LocationService } from './LocationService';

const TIMEOUT_MS = 3000;
const TEN_MINUTES_MS = 600_000;

const service = new LocationService();

/**
 * `maximumAge` is the accepted age of a cached position in milliseconds; 0 asks for a new one.
 */
function* locate(maximumAge: number) {
  try {
    const options = { enableHighAccuracy: false, timeout: TIMEOUT_MS, maximumAge };
    yield* put(getCurrentLocationSuccess(yield* call(currentPosition, options)));
  } catch (error) {
    // Must come before the failure action, because clearing also sets `error` back to false. After
    // other errors the last position stays in the store.
    if (error instanceof PositionError && error.code === PositionError.UNAVAILABLE) yield* put(clearLocationInfo());
    yield* put(getCurrentLocationFailed());
    emitter.emit(PermissionsService.EVENTS.SHOW_NO_LOCATION, true);
  }
}

function* resolveState() {
  const { latitude, longitude, state } = yield* select((root) => root.location);
  if (latitude && longitude) {
    const answer = yield* call([service, service.getCurrentState], { latitude, longitude });
    yield* put(getCurrentStateSuccess(answer.state_short));
    return;
  }
  // Without coordinates the stored state can't be confirmed, so it is removed instead of going
  // stale.
  if (state) yield* put(clearCurrentState());
  yield* put(getCurrentStateFailed());
}

/** Returns the last known position; null without the permission. Doesn't request a new position. */
export function* getUserCoordinates() {
  const status = yield* call(PermissionsService.check, ZOVPermissionEnum.LOCATION);
  const { latitude, longitude } = yield* select((root) => root.location);
  // Latitude 0 is the store's mark for an unknown position, so it gives null even with the
  // permission.
  return status === ZOVPermissionStatusEnum.AUTHORIZED && latitude !== 0 ? { latitude, longitude } : null;
}

export function* loadUserLocationSaga() {
  yield* takeLatest(
    ACTION_GET_CURRENT_LOCATION,
    guarded(() => locate(TEN_MINUTES_MS)),
  );
  yield* takeLatest(
    ACTION_FORCE_POSITION_UPDATE,
    guarded(() => locate(0)),
  );
  yield* takeLatest(ACTION_GET_CURRENT_LOCATION_UF, guarded(resolveState, getCurrentStateFailed));
}
