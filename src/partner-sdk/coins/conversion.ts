/** Directions of a conversion, with the back-end's values. */
export const CONVERSION_TYPE = { ORBY_TO_QUON_COIN: 'PTSQUON', QUON_COIN_TO_ORBY: 'QUONPTS' } as const;
export type ConversionType = (typeof CONVERSION_TYPE)[keyof typeof CONVERSION_TYPE];

/** Placeholder for a value that the back-end hasn't sent. */
export const NOT_OBTAINED = '---';

export const [LEAST_POINTS, MOST_POINTS] = [1000, 500_000];
/** Members hold hundred-millionths of the priced coin. A point is worth R$ 0.01. */
const COINS_IN_A_WHOLE_ONE = 1e8;
const REAIS_A_POINT = 0.01;
const POINTS_PER_COIN_AND_REAL = 1e-6;

export interface Rates {
  /** Reais for a whole coin; members hold hundred-millionths of it. */
  readonly price: number | null;
  /** Fee in percent of the given amount: `orbyFee` for converting points, `zovoZiveFee` for converting coins. */
  readonly orbyFee: number | null;
  readonly zovoZiveFee: number | null;
  /** False shows coins with eight decimals. */
  readonly showValuesAsUnit: boolean;
}

const toCoins = (type: ConversionType) => type === CONVERSION_TYPE.ORBY_TO_QUON_COIN;
const feeOf = (type: ConversionType, { orbyFee, zovoZiveFee }: Rates) => (toCoins(type) ? orbyFee : zovoZiveFee);

/** Fee and result of a conversion. The fee is deducted from the given amount. */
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

/** Returns the error message for an amount outside the limits. */
export function validateAmount(type: ConversionType, amount: number) {
  if (!toCoins(type)) return amount > 0 ? undefined : 'Limite mínimo de 1 QUON';
  if (amount < LEAST_POINTS) return 'Limite mínimo de 1.000 orby';
  return amount > MOST_POINTS ? 'Limite máximo de 500.000 orby' : undefined;
}

interface Holdings {
  readonly finalBalance: number;
  readonly zovoZiveAmount: number | string;
}

/** Whether the member can convert the amount now. If the number of coins is unknown, the back-end decides. */
export function isConvertible(type: ConversionType, amount: number, rates: Rates, holdings: Holdings) {
  if (!rates.price || !feeOf(type, rates) || validateAmount(type, amount)) return false;
  if (toCoins(type)) return amount <= holdings.finalBalance;
  const coins = Number(holdings.zovoZiveAmount);
  return Number.isNaN(coins) || (coins > 0 && amount <= coins);
}
