import type { AddressRecord } from '@/models/Address';
import { isObject } from '@/utils/isObject';

/** A saved address as the back-end tells it. */
export interface ServerAddress {
  readonly active?: boolean;
  /** The address of the registration. */
  readonly initialAddress?: boolean;
  readonly [field: string]: unknown;
}

export function mapAddressFromApi({ cep, locationNumber, ...others }: ServerAddress) {
  return { zipCode: cep, number: locationNumber, ...others } as unknown as AddressRecord;
}

export const mapAddressToApi = ({ zipCode, ...others }: Partial<AddressRecord>) => ({ ...others, cep: zipCode });

/** The address added last comes first. */
export const mapActiveAddresses = (addresses: readonly (ServerAddress | null)[]) =>
  addresses
    .filter(isObject)
    .filter(({ active }) => active)
    .map(mapAddressFromApi)
    .toReversed();

/** Where the goods go: an address of the customer's, or the store where they are collected. */
export interface DeliveryAddress {
  readonly id?: number | undefined;
  readonly zipCode: string;
  readonly street: string;
  readonly number: string;
  readonly city: string;
  readonly state: string;
  readonly neighborhood?: string;
  /** Of a store. */
  readonly storeId?: number;
  readonly typeId?: number;
  readonly erp_code?: string;
}

/** A store names the id of its address apart from its own. */
export function toDeliveryAddress({
  addressId,
  ...address
}: DeliveryAddress & { readonly addressId?: number }): DeliveryAddress {
  return { ...address, id: addressId || address.id };
}
