/*
 * Reads and writes customer data through the client API, with paths relative to its `clients`
 * part. Saving the phones is the exception: it belongs to another API, so it passes a full address
 * and asks the base class to use it unchanged.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { FavoriteStore } from '@/core/models/FavoriteStore';
import type { Phone } from '@/core/models/Phone';

interface Position {
  readonly lat?: number | null;
  readonly lng?: number | null;
}

/** Customer data stored separately from the registration. */
export class CustomerInfoService extends BaseService {
  constructor() {
    super(`${API.CLIENT}/clients`);
  }

  /**
   * A missing or null coordinate is passed on as it is, without a default.
   */
  fetchCustomerInfo({ lat, lng }: Position) {
    const query = { lat, lng, ecommSearch: true };
    return this.get<{ readonly favoriteStore?: Partial<FavoriteStore> }>('customer-info', query);
  }

  setFavoriteStore(storeNum: unknown) {
    return this.put('favorite-store', { storeNum });
  }

  /** Records that the customer opened the app. */
  setAccess() {
    return this.post('access');
  }

  /** Replaces the whole list. */
  savePhones(phoneList: readonly Partial<Phone>[]) {
    return this.put(`${API.ECOMMERCE}/v3/customer/save`, { phoneList }, { useRawUrl: true });
  }
}
