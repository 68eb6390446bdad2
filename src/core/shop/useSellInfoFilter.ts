/*
 * Filters a product's offers according to the settings of the running store variant.
 */
import { useMemo } from 'react';

import { ZOVSellTypeEnum } from '@/core/enums/ZOVSellTypeEnum';
import { useAppSelector } from '@/core/state';

import { departmentPropsOf } from './DEPARTMENT_PROPS';
import { selectCurrentRunning } from './selectors';

interface Sold {
  readonly sellInfos?: readonly { readonly sellType?: string | null }[];
}

/** Returns the product without marketplace offers in stores that hide them. */
export function useSellInfoFilter<P extends Sold>(product: P): P {
  const { hide3PSellInfos } = departmentPropsOf(useAppSelector(selectCurrentRunning));
  // Without filtering, the same product object is returned, so its identity is kept. Otherwise a
  // copy is made and the original stays unchanged; offers without a `sellType` are dropped too.
  return useMemo(
    () =>
      hide3PSellInfos && product.sellInfos
        ? { ...product, sellInfos: product.sellInfos.filter(({ sellType }) => sellType === ZOVSellTypeEnum.ZOV) }
        : product,
    [hide3PSellInfos, product],
  );
}
