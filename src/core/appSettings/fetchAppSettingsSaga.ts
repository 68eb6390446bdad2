/*
 * Runs the settings and theme fetches when their actions arrive and puts the results into the
 * store; `guarded` receives the failure creator for each.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';
import { filterConfigDataByDate } from '@/utils/filterConfigDataByDate';

import {
  ACTION_FETCH_APP_SETTINGS,
  ACTION_FETCH_APP_THEME,
  fetchAppSettingsFailed,
  fetchAppSettingsSuccess,
  fetchAppThemeFailed,
  fetchAppThemeSuccess,
} from './actions';
import { AppSettingsService } from './AppSettingsService';

const service = new AppSettingsService();

function* fetchSettings() {
  // True marks the request as early: the service keeps it, and a call for the same file within
  // 5000 ms gets that request instead of a new one.
  yield* put(fetchAppSettingsSuccess(yield* call([service, service.fetchSettings], true)));
}

function* fetchTheme() {
  const { themes } = yield* call([service, service.fetchAppThemes], true);
  // Only the first theme left by the date filter counts, so the order in the file decides between
  // overlapping ones.
  yield* put(fetchAppThemeSuccess(filterConfigDataByDate(themes)[0]));
}

export function* fetchAppSettingsSaga() {
  yield* takeLatest(ACTION_FETCH_APP_SETTINGS, guarded(fetchSettings, fetchAppSettingsFailed));
  yield* takeLatest(ACTION_FETCH_APP_THEME, guarded(fetchTheme, fetchAppThemeFailed));
}
