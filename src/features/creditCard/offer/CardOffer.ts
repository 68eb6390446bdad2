import { ZOVNurProposalStatusEnum } from '@/core/enums/ZOVNurProposalStatusEnum';

/** Variants offered by each card network. */
type Brands = Readonly<Record<string, readonly string[]>>;

/** Response of the back-end. */
export interface OfferedJourney {
  readonly isPreApproved: boolean;
  readonly isFirstPurchase: boolean;
  readonly offeredVariants: Brands;
}

/** The customer's stage on the way to the card. */
export interface NurJourney {
  /** Whether the customer may send a proposal. */
  readonly isPreApproved: boolean;
  /** Whether the customer may pay with the card before it arrives. */
  readonly isFirstPurchase: boolean;
  readonly offeredVariants: readonly string[];
  readonly brands: Brands;
}

/** Campaign for a journey, with its pictures. */
export interface NurJourneyImages {
  readonly isActive?: boolean;
  readonly homepageUrl?: string;
  readonly cartUrl?: string;
  readonly checkoutUrl?: string;
}

export interface NurCardInfo {
  readonly variant: string;
  readonly creditBrand: string;
  readonly productName: string;
  /** In reais for a year; 0.01 means that there is no fee. */
  readonly annuity: number;
  readonly monthlyAnnuity: number;
  /** Replaces the value in `infoCards`, as does the next field. */
  readonly minimuIncomeValue?: string;
  readonly hasScore?: boolean;
}

export interface NurOfferStatus {
  readonly proposalStatus?: ZOVNurProposalStatusEnum | null;
  /** Whether a provisional card can be used until the real one arrives. */
  readonly hasAvailableVoucher?: boolean;
}

export const toJourney = ({ isPreApproved, isFirstPurchase, offeredVariants }: OfferedJourney): NurJourney => ({
  isPreApproved,
  isFirstPurchase,
  offeredVariants: [...new Set(Object.values(offeredVariants).filter(Array.isArray).flat())],
  brands: offeredVariants,
});
