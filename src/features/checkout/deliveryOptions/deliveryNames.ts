import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getText } from '@/core/getText';
import type { IconName } from '@/theme/icons/iconList';

// The delivery types by the back-end's names of them.

/** On a day of the customer's choice. */
export const TRADITIONAL = 'ENTREGA TRADICIONAL';
const BASIC_TRADITIONAL = 'TRADICIONAL BÁSICO';
export const EXPRESS = 'ENTREGA EXPRESS';
export const EXPRESS_TWO_HOURS = 'EXPRESS 2 HORAS';
const DRUGSTORE = 'DROGARIA';
/** At once, from a store nearby. */
export const FOR_NOW = 'PRA JÁ';
export const TRADITIONAL_ADEGA = 'TRADICIONAL ADEGA';
export const EXPRESS_ADEGA = 'EXPRESS 4H ADEGA';
/** Pick-up in a store: the `type` of its record, no name of the back-end's. */
export const STORE = 'driveThru';

/** How a delivery type is shown. */
export interface CardType {
  /** Text key or text. */
  readonly title: string;
  readonly icon?: IconName | undefined;
  readonly subtitle?: string | undefined;
  readonly isHighlighted?: boolean | undefined;
  readonly isNew?: boolean | undefined;
}

type ByName<T> = Readonly<Record<string, T | undefined>>;

/** The wine store's names stand for those of the grocery store. */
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
  /** Its place among the options. */
  readonly rank: number;
}

/** The deliveries where the settings name no label. */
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

/** Unknown names come last, in the back-end's order. */
export const rankOfDelivery = ({ name }: { readonly name: string }) => ZOVDeliveryTitleTypes[name]?.rank ?? LAST;

type ByShop<T> = Partial<Record<ZOVEcomTypeEnum, T>>;

/** What a department store calls a delivery type by itself. */
export const DepartmentCustomDeliveryNames: ByShop<ByName<CardType>> = {
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: { [EXPRESS]: { title: getText('delivery:traditional'), icon: 'truck' } },
};

/** The delivery types of the department stores, as their screens list them. */
export const ZOVPossibleDeliveryOptionsByDepartment: ByShop<readonly string[]> = {
  [ZOVEcomTypeEnum.ADEGA]: [TRADITIONAL_ADEGA, EXPRESS_ADEGA],
  [ZOVEcomTypeEnum.SAME_HOUR]: [EXPRESS],
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: [EXPRESS],
};
