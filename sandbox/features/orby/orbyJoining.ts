import { fromHost, MEMBER_API, notFound } from '../../orby.ts';
import { type Feature, ok } from '../../routes.ts';

const RESENDS = 3;

/** Codes for the partner programme's operations, and customers who join it. */
export const orbyJoining: Feature = ({ orby }) => {
  const { fraudCheck } = orby;
  const resends = new Map<string, number>();
  return {
    // With a transaction: another code for the same operation. Without one: a code that proves the device.
    [`POST ${MEMBER_API}/fraud/analyse`]: fromHost(({ body }) => {
      const { Token, TransactionID, MobileNumber } = body;
      if (!TransactionID) return fraudCheck.holdUp(String(MobileNumber));
      const left = RESENDS - 1 - (resends.get(TransactionID) ?? 0);
      if (left < 0 || !fraudCheck.sendCode(TransactionID)) return notFound;
      resends.set(TransactionID, RESENDS - left);
      return ok({ Fraud: false, Authorized: false, Token, TransactionID, passcode_attempts_left: left });
    }),

    [`POST ${MEMBER_API}/fraud/fingerprint`]: fromHost(({ body }) => {
      const { Code, Token, TransactionID } = body;
      const proof = fraudCheck.proofOf({ MFA_Code: Code, MFA_Token: Token, MFA_TransactionID: TransactionID });
      return ok({ Authorized: proof !== 'wrong' });
    }),
  };
};
