import { RemoteConfigService } from './RemoteConfigService';

/** How the prizes are shown. */
export class PrizeToggleService {
  static isNewLayoutMyPrizes() {
    return RemoteConfigService.getBoolean('isNewLayoutMyPrizes');
  }
}
