import { ZOVNurProposalStatusEnum } from '@/core/enums/ZOVNurProposalStatusEnum';

/** Each card network with the variants that it offers. */
type Brands = Readonly<Record<string, readonly string[]>>;

/** The back-end's answer. */
export interface OfferedJourney {
  readonly isPreApproved: boolean;
  readonly isFirstPurchase: boolean;
  readonly offeredVariants: Brands;
}

/** How far the customer is with the card, as the app keeps it. */
export interface NurJourney {
  /** A proposal is expected from the customer. */
  readonly isPreApproved: boolean;
  /** The customer may pay with the card before it arrives. */
  readonly isFirstPurchase: boolean;
  readonly offeredVariants: readonly string[];
  readonly brands: Brands;
}

/** The campaign of a journey, with its pictures. */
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
  /** In reais for a year; 0.01 stands for none. */
  readonly annuity: number;
  readonly monthlyAnnuity: number;
}

export interface NurOfferStatus {
  readonly proposalStatus?: ZOVNurProposalStatusEnum | null;
  /** A provisional card pays until the real one arrives. */
  readonly hasAvailableVoucher?: boolean;
}

export const toJourney = ({ isPreApproved, isFirstPurchase, offeredVariants }: OfferedJourney): NurJourney => ({
  isPreApproved,
  isFirstPurchase,
  offeredVariants: [...new Set(Object.values(offeredVariants).filter(Array.isArray).flat())],
  brands: offeredVariants,
});
