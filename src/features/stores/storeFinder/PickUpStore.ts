import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { requireList } from '@/core/http/requireValue';

/** Next pick-up slot of a store. */
export interface Barrel {
  /** "YYYY-MM-DD". */
  readonly barrelDay: string;
  /** "HH:MM:SS". */
  readonly initialHour: string;
  readonly finalHour?: string;
}

interface Place {
  readonly id: number;
  readonly city: string;
  readonly street: string;
  readonly state: string;
  readonly addressId: number;
  readonly erp_code: string;
  readonly latitude: number;
  readonly longitude: number;
  readonly barrel?: Barrel | null;
}

/** A pick-up store as the e-commerce back-end sends it. */
export interface RawPickUpStore extends Place {
  readonly address_number: string;
  readonly store_id: number;
  readonly store_name?: string | null;
  readonly typeid: number;
  readonly zip: string;
  /** Metres. */
  readonly distance?: number | null;
  readonly text?: string;
}

/** A store where an order can be picked up. */
export interface PickUpStore extends Place {
  readonly number: string;
  readonly storeId: number;
  readonly typeId: number;
  readonly zipCode: string;
  readonly name?: string;
  /** Name that customers see. */
  readonly displayName?: string | undefined;
  /** Kilometres with one decimal. */
  readonly distance?: string | null;
}

/** Returns the store's name, which each shop formats differently. */
function nameIn(department: string, { store_name: name, text }: RawPickUpStore) {
  if (department === ZOVEcomTypeEnum.STORE) return { displayName: name?.replace(/^.*?- /s, '') };
  if (department === ZOVEcomTypeEnum.COZIVO_ORDERS) return { displayName: name?.split('-')[1] };
  return { name: name ?? '', displayName: text };
}

export const toPickUpStore = (store: RawPickUpStore, department: string): PickUpStore => ({
  id: store.id,
  number: store.address_number,
  storeId: store.store_id,
  typeId: store.typeid,
  zipCode: store.zip,
  city: store.city,
  street: store.street,
  state: store.state,
  addressId: store.addressId,
  erp_code: store.erp_code,
  latitude: store.latitude,
  longitude: store.longitude,
  distance: store.distance ? (store.distance / 1000).toFixed(1) : null,
  barrel: store.barrel ?? null,
  ...nameIn(department, store),
});

export const toPickUpStores = (stores: readonly RawPickUpStore[] | null, department: string) =>
  requireList(stores, 'stores').map((store) => toPickUpStore(store, department));
