import { AUTH } from '@/core/http/token';
import { StorageService } from '@/core/storage/StorageService';

import { HomeFidelityScreenConnected, InitialAuthFormScreen, SignInScreenConnected } from '../lazyScreens';
import { firstScreen } from './firstScreen';

/** Preloads the home screen's code while the settings load; when signed out, first that of the login screens. */
export async function preloadFirstScreens() {
  const isSignedIn = Boolean(await StorageService.getString(AUTH));
  if (isSignedIn) {
    await Promise.all([HomeFidelityScreenConnected.preload(), import('@/features/account/sagas')]);
    return;
  }
  await firstScreen;
  await Promise.all([InitialAuthFormScreen.preload(), SignInScreenConnected.preload()]);
  await HomeFidelityScreenConnected.preload();
}
