import { AUTH } from '@/core/http/token';
import { StorageService } from '@/core/storage/StorageService';
import { InitialAuthFormScreen, SignInScreenConnected } from '@/features/account/screens';
import { HomeFidelityScreenConnected } from '@/features/home/homeModules/screens';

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
