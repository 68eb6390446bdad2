/*
 * Gives a basket's display name in three lookups: brand, store variant, basket type. Under
 * `RUVIX`, `ADEGA` with `DEPARTMENT_CHECKOUT` gives 'Adega', while `KELMAR` has names for the
 * `STORE` variant only.
 */
import { ZOVBrandEnum } from '@/environments/brand';

import { ZOVEcomTypeEnum } from './ZOVEcomTypeEnum';
import { ZOVEcomTypesEnum } from './ZOVEcomTypesEnum';

/**
 * Both levels are optional, so a lookup must allow for undefined at either one. `MARKETPLACE`, for
 * instance, has no name under either brand.
 */
type Sellers = { readonly [Running in ZOVEcomTypeEnum]?: { readonly [Type in ZOVEcomTypesEnum]?: string } };

/** Names of the brand's own baskets, by store variant and basket type. */
export const ZOVEcomTypeTranslation: Readonly<Record<'ru' | 'ke', Sellers>> = {
  [ZOVBrandEnum.KELMAR]: {
    [ZOVEcomTypeEnum.STORE]: {
      [ZOVEcomTypesEnum.CHECKOUT]: 'Supermercado',
      [ZOVEcomTypesEnum.CHECKOUT_NAL]: 'Kelmar Eletro',
      [ZOVEcomTypesEnum.CHECKOUT_CD_NAL]: 'Eletro vendido pelo CD',
    },
  },
  [ZOVBrandEnum.RUVIX]: {
    [ZOVEcomTypeEnum.STORE]: {
      [ZOVEcomTypesEnum.CHECKOUT]: 'Supermercado',
      [ZOVEcomTypesEnum.CHECKOUT_NAL]: 'Ruvena Eletro',
      [ZOVEcomTypesEnum.CHECKOUT_CD_NAL]: 'Eletro vendido pelo CD',
    },
    [ZOVEcomTypeEnum.ADEGA]: { [ZOVEcomTypesEnum.DEPARTMENT_CHECKOUT]: 'Adega' },
    [ZOVEcomTypeEnum.SAME_HOUR]: { [ZOVEcomTypesEnum.DEPARTMENT_CHECKOUT]: 'Cerveja Gelada' },
    [ZOVEcomTypeEnum.COZIVO_ORDERS]: { [ZOVEcomTypesEnum.DEPARTMENT_CHECKOUT]: 'Rotisserie' },
  },
};
