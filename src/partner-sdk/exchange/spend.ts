import type { Answer } from '../services/client';
import { proofOf } from '../services/memberChanges';
import { isDone, type Outcome, outcomeOf } from './outcome';
import { reloadBalance } from './reload';

/** The code that the member was asked for, what came with the question, and how the code was sent. */
export type Code = [code?: string, token?: string, transactionId?: string, capability?: string];

/** Proves that the member is there: by the device, or by the code. */
export const buildProof = async ([code, token, transactionId, capability]: Code) => ({
  ...(await proofOf(code, token, transactionId)),
  ...(capability && { Capability: capability }),
});

/** Spends this many points, and reads what became of it. */
export async function spend(
  points: number,
  send: () => Promise<Answer>,
  memberNumber: string,
  [, MFA_Token, MFA_TransactionID]: Code,
): Promise<Outcome> {
  const outcome = await outcomeOf(send, { MFA_Token, MFA_TransactionID });
  const { status, isUnknown, Authorized } = outcome;
  const balance = reloadBalance(memberNumber);
  if (isDone(outcome) || isUnknown || !status || Authorized !== undefined) return outcome;
  // Whether a refusal was about the points, only the balance tells.
  const { balance: left = points } = (await balance) ?? {};
  return left < points ? { ...outcome, lack: 'points' } : outcome;
}
