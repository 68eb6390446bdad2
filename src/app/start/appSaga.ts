/*
 * Turns START_APP into a run that loads settings and theme side by side, puts them into the store,
 * and opens the maintenance screen, the login or the home. A newer START_APP cancels a run still
 * under way, so the steps must bear being repeated. The fetches of settings, theme, beta features
 * and home modules each have a time limit. A missing theme is replaced by a default, but missing
 * settings end the run with an error. Tracking and push start last, once firstScreen has resolved.
 */
import type { Action } from 'redux';
import { all, call, delay, put, race, spawn, take, takeLatest } from 'typed-redux-saga';

import { AdverioTracking } from '@/analytics/services/AdverioTracking';
import { AppsFlyerService } from '@/analytics/services/AppsFlyerService';
import { SmartlookService } from '@/analytics/services/SmartlookService';
import { AccessibilityInfoService } from '@/core/accessibility/AccessibilityInfoService';
import { START_APP, startAppFailed, startAppSuccess } from '@/core/app/actions';
import { AppSettingsService } from '@/core/appSettings/AppSettingsService';
import type { AppSettings } from '@/core/appSettings/types';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { HttpService } from '@/core/http/HttpService';
import { type AttributionRecord, continueDeepLinkTypeAuthorized, redirectDeepLink } from '@/core/links/actions';
import { getCurrentLocation } from '@/core/location/actions';
import { Theme } from '@/core/models/Theme';
import { FIDELITY_STACK, replaceToTutorial } from '@/core/navigation/fidelityStack';
import { replaceToLogin } from '@/core/navigation/loginStack';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { replaceToAppUnderMaintenance, replaceToHome } from '@/core/navigation/rootNavigation';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';
import { ACTION_REMOVE_LOGGED_USER, validateUserSerasa } from '@/features/account/customer/actions';
import {
  ACTION_FETCH_BETA_FEATURES_FAILED,
  ACTION_FETCH_BETA_FEATURES_SUCCESS,
  fetchBetaFeatures,
} from '@/features/account/customer/betaFeatures';
import {
  ACTION_FETCH_HOME_MODULES_FAILED,
  ACTION_FETCH_HOME_MODULES_SUCCESS,
  fetchHomeModules,
  pauseAlerts,
} from '@/features/home/homeModules/actions';
import { HomeTutorialScreen } from '@/features/home/homeModules/screens';
import { preloadSpotlightBanners } from '@/features/promotions/banners/bannersCoreSaga';
import { updateAppReviewSections } from '@/features/support/inappReview/actions';
import { UrbanAirshipService } from '@/features/support/notification/UrbanAirshipService';
import { filterConfigDataByDate } from '@/utils/filterConfigDataByDate';

import { firstScreen } from './firstScreen';

const { APPSFLYER_DEFERRED_DEEPLINK, TUTORIAL } = ZOVStorageEnum;
const PAUSES_MS = [500, 1500];
/** Time limit for loading the settings when persisted ones exist; after it the app starts with those. */
const LIMIT_MS = 8000;
const FIRST_START_LIMIT_MS = 60_000;
const ANSWER_LIMIT_MS = 5000;
const TUTORIAL_PAUSE_MS = 500;

const service = new AppSettingsService();

/** Retries until the time limit. Returns undefined if no attempt succeeded. */
function* withRetries<T>(fetch: () => Promise<T>, limitMs: number) {
  // Makes three attempts at most: one, a pause of 500 ms, another, a pause of 1500 ms, and the
  // last. That one stands outside the try, so its error reaches the catch below.
  function* tryAgain() {
    for (const pause of PAUSES_MS) {
      try {
        return yield* call(fetch);
      } catch {
        yield* delay(pause);
      }
    }
    return yield* call(fetch);
  }
  try {
    // The limit covers all attempts and pauses together. If the delay wins, tryAgain is cancelled
    // and answer is undefined; a request already sent isn't aborted here, but its result is
    // ignored.
    const { answer } = yield* race({ answer: call(tryAgain), late: delay(limitMs) });
    return answer;
  } catch {
    return undefined;
  }
}

function* findSettings() {
  const stored = yield* select((state) => state.appSettings.settings);
  const fetched = yield* withRetries(() => service.fetchSettings(), stored ? LIMIT_MS : FIRST_START_LIMIT_MS);
  const found: AppSettings | null | undefined = fetched ?? stored;
  // Reached on a first start without an answer, as there are no stored settings to fall back on.
  // That is why such a start may wait 60 seconds instead of 8.
  if (!found) throw new Error('no settings to start with');
  return found;
}

