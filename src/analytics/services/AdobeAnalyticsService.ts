import settings from '#settings';
import { BaseService } from '@/core/http/BaseService';
import { adobe } from '@/platform/adobe/adobe';

export class AdobeAnalyticsService extends BaseService {
  static init() {
    adobe.setLogLevel('verbose');
    adobe.configure(settings.ADOBE_ANALYTICS_ID);
    adobe.register('Lifecycle');
    adobe.register('Identity');
    adobe.register('Signal');
    adobe.start();
    adobe.register('Analytics');
  }

  /** Called whenever the app becomes active. */
  static startLifecycle() {
    adobe.lifecycleStart({ lifecycleStart: null });
  }

  /** Called whenever the app moves to the background. */
  static pauseLifecycle() {
    adobe.lifecyclePause();
  }
}
