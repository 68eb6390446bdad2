import { ZOVNurCardEnum } from '@/core/enums/ZOVNurCardEnum';

import type { NurCardInfo, NurJourney } from '../../offer/CardOffer';
import { infoCards } from './infoCards';

/** Returns the offered variants, cheapest first. Variants without a fee in `cards` come last. */
export function sortedVariants(offered: readonly string[], cards: readonly NurCardInfo[]) {
  const feeOf = (name: string) => cards.find(({ variant }) => variant === name)?.annuity ?? Infinity;
  return offered.filter((name) => infoCards[name]).toSorted((one, other) => feeOf(one) - feeOf(other) || 0);
}

/** Returns the variant that is selected at first. */
export const firstVariant = (sorted: readonly string[]) =>
  sorted.find((name) => name === ZOVNurCardEnum.INTERNACIONAL) ?? sorted[0];

/** Returns the networks that offer the variant. */
export const networksOf = (brands: NurJourney['brands'], variant: string | undefined) =>
  Object.keys(brands).filter((network) => !!variant && brands[network]?.includes(variant));
