import type { ZOVCardFieldsEnum } from '@/core/enums/ZOVCardFieldsEnum';
import type { PaymentCard } from '@/core/enums/ZOVPaymentCardEnum';
import type { Drawing } from '@/platform/vector/drawing';

type Texts = Exclude<ZOVCardFieldsEnum, typeof ZOVCardFieldsEnum.EXPIRED | typeof ZOVCardFieldsEnum.NUR_CARD>;

/** The number is masked when it comes from the safe, and digits only while a card is added. */
export type CardAttributes = { readonly [Field in Texts]?: string } & {
  readonly expired?: boolean;
  readonly nurCard?: boolean;
};

/** What a card's picture needs. */
export interface CardInformation {
  readonly Logo?: Drawing;
  readonly frontColor?: PaymentCard['colorFront'];
  readonly backColor?: PaymentCard['colorBack'];
}

interface CardData {
  readonly paymentOptionCode?: string;
  /** The safe's name for the card, or "nur-voucher". */
  readonly tokenId?: string;
  readonly dateCreated?: string;
  readonly paymentOptionBrand?: string;
  /** Only of the voucher of the co-branded card; the limit is in reais, and so many uses are left. */
  readonly expirationDate?: string;
  readonly cardName?: string;
  readonly limit?: number;
  readonly transactionLimit?: number;
}

export interface SavedCard {
  readonly information: CardInformation;
  /** The voucher of the co-branded card has none. */
  readonly attributes?: CardAttributes;
  readonly data: CardData;
}

export const informationOf = ({ logo, colorFront, colorBack }: PaymentCard): CardInformation => ({
  Logo: logo,
  frontColor: colorFront,
  backColor: colorBack,
});

export const emptyAttributes: CardAttributes = { document: '', number: '', name: '', expiry: '', cvc: '' };
