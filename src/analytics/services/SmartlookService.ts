/*
 * Starts session recording if remote config allows it, and reports screen changes as leaving one
 * screen, then entering the next.
 */
import settings from '#settings';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';
import { smartlook } from '@/platform/smartlook/smartlook';

export const isSmartlookActive = () => RemoteConfigService.getBoolean('smartlookActive');

export class SmartlookService {
  static init() {
    // The flag is read at this moment, so switching it on later needs another `init`.
    if (isSmartlookActive()) smartlook.start(settings.SMARTLOOK_KEY);
  }

  static trackChangeScreen(previousRoute: string, nextRoute: string) {
    smartlook.trackNavigationEvent(previousRoute, 'exit');
    smartlook.trackNavigationEvent(nextRoute, 'enter');
  }
}
