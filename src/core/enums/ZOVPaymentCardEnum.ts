/*
 * Builds the table of payment cards with their codes, logos, colours and field lengths. The
 * entries go through `card`, which supplies defaults for what an entry does not override. The
 * finished table is then indexed by code, so that a code from the back-end leads to its card. Both
 * tables are built once, when the module loads, and the brand selects the variant of `ZUREITAU` at
 * that time.
 */
import { brandSelect } from '@/environments/brand';
import type { Drawing } from '@/platform/vector/drawing';
import { cardLogos } from '@/theme/cardLogos';
import type { StyleVariable } from '@/theme/styleVariables';
import { joinTables } from '@/utils/joinTables';

/** Field lengths, including separators, while the card's brand is unknown. */
export const ZOVPaymentCardStandardAttributes = {
  NUMBER_MAX_LENGTH: 19,
  CVC_MAX_LENGTH: 3,
  EXPIRY_MAX_LENGTH: 5,
} as const;

/**
 * Codes must be unique, because the index by code keeps only the last card for a repeated one.
 */
export interface PaymentCard {
  /** The back-end's code for this kind of card. */
  readonly code: string;
  /**
   * Several cards share the Visa logo, so it cannot identify a card.
   */
  readonly logo: Drawing;
  readonly colorFront: StyleVariable;
  /**
   * Equal to `colorFront` unless an entry overrides one of them.
   */
  readonly colorBack: StyleVariable;
  readonly textColor: StyleVariable;
  /** Includes the spaces between groups of digits. */
  readonly numberMaxLength: number;
  /**
   * Four for `AMEX`, three for the other cards.
   */
  readonly cvcMaxLength: number;
}

/**
 * `others` is spread last, so it replaces the defaults: `AMEX` passes 17 and 4 and gets them
 * instead of 19 and 3, while `VISA` passes nothing and keeps 19 and 3. Leave out a property to
 * keep its default; an explicit `undefined` would overwrite it.
 */
const card = (code: string, logo: Drawing, color: StyleVariable, others: Partial<PaymentCard> = {}): PaymentCard => ({
  code,
  logo,
  colorFront: color,
  colorBack: color,
  textColor: '$white',
  numberMaxLength: ZOVPaymentCardStandardAttributes.NUMBER_MAX_LENGTH,
  cvcMaxLength: ZOVPaymentCardStandardAttributes.CVC_MAX_LENGTH,
  ...others,
});

/**
 * Logos that more than one entry uses.
 */
const { CartaoVisa, ValeAlimentacaoVR } = cardLogos;

/** All supported kinds of cards. */
export const ZOVPaymentCardEnum = {
  MASTERCARD: card('CartaoMastercard', cardLogos.CartaoMastercard, '$cardColorMasterCard'),
  VR: card('ValeAlimentacaoVR', ValeAlimentacaoVR, '$cardColorVr'),
  VISA: card('CartaoVisa', CartaoVisa, '$cardColorVisa'),
  ZUREITAU: brandSelect({
    ru: card('CartaoZureItau', cardLogos.CartaoZureItauRU, '$cardColorZureItau'),
    ke: card('CartaoZureItau', cardLogos.CartaoZureItauKE, '$cardColorZureItau', { textColor: '$black' }),
  }),
  SODEXO: card('Sodexo', cardLogos.Sodexo, '$cardColorSodexo'),
  ELO: card('ELO', cardLogos.ELO, '$cardColorElo'),
  RUVIX: card('Ruvix', CartaoVisa, '$cardColorZure', { numberMaxLength: 16 }),
  DINERS: card('CartaoDiners', cardLogos.CartaoDiners, '$cardColorDiners', { numberMaxLength: 16 }),
  ALELO: card('Alelo', cardLogos.Alelo, '$cardColorAlelo'),
  ALIMENTACAO_TA: card('AlimentacaoTA', ValeAlimentacaoVR, '$cardColorTicket'),
  KELMAR: card('CartaoKelmar', cardLogos.CartaoKelmar, '$cardColorKelmar'),
  PLENARCHEQUE: card('PlenarchequeCartao', CartaoVisa, '$cardColorMultiCheque'),
  PLENAR_CASH_ELETRONICO: card('PlenarCashEletronicoCartao', CartaoVisa, '$cardColorPlenarCash'),
  PLENAR_EMPRESARIAL: card('PlenarEmpresarial', CartaoVisa, '$cardColorPlenarCash'),
  // Two different cards, despite their similar codes.
  PLENARALIMENTACAO_VRT: card('PlenarAlimentacaoVTR', CartaoVisa, '$cardColorPlenarAlimentacao'),
  PLENARALIMENTACAO_VRT_CARTAO: card('PlenaralimentacaoVRTCartao', CartaoVisa, '$cardColorPlenarAlimentacao'),
  FRESTAL: card('CartaoFrestal', cardLogos.CartaoFrestal, '$cardColorFrestal'),
  AMEX: card('CartaoAmex', cardLogos.CartaoAmex, '$cardColorAmex', { numberMaxLength: 17, cvcMaxLength: 4 }),
  VISA_VALE: card('VisaVale', CartaoVisa, '$cardColorVisa'),
} as const;

/** The same cards by their codes. */
export const ZOVPaymentCardCodeEnum: Readonly<Record<string, PaymentCard | undefined>> = joinTables(
  Object.fromEntries(Object.values(ZOVPaymentCardEnum).map((one) => [one.code, one])),
);
