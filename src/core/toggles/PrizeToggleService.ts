/*
 * Asks remote config at each call and stores nothing itself, so callers get the value that service
 * currently holds.
 */
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';

/** Feature toggles of the prizes. */
export class PrizeToggleService {
  static isNewLayoutMyPrizes() {
    return RemoteConfigService.getBoolean('isNewLayoutMyPrizes');
  }

  static isOrbyPinCodeEnabled() {
    return RemoteConfigService.getBoolean('isOrbyPinCodeEnabled');
  }
}
