import { AUTH } from '@/core/http/token';
import { StorageService } from '@/core/storage/StorageService';

import {
  HomeFidelityScreenConnected,
  InitialAuthFormScreen,
  LoginScreenConnected,
  SignInScreenConnected,
} from '../screens';

/** Fetches the code of the screen that the start will lead to while it still asks for settings; then of the next ones. */
export async function preloadFirstScreens() {
  const isSignedIn = Boolean(await StorageService.getString(AUTH));
  const [first, ...next] = isSignedIn
    ? [HomeFidelityScreenConnected]
    : [LoginScreenConnected, InitialAuthFormScreen, SignInScreenConnected];
  await first.preload();
  await Promise.all(next.map((screen) => screen.preload()));
}
