import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { ServerAddress } from './addressRecords';

/** Address of a postal code. Small towns have one code for all streets. */
export interface PostalCodeAnswer {
  readonly content: {
    readonly city: string;
    /** Two-letter code. */
    readonly state: string;
    readonly district?: string | null;
    /** Type of street, such as "Avenida". */
    readonly type?: string | null;
    readonly street?: string | null;
  };
}

/** The customer's saved addresses, and the address lookup by postal code. */
export class AddressService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getAddresses() {
    return this.get<{ readonly content?: readonly ServerAddress[] } | null>('client/addresses');
  }

  /** Fetches the latest delivery address in one of the shops. */
  getLatest(ecomType: string) {
    return this.get<{ readonly content?: { readonly address?: ServerAddress } } | null>(
      `v2/customer/${ecomType}/lastAddress`,
    );
  }

  saveAddress(address: object) {
    return this.post<{ readonly content: ServerAddress }>('client/addresses/saveAddress', address);
  }

  /** Expects digits only. Rejects for an unknown postal code. */
  getAddressByCep(cep: string) {
    return this.noAuthenticationGet<PostalCodeAnswer>(`addressByZipCode/${cep}`);
  }
}
