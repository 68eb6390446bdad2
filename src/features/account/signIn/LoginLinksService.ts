/*
 * Supplies the configuration of the welcome links from the remote config entry "loginLinksActive",
 * without an HTTP request of its own.
 */
import { BaseService } from '@/core/http/BaseService';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';

import type { ActiveLinks } from './actions';

/** Reads which links the welcome screen shows. */
export class LoginLinksService extends BaseService {
  static loginLinksActive(): ActiveLinks {
    return RemoteConfigService.getJson<ActiveLinks>('loginLinksActive');
  }

  /**
   * Returns the value synchronously, so a caller gets the links themselves and no promise.
   */
  static fetchLoginLinks() {
    return LoginLinksService.loginLinksActive();
  }
}
