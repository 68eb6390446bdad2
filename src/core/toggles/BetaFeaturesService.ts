/*
 * Fetches the beta features from the client API, sending a betaFeatures header and, outside
 * browsers, the app's own Origin. The entries are unknown, so callers must narrow them.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { deviceInfo } from '@/platform/device/deviceInfo';

// Browsers set the origin themselves and refuse another.
const origin = deviceInfo.os === 'web' ? {} : { Origin: API.APP_ORIGIN };

export class BetaFeaturesService extends BaseService {
  constructor() {
    super(API.CLIENT);
  }

  fetchBetaFeatures() {
    const headers = { ...origin, betaFeatures: 'true' };
    return this.get<readonly unknown[]>('clients/beta-features', null, { headers });
  }
}
