/*
 * Posts the storeId and posId of a till to the mobile payment API, picking just these two fields
 * from the payload.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { Till } from './actions';

export class ConversationService extends BaseService {
  constructor() {
    super(API.MOBILE_PAYMENT);
  }

  /** Sends the customer's identity to a till. */
  sendStoreData({ storeId, posId }: Till) {
    return this.post('conversation', { type: 'simple', origin: 'store', location: { storeId, posId } });
  }
}
