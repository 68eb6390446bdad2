import { AUTH } from '@/core/http/token';
import { SentryService } from '@/core/reporting/SentryService';
import { reportSagaErrorsTo } from '@/core/saga';
import { StorageService } from '@/core/storage/StorageService';

import { firstFrame } from '../start/firstScreen';
import { createAppStore } from './createAppStore';
import { hubs } from './hubs';

/** The home asks every area at once; the welcome screen comes before them. */
async function whenAreasAreNeeded() {
  const isSignedIn = await StorageService.getString(AUTH).catch(() => '');
  if (!isSignedIn) await firstFrame;
}

export const { appStore, persistor } = createAppStore(hubs, whenAreasAreNeeded());

reportSagaErrorsTo((error, worker) => SentryService.captureExceptionWithContext(error, 'Exception saga', { worker }));
