import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { ServerAddress } from './addressRecords';

/** What a postal code stands for; small towns have one for all their streets. */
export interface PostalCodeAnswer {
  readonly content: {
    readonly city: string;
    /** The two-letter code. */
    readonly state: string;
    readonly district?: string | null;
    /** "Avenida" or the like. */
    readonly type?: string | null;
    readonly street?: string | null;
  };
}

/** The customer's saved addresses, and what postal codes stand for. */
export class AddressService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getAddresses() {
    return this.get<{ readonly content?: readonly ServerAddress[] } | null>('client/addresses');
  }

  /** Where the customer had something delivered last, in one of the shops. */
  getLatest(ecomType: string) {
    return this.get<{ readonly content?: { readonly address?: ServerAddress } } | null>(
      `v2/customer/${ecomType}/lastAddress`,
    );
  }

  saveAddress(address: object) {
    return this.post<{ readonly content: ServerAddress }>('client/addresses/saveAddress', address);
  }

  /** Takes the digits, and rejects for an unknown postal code. */
  getAddressByCep(cep: string) {
    return this.noAuthenticationGet<PostalCodeAnswer>(`addressByZipCode/${cep}`);
  }
}
