import { ZOVNurCardEnum } from '@/core/enums/ZOVNurCardEnum';

import type { NurCardInfo, NurJourney } from '../../offer/CardOffer';
import { infoCards } from './infoCards';

/** The offered variants, the cheapest first; those without a price come last. */
export function sortedVariants(offered: readonly string[], cards: readonly NurCardInfo[]) {
  const feeOf = (name: string) => cards.find(({ variant }) => variant === name)?.annuity ?? Infinity;
  return offered.filter((name) => infoCards[name]).toSorted((one, other) => feeOf(one) - feeOf(other) || 0);
}

/** What customers see first. */
export const firstVariant = (sorted: readonly string[]) =>
  sorted.find((name) => name === ZOVNurCardEnum.INTERNACIONAL) ?? sorted[0];

/** The networks that have the variant. */
export const networksOf = (brands: NurJourney['brands'], variant: string | undefined) =>
  Object.keys(brands).filter((network) => !!variant && brands[network]?.includes(variant));
