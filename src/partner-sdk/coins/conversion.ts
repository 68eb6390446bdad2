/** The ways of a conversion, by the back-end's words for them. */
export const CONVERSION_TYPE = { ORBY_TO_QUON_COIN: 'PTSQUON', QUON_COIN_TO_ORBY: 'QUONPTS' } as const;
export type ConversionType = (typeof CONVERSION_TYPE)[keyof typeof CONVERSION_TYPE];

/** Stands for what the back-end hasn't told. */
export const NOT_OBTAINED = '---';

export const [LEAST_POINTS, MOST_POINTS] = [1000, 500_000];
/** A member's coin is so small a part of the one that has a price; a point is worth R$ 0,01. */
const COINS_IN_A_WHOLE_ONE = 1e8;
const REAIS_A_POINT = 0.01;
const POINTS_PER_COIN_AND_REAL = 1e-6;

export interface Rates {
  /** Reais for a whole coin, of which members hold hundred-millionths. */
  readonly price: number | null;
  /** In percent of what is given: for points that become coins, and the other way round. */
  readonly orbyFee: number | null;
  readonly zovoZiveFee: number | null;
  /** Without it coins are shown with eight decimals. */
  readonly showValuesAsUnit: boolean;
}

const toCoins = (type: ConversionType) => type === CONVERSION_TYPE.ORBY_TO_QUON_COIN;
const feeOf = (type: ConversionType, { orbyFee, zovoZiveFee }: Rates) => (toCoins(type) ? orbyFee : zovoZiveFee);

/** What a conversion costs and brings. The fee is taken out of what the member gives. */
export function quote(type: ConversionType, amount: number, rates: Rates) {
  const { price, showValuesAsUnit } = rates;
  const fee = Math.round((amount / 100) * (feeOf(type, rates) ?? 0));
  const net = amount - fee;
  let receivable: string | number = NOT_OBTAINED;
  if (price && toCoins(type))
    receivable = (((REAIS_A_POINT * net) / price) * COINS_IN_A_WHOLE_ONE).toFixed(showValuesAsUnit ? 0 : 8);
  else if (price) receivable = Math.round(net * price * POINTS_PER_COIN_AND_REAL);
  return { fee, net, receivable };
}

/** What is wrong with an amount, whoever gives it. */
export function validateAmount(type: ConversionType, amount: number) {
  if (!toCoins(type)) return amount > 0 ? undefined : 'Limite mínimo de 1 QUON';
  if (amount < LEAST_POINTS) return 'Limite mínimo de 1.000 orby';
  return amount > MOST_POINTS ? 'Limite máximo de 500.000 orby' : undefined;
}

interface Holdings {
  readonly finalBalance: number;
  readonly zovoZiveAmount: number | string;
}

/** Whether the member can convert the amount now. Of a coin balance that isn't known, the back-end decides. */
export function isConvertible(type: ConversionType, amount: number, rates: Rates, holdings: Holdings) {
  if (!rates.price || !feeOf(type, rates) || validateAmount(type, amount)) return false;
  if (toCoins(type)) return amount <= holdings.finalBalance;
  const coins = Number(holdings.zovoZiveAmount);
  return Number.isNaN(coins) || (coins > 0 && amount <= coins);
}
