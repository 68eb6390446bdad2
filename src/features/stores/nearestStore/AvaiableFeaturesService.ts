/*
 * Asks the store API for the features of the store nearest to a position. Each flag may be missing
 * from the answer.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

interface FeaturesAnswer {
  readonly mobile_payment?: boolean;
  readonly caixa_express?: boolean;
  readonly telvo_delivery?: boolean;
}

export class AvaiableFeaturesService extends BaseService {
  constructor() {
    super(API.STORE);
  }

  fetchFeatures(latitude: number, longitude: number) {
    return this.get<FeaturesAnswer>(`stores/nearest/features?lat=${latitude}&lng=${longitude}`);
  }
}
