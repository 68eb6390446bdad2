/*
 * Decides which screen opens once a store is identified. The saga maps the current mode to a
 * journey, puts the tutorial first on a device that hasn't seen it, and falls back to the home
 * with an alert when anything fails. Finishing the tutorial dispatches the same action again, and
 * this second run goes on to the journey.
 */
import { call, delay, takeLatest } from 'typed-redux-saga';

import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import {
  pushToMenuCoffee,
  pushToScanAndGoAndCoffee,
  pushToScanAndGoTutorial,
  pushToScanProduct,
} from '@/core/navigation/scanAndGoStack';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';

import { selectScanStore } from '../selectors';
import { GO_TO_SCAN_AND_GO } from './actions';

const TUTORIAL_KEY = 'tutorial_scan_and_go';
/** Time until the home is open, so that the alert appears above it. */
const HOME_MS = 500;

interface Journey {
  readonly open: () => void;
  readonly hasTutorial: boolean;
}
/**
 * The `Record` type makes a new mode without a journey a compile error.
 */
const journeys: Record<ZOVScanGoModes, Journey> = {
  [ZOVScanGoModes.SCAN_GO_VIRTUAL_MENU]: { open: pushToScanAndGoAndCoffee, hasTutorial: true },
  [ZOVScanGoModes.SCAN_GO]: { open: pushToScanProduct, hasTutorial: true },
  [ZOVScanGoModes.VIRTUAL_MENU]: { open: pushToMenuCoffee, hasTutorial: false },
};

/** Whether the tutorial hasn't been shown on this device yet; marks it as shown. */
async function isFirstVisit() {
  if (await StorageService.getString(TUTORIAL_KEY)) return false;
  // Not awaited, so a slow or failed write doesn't hold up the customer; after a failed one the
  // tutorial may appear again.
  StorageService.setString(TUTORIAL_KEY, TUTORIAL_KEY).catch(() => {});
  return true;
}

function* openJourney() {
  const { currentMode } = yield* select(selectScanStore);
  const journey = currentMode && journeys[currentMode];
  // Catches a null mode, as before identification.
  if (!journey) throw new Error('Mode not implemented');
  // The check comes second because it has a side effect: a visit for the coffee menu alone must
  // not mark the tutorial as shown.
  const shouldShowTutorial = journey.hasTutorial && (yield* call(isFirstVisit));
  yield* call(shouldShowTutorial ? pushToScanAndGoTutorial : journey.open);
}

function* enter() {
  try {
    yield* openJourney();
  } catch (error) {
    yield* call(replaceToHome);
    yield* delay(HOME_MS);
    ZOVGlobalAlert.show({
      v4: true,
      title: 'scan:store-communication:scan-unavailable-alert:title',
      text: 'scan:store-communication:mode-not-found',
      onConfirmText: 'alert:confimation',
    });
    // Passed on so that `guarded` also learns of the failure.
    throw error;
  }
}

export function* preferencesSaga() {
  yield* takeLatest(GO_TO_SCAN_AND_GO, guarded(enter));
}
