/** A redeemed prize: the fields of the wallet's list, and those of its own page. */
export interface WalletPrize {
  readonly id: string;
  readonly name: string;
  readonly type: 'voucher' | 'product' | 'service' | 'bonus' | 'mgm';
  /**
   * The unit depends on currency: 1500 with "coins" is a number of coins, while 20 with "money" is
   * R$ 20.
   */
  readonly value: number;
  readonly image: string;
  readonly currency: 'coins' | 'livelo' | 'money';
  readonly date: string;
  /** Id of the prize in the catalogue. */
  readonly prizeId?: string;
  readonly wideImage?: string;
  /** HTML. */
  readonly instructions?: string;
  readonly regulation?: string;
  readonly validUntil?: string;
  /** Access data for the partner's site. */
  readonly access?: { readonly code: string; readonly password: string | null };
  /** Whether the customer must enter a phone number first. */
  readonly asksForPhone?: boolean;
  /**
   * This field and the two dates below are the only ones without readonly, so the state of a prize
   * can change in place while the rest stays fixed. The prizes below start with neither date.
   */
  isRedeemable?: boolean;
  usedAt?: string;
  cancelledAt?: string;
}

const DAY_MS = 86_400_000;
/**
 * Returns an ISO timestamp in UTC, counted from the moment of the call in steps of 24 hours.
 * Negative days lie in the past: inDays(-20) is 20 days ago and inDays(345) is 345 days ahead.
 */
const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();
/**
 * The braces around "origin" have no dollar sign, so that part stays in the string as literal
 * text. Only the name is filled in here.
 */
export const picture = (name: string) => `{origin}/api/image/premios/${name}.svg`;
const regulation = '{origin}/web/documentos/premios';
/**
 * Both pictures of a voucher, spread into the prizes that have no picture of their own.
 */
const vouchers = { image: picture('prize-voucher'), wideImage: picture('prize-voucher-wide') };

/**
 * Base for two prizes below. It is spread first, so fields written after it win: w-306 replaces
 * the name, value, pictures and instructions but keeps the type, currency, regulation and
 * isRedeemable. It has no dates because it is built once on loading, while the list computes its
 * dates on each call. "as const" keeps 'service' and 'coins' as literal types, which the unions of
 * WalletPrize require, and "satisfies" checks the fields without asking for the missing ones.
 */
export const cinema = {
  name: 'Par de ingressos de cinema',
  type: 'service',
  value: 1500,
  image: picture('prize-cinema'),
  wideImage: picture('prize-cinema-wide'),
  currency: 'coins',
  prizeId: 'p-cinema',
  instructions:
    '<p>1. Escolha o filme e a sessão no site do cinema.</p><p>2. Na página de pagamento, escolha “Vale-ingresso”.</p><p>3. Digite o código e a senha e confirme.</p>',
  regulation,
  isRedeemable: true,
} as const satisfies Partial<WalletPrize>;

/** Ana's redeemed prizes. */
export const prizesOfAna = (): WalletPrize[] => [
  {
    ...cinema,
    id: 'w-301',
    date: inDays(-20),
    validUntil: inDays(345),
    access: { code: 'CINE-48Z1-77', password: '902514' },
  },
  {
    ...vouchers,
    id: 'w-302',
    name: 'Vale compra de R$ 20',
    type: 'voucher',
    value: 20,
    currency: 'money',
    date: inDays(-4),
    prizeId: 'p-vale-20',
    instructions: '<p>Digite seu CPF no caixa ou escolha o vale no pagamento do aplicativo.</p>',
    regulation,
    validUntil: inDays(176),
  },
  {
    id: 'w-303',
    name: 'Cafeteira elétrica 1,2 l',
    type: 'product',
    value: 2800,
    image: picture('prize-cafeteira'),
    wideImage: picture('prize-cafeteira-wide'),
    currency: 'coins',
    date: inDays(-55),
    prizeId: 'p-cafeteira',
    instructions: '<p>Retire na loja Paulista com um documento com foto.</p>',
    regulation,
    validUntil: inDays(125),
  },
  {
    ...vouchers,
    id: 'w-304',
    name: 'Bônus de aniversário',
    type: 'bonus',
    value: 10,
    currency: 'money',
    date: inDays(-35),
    instructions: '<p>Ative o bônus e receba R$ 10,00 em vale compras para a próxima compra.</p>',
    validUntil: inDays(330),
    isRedeemable: true,
  },
  {
    ...vouchers,
    id: 'w-305',
    name: 'Vale compras por indicação',
    type: 'mgm',
    value: 20,
    currency: 'money',
    date: inDays(-43),
    instructions:
      '<p>Bruno fez a primeira compra com seu código. Digite seu CPF no caixa e o desconto entra sozinho.</p>',
    validUntil: inDays(77),
  },
  {
    ...cinema,
    id: 'w-306',
    name: 'Recarga de celular de R$ 15',
    value: 900,
    image: picture('prize-voucher'),
    wideImage: picture('prize-voucher-wide'),
    prizeId: 'p-recarga',
    instructions: '<p>O crédito entra no número confirmado no resgate em até 24 horas.</p>',
    date: inDays(-50),
    validUntil: inDays(315),
    access: { code: 'REC-2071-15', password: null },
    asksForPhone: true,
  },
];
