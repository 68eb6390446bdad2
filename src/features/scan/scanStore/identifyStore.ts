/*
 * Turns a scanned entrance code into a running visit. It gathers the position and the Wi-Fi name,
 * asks the back-end what the area offers, and derives a mode. It then hands over to the cart saga
 * through an action and waits for its reply.
 */
import { call, put, race, take } from 'typed-redux-saga';

import { NetInfoService } from '@/core/device/NetInfoService';
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import { findPosition } from '@/core/location/findPosition';
import type { NetworkState } from '@/platform/network/network';

import { GET_STORE_INFO_FAILED, GET_STORE_INFO_SUCCESS, getStoreInfo, type StoreCode } from './actions';
import { type ExtensionInfo, StoreExperienceService } from './StoreExperienceService';

const service = new StoreExperienceService();

/** Thrown when the store's scan and go isn't available; `text` is the message's text key. */
export class StoreUnavailable extends Error {
  readonly text: string;

  constructor(text: string) {
    super(text);
    this.text = text;
  }
}

/**
 * Never rejects: the lookup is optional, and its promise is awaited only after the position is
 * found, too late to handle a rejection.
 */
async function wifiName() {
  const { WIFI } = NetInfoService.NET_INFO_TYPE;
  try {
    const state = await new Promise<NetworkState>((onState, onError) => NetInfoService.fetch(onState, onError, WIFI));
    return state.details?.ssid;
  } catch {
    return undefined;
  }
}

/**
 * Missing flags count as false: `scanGo` alone gives `SCAN_GO`, and neither flag gives undefined,
 * which the caller reports as unavailable.
 */
function modeOf({ scanGo, virtualMenu }: NonNullable<ExtensionInfo['modes']>) {
  if (scanGo) return virtualMenu ? ZOVScanGoModes.SCAN_GO_VIRTUAL_MENU : ZOVScanGoModes.SCAN_GO;
  return virtualMenu ? ZOVScanGoModes.VIRTUAL_MENU : undefined;
}

/** Loads what the store offers, and opens a cart. Throws when the visit can't start. */
export function* identifyStore(code: StoreCode) {
  // Runs while the phone determines its position.
  const wifi = wifiName();
  const location = yield* findPosition();
  const ssid = yield* call(() => wifi);
  const { storeId, extensionId } = code;
  const answer = yield* call([service, service.getExtensionParameters], storeId, { extensionId, location, ssid });
  if (!answer?.modes) throw new Error('the answer tells no modes');
  const mode = modeOf(answer.modes);
  if (!mode) throw new StoreUnavailable('scan:store-communication:scan-unavailable-alert:text');
  yield* put(getStoreInfo({ mode, qrData: code, extensionInfo: answer }));
  // Whichever reply comes first ends the wait, so a cart that fails to open can't leave this saga
  // hanging.
  const { hasFailed } = yield* race({ hasFailed: take(GET_STORE_INFO_FAILED), isOpen: take(GET_STORE_INFO_SUCCESS) });
  if (hasFailed) throw new StoreUnavailable('scan-and-go:qr-reader:error:set-up');
}
