/*
 * Exchanges points for prizes and gives them back on cancellation. Paying for the cart and
 * redeeming a single voucher both reduce their request to a list of `Wanted` and hand it to
 * `exchange`, which runs every check before it books points and adds the order. Each passes a
 * `tell` function that shapes the answer from the finished order. Cancellation runs the other way:
 * it cancels the voucher first and then returns its points.
 */
import type { Offer, Prize } from '../../data/orby/prizes.ts';
import { fraud } from '../../fraudCheck.ts';
import { bookPoints, fromHost, MEMBER_API, notFound } from '../../orby.ts';
import { withCartToken } from '../../orbyBags.ts';
import type { OrbyOrder } from '../../orbyExchanges.ts';
import { type Answer, type Feature, ok } from '../../routes.ts';

interface Wanted {
  readonly prize: Prize;
  readonly offer: Offer;
  readonly quantity: number;
}

const refused = (code: string): Answer => ({ status: 400, body: { event: { code } } });
const [DAILY_LIMIT, INVALID, TOO_FEW_POINTS] = ['OB0100', 'OB0101', 'OB0102'];

/** Exchanges of points for prizes, and their cancellation. */
export const orbyRedemption: Feature = ({ orby }) => {
  const { members, balances, bags, exchanges, prizes, fraudCheck } = orby;

  /** Each call is a new exchange: repeated requests aren't recognised. */
  function exchange(cpf: string, wanted: readonly Wanted[], body: any, tell: (order: OrbyOrder) => object): Answer {
    // One prize with an obstacle holds up the whole order, whatever else is in it.
    const obstacles = new Set(wanted.map(({ prize }) => prize.obstacle));
    if (obstacles.has('dailyLimit')) return refused(DAILY_LIMIT);
    // Two pieces at 300 points and one at 500 make 1,100; with a balance of 1,000 the whole
    // exchange is refused, not just a part of it.
    const points = wanted.reduce((sum, { offer, quantity }) => sum + offer.points * quantity, 0);
    // Comes before the code is requested, so a member isn't asked to confirm an exchange that they
    // can't pay for. A missing balance counts as 0.
    if (points > (balances.get(cpf) ?? 0)) return refused(TOO_FEW_POINTS);
    if (obstacles.has('fraud')) return fraud;
    const proof = fraudCheck.proofOf(body);
    if (proof === 'wrong') return fraudCheck.refusal(body.MFA_TransactionID, body.MFA_Token);
    if (obstacles.has('code') && !proof) return fraudCheck.requireCode(members.get(cpf)!.Phone_c);
    // Books each line by itself, as a negative amount, so the statement names every prize.
    for (const { prize, offer, quantity } of wanted)
      bookPoints(orby, cpf, -offer.points * quantity, 'Troca', prize.name);
    // The order gets one SKU per piece: two of A and one of B become A, A, B. `tell` runs only
    // now, with the order already added.
    return ok(
      tell(
        exchanges.add(
          cpf,
          wanted.flatMap(({ offer, quantity }) => Array(quantity).fill(offer.sku)),
        ),
      ),
    );
  }

  return {
    [`POST ${MEMBER_API}/cart/payment/`]: withCartToken(orby, ({ member, body }) => {
      const cpf = member.MemberNumber;
      const lines = bags.linesOf(cpf);
      if (!lines.length || !Array.isArray(body?.coupons)) return refused(INVALID);
      // The bag is emptied inside `tell`, so a refusal or a request for a code leaves it as it was
      // for the next try.
      return exchange(cpf, lines, body, ({ number, createdAt, items }) => {
        bags.empty(cpf);
        return { voucherNumber: items[0]!.voucherNumber, Order: number, OrderDate: createdAt };
      });
    }),

    [`POST ${MEMBER_API}/voucher/redemption/`]: fromHost(({ customer, body }) => {
      const prize = prizes.find(({ id }) => id === body?.ProductNumber);
      // Searches only the offers of the prize named, so an SKU of another prize is refused like
      // one that is sold out.
      const offer = prize?.offers.find(({ sku, isSoldOut }) => sku === body.SKU && !isSoldOut);
      if (!prize || !offer || body.MemberNumber !== customer.cpf) return refused(INVALID);
      // The number must be 55 and 11 more digits, 13 in all, without spaces or signs.
      if (prize.needsPhone && !/^55\d{11}$/.test(body.AdditionalInfo1?.MobileNumberDest ?? '')) return refused(INVALID);
      return exchange(customer.cpf, [{ prize, offer, quantity: 1 }], body, ({ createdAt, items }) => ({
        voucherNumber: items[0]!.voucherNumber,
        creationDate: createdAt,
        voucherStatusCode: 'PAYMENT_APPROVED',
        voucherCustomStatus: 'Troca concluída',
      }));
    }),

    // Cancelling an exchange that required a code requires one as well.
    [`POST ${MEMBER_API}/voucher/cancellation`]: fromHost(({ customer, body }) => {
      const { cpf } = customer;
      const item = exchanges.itemsOf(cpf).find(({ voucherNumber }) => voucherNumber === body?.VoucherNumber);
      if (!item || body.MemberNumber !== cpf) return notFound;
      const proof = fraudCheck.proofOf(body);
      if (proof === 'wrong') return fraudCheck.refusal(body.MFA_TransactionID, body.MFA_Token);
      if (item.prize.obstacle === 'code' && !proof) return fraudCheck.requireCode(members.get(cpf)!.Phone_c);
      // Points go back only after the cancellation has succeeded; booking them first would credit
      // a voucher that can't be cancelled.
      if (!exchanges.cancel(cpf, item.voucherNumber)) return refused(INVALID);
      bookPoints(orby, cpf, item.offer.points, 'Estorno', item.prize.name);
      return ok({ Cancelled: true });
    }),
  };
};
