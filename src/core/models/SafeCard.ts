/** Saved card for payments in a store. */
export interface SafeCard {
  readonly tokenId: string;
  /** A `ZOVPaymentCardCodeEnum`, or a code that this version doesn't know. */
  readonly cardCode: string;
  readonly cardBrand: string;
  readonly maskedCardNumber: string;
  readonly holderName: string;
  readonly validTo: string;
  readonly expired?: boolean;
  readonly dateCreated: string;
  readonly isCard: true;
  /** The last four digits. */
  readonly text: string;
}
