import { RemoteConfigService } from './RemoteConfigService';

/** How the prizes are shown. */
export class PrizeToggleService {
  static isNewLayoutMyPrizes() {
    return RemoteConfigService.getBoolean('isNewLayoutMyPrizes');
  }

  static isOrbyPinCodeEnabled() {
    return RemoteConfigService.getBoolean('isOrbyPinCodeEnabled');
  }
}