function* findTheme() {
  const file = yield* withRetries(() => service.fetchAppThemes(), ANSWER_LIMIT_MS);
  // The first theme that passes the date filter wins. A failed fetch, an empty file and a list
  // without a match all end in the default theme, so this step doesn't stop the start.
  return filterConfigDataByDate(file?.themes ?? [])[0] ?? new Theme();
}

/** Dispatches a request and waits for its success or failure action, or the timeout. */
function* requestAndWait(question: Action, ...answers: readonly string[]) {
  yield* put(question);
  // The caller isn't told which action came, or whether the 5 seconds ran out. openHome goes on in
  // each case.
  yield* race({ answer: take([...answers]), late: delay(ANSWER_LIMIT_MS) });
}

function* openHome() {
  yield* requestAndWait(fetchBetaFeatures(), ACTION_FETCH_BETA_FEATURES_SUCCESS, ACTION_FETCH_BETA_FEATURES_FAILED);
  // Spawned, so the home doesn't wait for the banners, and a failure or cancellation on either
  // side leaves the other alone.
  yield* spawn(preloadSpotlightBanners);
  yield* requestAndWait(fetchHomeModules(), ACTION_FETCH_HOME_MODULES_SUCCESS, ACTION_FETCH_HOME_MODULES_FAILED);
  // Alerts stay paused from before the home opens until the deferred link and the tutorial have
  // had their turn. Both run guarded, so that an error in one doesn't skip the resume at the end.
  yield* put(pauseAlerts(true));
  yield* call(replaceToHome);
  yield* put(continueDeepLinkTypeAuthorized());
  yield* call(guarded(openDeferredLink));
  yield* call(guarded(showTutorial));
  yield* put(pauseAlerts(false));
}

/** Shown once per device; postponed to the next start when a deep link opened another screen. */
function* showTutorial() {
  if (yield* call(() => StorageService.getString(TUTORIAL))) return;
  // Waits for both: at least 500 ms, and the attempt to load the tutorial's code. A failed preload
  // is swallowed and doesn't keep the tutorial from opening.
  yield* all([delay(TUTORIAL_PAUSE_MS), call(() => HomeTutorialScreen.preload().catch(() => {}))]);
  if (getCurrentRoute()?.name !== FIDELITY_STACK.SCREEN.HOME) return;
  // Stored only after the check of the route, so a start that ended on another screen leaves the
  // tutorial for next time.
  yield* call(() => StorageService.setString(TUTORIAL, 'tutorial'));
  yield* call(replaceToTutorial);
}

/** Opens the link of the campaign that led to the installation. Without one the home may ask for a review. */
function* openDeferredLink() {
  const link = yield* call(() => StorageService.getObject<AttributionRecord>(APPSFLYER_DEFERRED_DEEPLINK));
  if (!link) {
    yield* put(updateAppReviewSections());
    return;
  }
  // Removed before the redirect, so the next start doesn't open the same link again.
  yield* call(() => StorageService.remove(APPSFLYER_DEFERRED_DEEPLINK));
  yield* put(redirectDeepLink(link));
}

const trackers = [AppsFlyerService, SmartlookService, AdverioTracking];

/** A failure in one tracker doesn't stop the others. */
function* startTracking() {
  for (const tracker of trackers) {
    yield* call(
      guarded(function* startTracker() {
        yield* call(tracker.init);
      }),
    );
  }
}

function* handleStartApp() {
  // Only asks for the location; the start doesn't wait for it.
  yield* put(getCurrentLocation());
  const isAccessibilityActive = yield* call(AccessibilityInfoService.getIsScreenReaderEnabled);
  const { settings, theme } = yield* all({ settings: findSettings(), theme: findTheme() });
  // Has to come before the navigation below, so that the screens opened there find the settings
  // and the theme in the store.
  yield* put(startAppSuccess({ settings, theme, isAccessibilityActive }));
  // Ends the run before the session check, the tracking and the push setup. They follow in a later
  // run, once the settings no longer report maintenance.
  if (settings.isAppUnderMaintenance) {
    yield* call(replaceToAppUnderMaintenance);
    return;
  }
  const isSignedIn = yield* call(HttpService.init);
  yield* put(validateUserSerasa());
  if (!isSignedIn) yield* call(replaceToLogin);
  // An expired session may have opened the login area meanwhile.
  else yield* race({ home: call(openHome), signOut: take(ACTION_REMOVE_LOGGED_USER) });
  // Holds the trackers back until the first screen is there. Both the login and the home path come
  // through here, also when a sign-out has cut openHome short.
  yield* call(() => firstScreen);
  yield* startTracking();
  UrbanAirshipService.init(isSignedIn);
}

/** Starts the app: opens the maintenance screen, the home or the login area. */
export function* appSaga() {
  yield* takeLatest(START_APP, guarded(handleStartApp, startAppFailed));
}
