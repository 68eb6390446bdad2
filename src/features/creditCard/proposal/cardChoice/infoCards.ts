import { ZOVNurCardEnum } from '@/core/enums/ZOVNurCardEnum';
import { brandSelect } from '@/environments/brand';

import type { NurCardInfo } from '../../offer/CardOffer';

interface InfoCard {
  /** Formatted as "1.000,00". */
  readonly minimuIncomeValue: string;
  /** Whether the points programme is included. */
  readonly hasScore: boolean;
}

const { GOLD, INTERNACIONAL, PLATINUM } = ZOVNurCardEnum;

/** Minimum income and benefits of each variant. Variants that aren't listed can't be requested. */
export const infoCards = brandSelect<Readonly<Record<string, InfoCard | undefined>>>({
  ru: {
    [INTERNACIONAL]: { minimuIncomeValue: '1.000,00', hasScore: false },
    [GOLD]: { minimuIncomeValue: '2.500,00', hasScore: true },
    [PLATINUM]: { minimuIncomeValue: '5.000,00', hasScore: true },
  },
  ke: {
    [INTERNACIONAL]: { minimuIncomeValue: '800,00', hasScore: false },
    [GOLD]: { minimuIncomeValue: '2.500,00', hasScore: true },
  },
});

/** Returns minimum income and benefits of an offered card, preferring the values of the back-end. */
export const infoOf = (variant: string, card?: NurCardInfo): InfoCard => ({
  minimuIncomeValue: card?.minimuIncomeValue ?? infoCards[variant]?.minimuIncomeValue ?? '',
  hasScore: card?.hasScore ?? infoCards[variant]?.hasScore ?? false,
});
