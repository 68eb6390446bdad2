import type { AddressRecord } from '@/core/models/Address';
import { readNumber } from '@/utils/readNumber';

/** Saved address, as the back-end sends it. */
export interface ServerAddress {
  readonly id?: number | string;
  readonly cep?: number | string | null;
  readonly active?: boolean;
  /** Whether this is the address of the registration. */
  readonly initialAddress?: boolean;
  readonly [field: string]: unknown;
}

/** Returns a postal code. As a number, it has lost its leading zero. */
export const cepOf = ({ cep }: ServerAddress) => cep && String(cep).padStart(8, '0');

export function mapAddressFromApi({ id, cep, locationNumber, ...others }: ServerAddress) {
  return {
    id: readNumber(id),
    zipCode: cepOf({ cep }),
    number: locationNumber,
    ...others,
  } as unknown as AddressRecord;
}

export const mapAddressToApi = ({ zipCode, ...others }: Partial<AddressRecord>) => ({ ...others, cep: zipCode });

/** Returns active addresses, newest first. */
export const mapActiveAddresses = (addresses: readonly ServerAddress[]) =>
  addresses
    .filter(({ active }) => active)
    .map(mapAddressFromApi)
    .toReversed();

/** Destination of a delivery: an address of the customer, or the store for pickup. */
export interface DeliveryAddress {
  readonly id?: number | undefined;
  readonly zipCode: string;
  readonly street: string;
  readonly number: string;
  readonly city: string;
  readonly state: string;
  readonly neighborhood?: string;
  /** Only for a store. */
  readonly storeId?: number;
  readonly typeId?: number;
  readonly erp_code?: string;
}

/** Stores have the id of their address in a field of its own. */
export function toDeliveryAddress({
  addressId,
  ...address
}: DeliveryAddress & { readonly addressId?: number }): DeliveryAddress {
  return { ...address, id: addressId || address.id };
}
