/** A card of the customer's safe, to pay with in a store. */
export interface SafeCard {
  readonly tokenId: string;
  /** One of `ZOVPaymentCardCodeEnum`, unless the app doesn't know the kind yet. */
  readonly cardCode: string;
  readonly cardBrand: string;
  readonly maskedCardNumber: string;
  readonly holderName: string;
  readonly validTo: string;
  readonly dateCreated: string;
  readonly isCard: true;
  /** The last four digits. */
  readonly text: string;
}
