/*
 * Turns two actions into calls that allow or forbid screen capture. Both run through one worker:
 * allowing waits for a pause first, while forbidding asks the remote switch and then acts without
 * delay.
 */
import { call, delay, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';

import { FlagSecureService } from './FlagSecureService';

export const ACTION_ALLOW_SCREEN_RECORDING = 'FLAG_SECURE.ALLOW_SCREEN_RECORDING';
export const ACTION_FORBID_SCREEN_RECORDING = 'FLAG_SECURE.FORBID_SCREEN_RECORDING';

export const allowScreenRecording = () => ({ type: ACTION_ALLOW_SCREEN_RECORDING }) as const;
export const forbidScreenRecording = () => ({ type: ACTION_FORBID_SCREEN_RECORDING }) as const;

const ALLOW_PAUSE_MS = 500;

function* protect({ type }: ReturnType<typeof allowScreenRecording | typeof forbidScreenRecording>) {
  // The switch affects forbidding alone. Allowing ignores it, so protection that was set before
  // the switch was turned on can still be lifted.
  if (type === ACTION_ALLOW_SCREEN_RECORDING) {
    yield* delay(ALLOW_PAUSE_MS);
    yield* call(FlagSecureService.allowScreenRecording);
  } else if (!FlagSecureService.shouldDisableFlagSecure()) {
    yield* call(FlagSecureService.forbidScreenRecording);
  }
}

export function* flagSecureSaga() {
  // A single watcher, so that the latest action wins: a protected screen that opens during the pause stays protected.
  yield* takeLatest([ACTION_ALLOW_SCREEN_RECORDING, ACTION_FORBID_SCREEN_RECORDING], guarded(protect));
}
