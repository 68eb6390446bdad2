import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/** A saved address as the back-end tells it. */
export interface ServerAddress {
  readonly active?: boolean;
  /** The address of the registration. */
  readonly initialAddress?: boolean;
  readonly [field: string]: unknown;
}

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

  /** Takes the digits, and rejects when nobody knows them. */
  getAddressByCep(cep: string) {
    return this.noAuthenticationGet<PostalCodeAnswer>(`addressByZipCode/${cep}`);
  }
}
