/*
 * Fetches the beta features from the client API, with an extra header that goes with this request
 * alone.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { originHeader } from '@/core/http/originHeader';

export class BetaFeaturesService extends BaseService {
  constructor() {
    super(API.CLIENT);
  }

  fetchBetaFeatures() {
    const headers = { ...originHeader, betaFeatures: 'true' };
    return this.get<readonly unknown[]>('clients/beta-features', null, { headers });
  }
}
