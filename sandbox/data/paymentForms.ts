/** A payment form of the checkout. */
export interface PaymentForm {
  id: number;
  name: string;
  code: string;
  /**
   * True for the forms that keep the default of `card`; the food cards switch it off.
   */
  creditCard: boolean;
  foodCard: boolean;
  nurCard: boolean;
  /** Whether such cards can be saved. */
  saveOnSafe: boolean;
  /** Fields that the card form must send. */
  attributeList: readonly string[];
  /**
   * In digits: 4 for American Express, 3 for the other forms.
   */
  securityCodeSize: number;
  /** In digits. */
  cardNumberSize: number;
  /** Prefixes of the card numbers. */
  prefixes: readonly string[];
}

/**
 * One array shared by the forms that `card` builds, so a change to it reaches them all.
 */
const cardAttributes = ['holderName', 'cpf', 'number', 'expirationDate', 'securityCode'];

/**
 * `others` is spread last so that it can replace the defaults: American Express turns 3 and 16
 * into 4 and 15.
 */
const card = (id: number, name: string, code: string, prefixes: string[], others: Partial<PaymentForm> = {}) => ({
  id,
  name,
  code,
  creditCard: true,
  foodCard: false,
  nurCard: false,
  saveOnSafe: true,
  attributeList: cardAttributes,
  securityCodeSize: 3,
  cardNumberSize: 16,
  prefixes,
  ...others,
});
/**
 * Must clear `creditCard` as well, because `card` sets it to true.
 */
const food = { creditCard: false, foodCard: true };

/**
 * Prefixes overlap, so `formOfCard` prefers the longest: 401178 matches both '4' and '401178' and
 * gives Elo, but with only 4011 typed it still gives Visa. Digits that match no prefix give
 * undefined.
 */
export const paymentForms: readonly PaymentForm[] = [
  card(11, 'Visa', 'CartaoVisa', ['4']),
  card(12, 'Mastercard', 'CartaoMastercard', ['2', '5']),
  card(13, 'Elo', 'ELO', ['401178', '438935', '504175', '5090', '6362', '6363', '6504', '6516', '6550']),
  card(14, 'American Express', 'CartaoAmex', ['34', '37'], { securityCodeSize: 4, cardNumberSize: 15 }),
  card(15, 'Diners Club', 'CartaoDiners', ['300', '301', '302', '303', '36', '38'], { cardNumberSize: 14 }),
  card(16, 'Cartão da loja', 'CartaoZureItau', ['535815'], { nurCard: true }),
  card(21, 'Alelo', 'Alelo', ['506749', '506750'], food),
  card(22, 'Sodexo', 'Sodexo', ['606071'], { ...food, saveOnSafe: false }),
  card(23, 'VR Alimentação', 'ValeAlimentacaoVR', ['637036'], { ...food, saveOnSafe: false }),
];

/**
 * Not in `paymentForms`, so `formOfCard` cannot return it.
 */
export const PIX = { id: 1, name: 'Pix', code: 'PIX' };
export const VOUCHER = { id: 2, name: 'Vale Compras', code: 'valeCompras' };

/** Returns the payment form whose prefix matches the most digits. */
export const formOfCard = (digits: string) =>
  paymentForms
    .flatMap((form) => form.prefixes.map((prefix) => ({ form, prefix })))
    .filter(({ prefix }) => digits.startsWith(prefix))
    .toSorted((a, b) => b.prefix.length - a.prefix.length)[0]?.form;
