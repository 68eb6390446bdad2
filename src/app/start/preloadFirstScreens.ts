import { AUTH } from '@/core/http/token';
import { StorageService } from '@/core/storage/StorageService';

import { HomeFidelityScreenConnected, InitialAuthFormScreen, SignInScreenConnected } from '../screens';
import { firstScreen } from './firstScreen';

/** Fetches the code of the home while the start still asks for settings; or that of the login area's next screens. */
export async function preloadFirstScreens() {
  const isSignedIn = Boolean(await StorageService.getString(AUTH));
  if (isSignedIn) {
    await Promise.all([HomeFidelityScreenConnected.preload(), import('@/features/account/sagas')]);
    return;
  }
  await firstScreen;
  await Promise.all([InitialAuthFormScreen.preload(), SignInScreenConnected.preload()]);
}
