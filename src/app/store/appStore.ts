import { AUTH } from '@/core/http/token';
import { SentryService } from '@/core/reporting/SentryService';
import { reportSagaErrorsTo } from '@/core/saga';
import { StorageService } from '@/core/storage/StorageService';

import { firstFrame } from '../start/firstScreen';
import { createAppStore } from './createAppStore';
import { hubs } from './hubs';

/**
 * Resolves when the remaining areas' sagas are needed: at once for signed-in customers, whose home uses them all,
 * otherwise after the welcome screen.
 */
async function waitUntilAreasNeeded() {
  const isSignedIn = await StorageService.getString(AUTH).catch(() => '');
  if (!isSignedIn) await firstFrame;
}

export const { appStore, persistor } = createAppStore(hubs, waitUntilAreasNeeded());

reportSagaErrorsTo((error, worker) => SentryService.captureExceptionWithContext(error, 'Exception saga', { worker }));
