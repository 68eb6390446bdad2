/*
 * Fetches the home's modules, with the customer's position if there is one. Each fetch action
 * first triggers a location request and waits for its outcome, then calls the service and puts the
 * lists into the success action. An error on the way is left to guarded, which is given the failed
 * action for it.
 */
import { call, put, race, take, takeLatest } from 'typed-redux-saga';

import {
  ACTION_GET_CURRENT_LOCATION_FAILED,
  ACTION_GET_CURRENT_LOCATION_SUCCESS,
  getCurrentLocation,
  type getCurrentLocationSuccess,
} from '@/core/location/actions';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';

import { ACTION_FETCH_HOME_MODULES, fetchHomeModulesFailed, fetchHomeModulesSuccess } from './actions';
import { HomeModulesService } from './HomeModulesService';

const service = new HomeModulesService();

/** Without a list, that of the settings file is used. */
const readList = <T>(list: readonly T[] | undefined) => (Array.isArray(list) ? (list as readonly T[]) : undefined);

function* loadHomeModules() {
  yield* put(getCurrentLocation());
  // A failed location ends the wait as well. found is then undefined, and spreading it below adds
  // no coordinates, so the modules are still requested.
  const { found } = yield* race({
    found: take<ReturnType<typeof getCurrentLocationSuccess>>(ACTION_GET_CURRENT_LOCATION_SUCCESS),
    failed: take(ACTION_GET_CURRENT_LOCATION_FAILED),
  });
  const timeout = yield* select(({ appSettings }) => appSettings.settings?.homeDefault?.timeOutMs);
  // The pair with service keeps `this` bound inside the method.
  const { home, menu } = yield* call([service, service.fetchHomeModules], {
    ...found?.payload.coords,
    timeout,
  });
  yield* put(
    fetchHomeModulesSuccess({
      homeSections: readList(home.sections),
      menuFastIcons: readList(menu.fast),
      menuIcons: readList(menu.list),
      menuSocialIcons: readList(menu.social),
    }),
  );
}

/**
 * takeLatest cancels a load still running when a new fetch arrives, so an older response can't
 * overwrite a newer one.
 */
export function* homeModulesSaga() {
  yield* takeLatest(
    ACTION_FETCH_HOME_MODULES,
    guarded(loadHomeModules, () => fetchHomeModulesFailed()),
  );
}
