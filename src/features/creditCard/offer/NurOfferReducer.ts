export interface NurOfferState {
  /** The customer may use the voucher of the co-branded card for a first purchase. */
  readonly isFirstPurchase: boolean;
  readonly imagesJourney: { readonly isActive?: boolean };
}

declare module '@/core/state' {
  interface RootState {
    nurOffer: NurOfferState;
  }
}

const initial: NurOfferState = { isFirstPurchase: false, imagesJourney: {} };

export const NurOfferReducer = (state = initial): NurOfferState => state;
