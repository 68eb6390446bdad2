import { SentryService } from '@/core/reporting/SentryService';
import { reportSagaErrorsTo } from '@/core/saga';

import { createAppStore } from './createAppStore';
import { hubs } from './hubs';

export const { appStore, persistor } = createAppStore(hubs);

reportSagaErrorsTo((error, worker) => SentryService.captureExceptionWithContext(error, 'Exception saga', { worker }));
