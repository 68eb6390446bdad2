/*
 * Moves points from the signed-in member to another active member and records visits to partners'
 * stores. A client can first ask for the recipient's name, but the transfer checks the recipient
 * again by itself. Certain amounts bring about fixed outcomes, so limits, fraud and confirmation
 * codes can be tried without any history of transfers.
 */
import { fraud } from '../../fraudCheck.ts';
import { bookPoints, fromHost, MEMBER_API, notFound } from '../../orby.ts';
import { type Answer, type Feature, ok } from '../../routes.ts';

/** Amounts that exceed a limit, for tests. */
const limits: Readonly<Record<number, readonly [code: string, message: string]>> = {
  9000: ['OB0021', 'Você pode enviar até 8.000 orby de uma vez.'],
  9001: ['OB0030', 'Você já fez 3 envios este mês.'],
};
/**
 * A transfer of 7000 points requires a code, and one of 6666 is answered as fraud.
 */
const [WITH_CODE, HELD] = [7000, 6666];

/**
 * Only for amounts that are keys of `limits`; any other would fail on the destructuring.
 */
const limited = (points: number): Answer => {
  const [code, message] = limits[points]!;
  return { status: 400, body: { event: { code, message } } };
};

declare module '../../orby.ts' {
  interface Orby {
    /** Visits to partners' online stores. */
    readonly storeVisits: { readonly cpf: string; readonly partner: string }[];
  }
}

/** Transfers of points between members. */
export const orbyTransfers: Feature = ({ orby }) => {
  const { members, balances, fraudCheck } = orby;
  const mayReceive = (cpf: string) => members.get(cpf)?.StatusCode === 'ORA_MEM_STATUS_ACTIVE';
  // The sign of `value` picks the wording, and `other` is the opposite side, whose first name
  // appears in the entry. It must be a member.
  const book = (cpf: string, value: number, other: string) => {
    const { FirstName } = members.get(other)!;
    if (value > 0) bookPoints(orby, cpf, value, 'Recebimento', `Presente de ${FirstName}`);
    else bookPoints(orby, cpf, value, 'Envio', `Presente para ${FirstName}`);
  };
  return {
    [`GET ${MEMBER_API}/pointsTransferValidation/:cpf`]: fromHost(({ query }) => {
      // The recipient is taken from the query, not from the path.
      const cpf = query.get('ToMemberNumber') ?? '';
      if (!mayReceive(cpf)) return notFound;
      const { FirstName, LastName } = members.get(cpf)!;
      return ok({ Checked: true, FirstName, LastName });
    }),

    [`POST ${MEMBER_API}/pointsTransfer`]: fromHost(({ customer, body }) => {
      const { MemberNumber: from, ToMemberNumber: to } = body;
      const points = Number(body.Points);
      if (from !== customer.cpf || from === to || !mayReceive(to)) return { status: 422, body: {} };
      // A missing amount becomes NaN and an empty text 0, so both are refused here, as are
      // fractions and negative amounts.
      if (!Number.isInteger(points) || points < 1 || points > (balances.get(from) ?? 0))
        return { status: 422, body: {} };
      // The test amounts come after the check of the balance, so trying 9000 takes a member with
      // at least 9000 points.
      if (points in limits) return limited(points);
      if (points === HELD) return fraud;
      const proof = fraudCheck.proofOf(body);
      if (proof === 'wrong') return fraudCheck.refusal(body.MFA_TransactionID, body.MFA_Token);
      if (points === WITH_CODE && !proof) return fraudCheck.requireCode(members.get(from)!.Phone_c);
      // Both entries are booked only after every check has passed, so a refused transfer changes
      // neither balance. For 50 points the sender gets -50 and the recipient +50.
      book(from, -points, to);
      book(to, points, from);
      return ok({});
    }),

    // Records the visit, so that the store can credit points for the purchase.
    [`POST ${MEMBER_API}/create-partner-redirect`]: fromHost(({ customer, body }) => {
      if (body.memberId !== customer.cpf || !body.partner) return { status: 422, body: {} };
      orby.storeVisits.push({ cpf: customer.cpf, partner: body.partner });
      return ok({ created: true });
    }),
  };
};
