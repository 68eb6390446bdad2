import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getText } from '@/core/getText';
import type { IconName } from '@/theme/icons/iconList';

// Delivery types by the back-end's names.

/** On a day that the customer selects. */
export const TRADITIONAL = 'ENTREGA TRADICIONAL';
const BASIC_TRADITIONAL = 'TRADICIONAL BÁSICO';
export const EXPRESS = 'ENTREGA EXPRESS';
export const EXPRESS_TWO_HOURS = 'EXPRESS 2 HORAS';
const DRUGSTORE = 'DROGARIA';
/** Immediately, from a nearby store. */
export const FOR_NOW = 'PRA JÁ';
export const TRADITIONAL_ADEGA = 'TRADICIONAL ADEGA';
export const EXPRESS_ADEGA = 'EXPRESS 4H ADEGA';
/** Pick-up in a store. It is the `type` of the record, not one of the back-end's names. */
export const STORE = 'driveThru';

/** Labels and icon of a delivery type. */
export interface CardType {
  /** Text key or text. */
  readonly title: string;
  readonly icon?: IconName | undefined;
  readonly subtitle?: string | undefined;
  readonly isHighlighted?: boolean | undefined;
  readonly isNew?: boolean | undefined;
}

type ByName<T> = Readonly<Record<string, T | undefined>>;

/** Maps the wine store's names to those of the grocery store. */
export const ZOVDeliveryTypes: ByName<{ readonly name: string; readonly title: string }> = {
  [TRADITIONAL_ADEGA]: { name: TRADITIONAL, title: 'delivery:traditional' },
  [TRADITIONAL]: { name: TRADITIONAL, title: 'delivery:traditional' },
  [EXPRESS]: { name: EXPRESS, title: 'delivery:express' },
  [EXPRESS_ADEGA]: { name: EXPRESS, title: 'delivery:express' },
  [EXPRESS_TWO_HOURS]: { name: EXPRESS_TWO_HOURS, title: 'delivery:express2' },
  [STORE]: { name: STORE, title: 'delivery:store' },
  [FOR_NOW]: { name: FOR_NOW, title: 'delivery:title:for-now' },
};

const LAST = 99;

interface DeliveryType extends CardType {
  /** Position among the options. */
  readonly rank: number;
}

/** Default labels, for types that the settings don't name. */
export const ZOVDeliveryTitleTypes: ByName<DeliveryType> = {
  [FOR_NOW]: { rank: 0, title: 'delivery:title:for-now', icon: 'scooter-delivery' },
  [TRADITIONAL]: { rank: 1, title: 'delivery:title:traditional', icon: 'truck' },
  [TRADITIONAL_ADEGA]: { rank: 2, title: 'delivery:title:traditional', icon: 'truck' },
  [BASIC_TRADITIONAL]: { rank: 3, title: 'delivery:title:basic-traditional', icon: 'truck' },
  [EXPRESS]: { rank: 4, title: 'delivery:title:express', icon: 'truck-fast' },
  [EXPRESS_ADEGA]: { rank: 5, title: 'delivery:title:express', icon: 'truck-fast' },
  [EXPRESS_TWO_HOURS]: { rank: 6, title: 'delivery:title:express2', icon: 'truck-fast' },
  [DRUGSTORE]: { rank: 7, title: 'delivery:title:drugstore', icon: 'drugstore-delivery' },
  [STORE]: { rank: 8, title: 'delivery:title:store', icon: 'point-map' },
};

/** Returns the position of an option; unknown names come last, in the back-end's order. */
export const rankOfDelivery = ({ name }: { readonly name: string }) => ZOVDeliveryTitleTypes[name]?.rank ?? LAST;

type ByShop<T> = Partial<Record<ZOVEcomTypeEnum, T>>;

/** Labels that a department store sets itself. */
export const DepartmentCustomDeliveryNames: ByShop<ByName<CardType>> = {
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: { [EXPRESS]: { title: getText('delivery:traditional'), icon: 'truck' } },
};

/** Delivery types of the department stores, in the order of their screens. */
export const ZOVPossibleDeliveryOptionsByDepartment: ByShop<readonly string[]> = {
  [ZOVEcomTypeEnum.ADEGA]: [TRADITIONAL_ADEGA, EXPRESS_ADEGA],
  [ZOVEcomTypeEnum.SAME_HOUR]: [EXPRESS],
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: [EXPRESS],
};
