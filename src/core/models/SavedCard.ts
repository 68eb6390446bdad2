import type { ZOVCardFieldsEnum } from '@/core/enums/ZOVCardFieldsEnum';
import type { PaymentCard } from '@/core/enums/ZOVPaymentCardEnum';
import type { Drawing } from '@/platform/vector/drawing';

type Texts = Exclude<ZOVCardFieldsEnum, typeof ZOVCardFieldsEnum.EXPIRED | typeof ZOVCardFieldsEnum.NUR_CARD>;

/** The number is masked for saved cards, and digits only while a card is being added. */
export type CardAttributes = { readonly [Field in Texts]?: string } & {
  readonly expired?: boolean;
  readonly nurCard?: boolean;
};

/** Logo and colours for the picture of a card. */
export interface CardInformation {
  readonly Logo?: Drawing;
  readonly frontColor?: PaymentCard['colorFront'];
  readonly backColor?: PaymentCard['colorBack'];
}

interface CardData {
  readonly paymentOptionCode?: string;
  /** Id of the saved card, or "nur-voucher". */
  readonly tokenId?: string;
  readonly dateCreated?: string;
  readonly paymentOptionBrand?: string;
  /** Only for the provisional co-branded card: its limit in reais and the number of remaining uses. */
  readonly expirationDate?: string;
  readonly cardName?: string;
  readonly limit?: number;
  readonly transactionLimit?: number;
}

export interface SavedCard {
  readonly information: CardInformation;
  /** undefined for the provisional co-branded card. */
  readonly attributes?: CardAttributes;
  readonly data: CardData;
}

export const informationOf = ({ logo, colorFront, colorBack }: PaymentCard): CardInformation => ({
  Logo: logo,
  frontColor: colorFront,
  backColor: colorBack,
});

export const emptyAttributes: CardAttributes = { document: '', number: '', name: '', expiry: '', cvc: '' };
