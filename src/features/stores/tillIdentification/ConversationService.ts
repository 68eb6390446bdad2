import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { Till } from './actions';

export class ConversationService extends BaseService {
  constructor() {
    super(API.MOBILE_PAYMENT);
  }

  /** Tells a till who stands before it. */
  sendStoreData({ storeId, posId }: Till) {
    return this.post('conversation', { type: 'simple', origin: 'store', location: { storeId, posId } });
  }
}
