import type { ApiResponse } from '../services/client';
import { type Capability, proofOf } from '../services/memberChanges';
import { isDone, type Outcome, submitOnce } from './outcome';
import { reloadBalance } from './reload';

/** The entered code with the values that came with the request for it, and how the code was sent. */
export type Code = [code?: string, token?: string, transactionId?: string, capability?: Capability];

/** Proof for the fraud check: the confirmation code if there is one, otherwise the device's fingerprint. */
export const buildProof = async ([code, token, transactionId, capability]: Code) => ({
  ...(await proofOf(code, token, transactionId)),
  ...(capability && { Capability: capability }),
});

/** Sends an operation that spends `points`, and reloads the balance. */
export async function spend(
  id: string,
  points: number,
  send: () => Promise<ApiResponse>,
  memberNumber: string,
  [, MFA_Token, MFA_TransactionID]: Code,
): Promise<Outcome> {
  const outcome = await submitOnce(id, send, { MFA_Token, MFA_TransactionID });
  const { status, isUnknown, Authorized } = outcome;
  // A failure to load the balance would cover the page for the code.
  if (Authorized === false) return outcome;
  const balance = reloadBalance(memberNumber);
  if (isDone(outcome) || isUnknown || !status) return outcome;
  // The refusal itself doesn't tell whether the member had too few points; the balance does.
  const { balance: left = points } = (await balance) ?? {};
  return left < points ? { ...outcome, obstacle: 'lowBalance' } : outcome;
}
