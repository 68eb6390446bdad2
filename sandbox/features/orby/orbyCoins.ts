/*
 * Converts a member's points to coins and back at the configured price. An agreement to the
 * current terms must be recorded first, since orders are refused without it. Each accepted order
 * books points and changes the coin balance in one step, with opposite signs.
 */
import { coinTerms as terms } from '../../data/orby/coins.ts';
import { bookPoints, fromHost } from '../../orby.ts';
import { type Answer, type Feature, ok } from '../../routes.ts';

const COIN_API = '/api/orby-coin/crypto/v1/api/v1';
const created: Answer = { status: 201, body: {} };
const refused: Answer = { status: 422, body: {} };

/** Conversion of points to coins and back. */
export const orbyCoins: Feature = ({ orby }) => {
  const { coins } = orby;
  // Both amounts are signed: the side that is given up is negative. A member without a coin
  // balance starts from 0.
  function book(cpf: string, points: number, amount: number, about: string) {
    bookPoints(orby, cpf, points, 'Conversão', about);
    coins.balances.set(cpf, (coins.balances.get(cpf) ?? 0) + amount);
    return created;
  }
  // Both limits are included. Numbers sent as strings fail, and success narrows the type for the
  // arithmetic that follows.
  const isWhole = (amount: unknown, least: number, most: number): amount is number =>
    Number.isInteger(amount) && Number(amount) >= least && Number(amount) <= most;
  // The fee itself is rounded to a whole unit: 3 percent of 1050 is 31.5, so 32 is taken and 1018
  // remains.
  const afterFee = (amount: number, percent: number) => amount - Math.round((amount * percent) / 100);

  return {
    [`GET ${COIN_API}/agreements/terms/latest`]: fromHost(() => ok(terms)),
    [`POST ${COIN_API}/agreements`]: fromHost(({ customer, body }) => {
      const { deviceIpAdress, memberName, memberNumber, termVersion } = body;
      const isComplete = /^[\da-f.:]+$/i.test(deviceIpAdress) && memberName && termVersion === terms.version;
      if (!isComplete || memberNumber !== customer.cpf) return refused;
      coins.agreements.set(memberNumber, termVersion);
      return created;
    }),

    [`GET ${COIN_API}/member/:cpf/balance`]: fromHost(({ params }) => {
      const zovoZiveAmount = coins.balances.get(params.cpf!) ?? 0;
      // The price applies to 1e8 coin units, so 2,000,000 units at a price of 350 are worth 7.00.
      const zovoZiveCurrencyValue = Number(((zovoZiveAmount * coins.price) / 1e8).toFixed(2));
      return ok({
        balance: { zovoZiveAmount, zovoZiveCurrencyValue },
        millisecondsToRefresh: coins.millisecondsToRefresh,
      });
    }),
    [`GET ${COIN_API}/orders/fees`]: fromHost(() => ok(coins.fees)),
    'GET /api/orby-coin/prices': fromHost(() => ok({ price: coins.price })),

    [`POST ${COIN_API}/orders`]: fromHost(({ customer: { cpf }, body }) => {
      const { conversionType, memberNumber, amountOrbyPoints, zovoZiveAmount } = body;
      if (memberNumber !== cpf || !body.cryptoCurrencyValueMoment || !coins.agreements.has(cpf)) return refused;
      const { convertFeePercentage, deconvertFeePercentage } = coins.fees;
      if (conversionType === 'PTSQUON') {
        // The upper limit is the smaller of 500,000 and the balance, so a member with fewer than
        // 1000 points can't convert at all.
        if (!isWhole(amountOrbyPoints, 1000, Math.min(500_000, orby.balances.get(cpf) ?? 0))) return refused;
        // The fee is taken before conversion. At 2 percent and a price of 250, 10,000 points leave
        // 9800 and buy 39,200,000 units.
        const bought = Math.round((afterFee(amountOrbyPoints, convertFeePercentage) * 1e6) / coins.price);
        return book(cpf, -amountOrbyPoints, bought, 'orby para Zovozive');
      }
      if (conversionType !== 'QUONPTS' || !isWhole(zovoZiveAmount, 1, coins.balances.get(cpf) ?? 0)) return refused;
      // Reverses the formula above: 39,200,000 units after the fee, at a price of 250, give 9800
      // points.
      const earned = Math.round((afterFee(zovoZiveAmount, deconvertFeePercentage) * coins.price) / 1e6);
      return book(cpf, earned, -zovoZiveAmount, 'Zovozive para orby');
    }),
  };
};
