import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { RawPickUpStore } from './PickUpStore';

/** A store as the store back-end sends it; `distance` is in kilometres. */
interface RawStore {
  readonly id: number;
  readonly number: number;
  readonly distance?: number;
}

interface Page<T> {
  readonly content: readonly T[];
  readonly last?: boolean;
}

/** Pick-up stores per page of the search. */
export const STORES_PER_PAGE = 4;

const raw = { useRawUrl: true };

export class StoreService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getDefaultStore() {
    return this.get<object>('v3/stores/ecom/default');
  }

  getStoreById({ department, storeId }: { readonly department: string; readonly storeId: string | number }) {
    // Encoded, since the id may come from a QR code that anybody may have printed.
    return this.get<object>(`v2/stores/${department}/${encodeURIComponent(storeId)}`);
  }

  /** Returns a shop's pick-up stores with their next slots. */
  getStores(
    department: ZOVEcomTypeEnum,
    filter?: string,
    latitude?: number,
    longitude?: number,
    page?: number,
    size = STORES_PER_PAGE,
  ) {
    return this.get<{ readonly content: Page<RawPickUpStore> }>(`v2/delivery/${department}/driveThruAvailableBarrel`, {
      page,
      size,
      ...(filter && { filter }),
      ...(latitude && { latitude }),
      ...(longitude && { longitude }),
    });
  }

  fetchStores() {
    return this.get<readonly RawStore[]>(`${API.STORE}/stores`, null, raw);
  }

  getNearestStores(latitude: number, longitude: number) {
    const address = `${API.STORE}/stores/nearest?lat=${latitude}&lng=${longitude}`;
    return this.noAuthenticationGet<readonly RawStore[] | null>(address, null, raw);
  }

  getNearestStoresPageable({
    latitude,
    longitude,
    page,
    size,
  }: Record<'latitude' | 'longitude' | 'page' | 'size', number>) {
    const place = `lat=${latitude}&lng=${longitude}`;
    const address = `${API.STORE}/stores/nearest-pageable?${place}&pageNumber=${page}&pageSize=${size}`;
    return this.noAuthenticationGet<Page<RawStore>>(address, null, raw);
  }
}
