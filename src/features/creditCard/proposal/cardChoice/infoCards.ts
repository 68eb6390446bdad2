import { brandSelect } from '@/core/brand';
import { ZOVNurCardEnum } from '@/core/enums/ZOVNurCardEnum';

interface InfoCard {
  /** "1.000,00" */
  readonly minimuIncomeValue: string;
  /** It comes with the points programme. */
  readonly hasScore: boolean;
}

const { GOLD, INTERNACIONAL, PLATINUM } = ZOVNurCardEnum;

/** What the card company asks for and gives with each variant. A variant that isn't here can't be asked for. */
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
