import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/** A saved address as the back-end tells it. */
export interface ServerAddress {
  readonly active?: boolean;
  /** The address of the registration. */
  readonly initialAddress?: boolean;
  readonly [field: string]: unknown;
}

/** The customer's saved addresses. */
export class AddressService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getAddresses() {
    return this.get<{ readonly content?: readonly ServerAddress[] } | null>('client/addresses');
  }
}
