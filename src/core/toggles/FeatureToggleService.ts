/*
 * Requests the toggles from the e-commerce API as one object from feature name to value.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { Features } from './featureToggleActions';

export class FeatureToggleService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getFeatures() {
    return this.get<Features>('featureToggle');
  }
}
