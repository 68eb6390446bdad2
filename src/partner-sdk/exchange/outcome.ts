import { GrantRefused } from '@/platform/openId/openId';

import { isAlone } from '../config/environments';
import { type Answer, Refusal, RequestFailure } from '../services/client';
import { isOutage } from '../services/clients';
import { MemberLeft } from '../services/member';
import { report } from '../services/report';

const UNAUTHORIZED = 401;

/** What became of spent points or a cancellation. After a success it also has what the back-end told. */
export interface Outcome {
  /** Missing without an answer, and where a page has opened by itself. */
  readonly status?: number;
  /** It may have been done, or not: nobody may try again before having looked. */
  readonly isUnknown?: boolean;
  /** A page that has opened by itself says what is wrong. */
  readonly isTold?: boolean;
  /** Why nothing was exchanged, for the page with the button to tell. */
  readonly lack?: 'points' | 'sameBag' | 'bag' | 'samePrice' | 'price';
  /** Why an exchange was refused. */
  readonly code?: string;
  /** False while it waits for a code, which comes back with the next two. */
  readonly Authorized?: boolean;
  readonly MFA_Token?: string;
  readonly MFA_TransactionID?: string;
  /** The fraud check holds the member up. */
  readonly Fraud?: boolean;
  readonly [told: string]: any;
}

/** What the last refusal waits for. */
type Proof = Pick<Outcome, 'MFA_Token' | 'MFA_TransactionID'>;

export const isDone = ({ status = 0 }: Outcome) => status >= 200 && status < 300;

function refused({ status, data }: Refusal, proof: Proof): Outcome {
  if (isOutage(status)) return { isUnknown: true, isTold: true };
  if (status >= 500) return { status, isUnknown: true };
  if (status === 400) return { status, code: data?.event?.code, message: data?.event?.message };
  if (status !== 403 || !data) return { status };
  return {
    status,
    Authorized: data.Authorized,
    Fraud: data.Fraud,
    MFA_Token: data.Token || proof.MFA_Token,
    MFA_TransactionID: data.TransactionID || proof.MFA_TransactionID,
  };
}

/** Sends, and reads what became of it. It never fails. */
export async function outcomeOf(send: () => Promise<Answer<any>>, proof: Proof): Promise<Outcome> {
  try {
    const { status, data } = await send();
    return { ...data, status };
  } catch (error) {
    if (error instanceof Refusal) return refused(error, proof);
    if (error instanceof RequestFailure) {
      const { status } = error.response ?? {};
      if (!status) return { isUnknown: true };
      // The programme's own app opens no page when a sign-in that was just renewed is refused.
      return isAlone && status === UNAUTHORIZED ? { status } : { isTold: true, isUnknown: status >= 500 };
    }
    if (error instanceof MemberLeft || error instanceof GrantRefused) return { isTold: true };
    // Nothing was sent: the device's fingerprint can't be read, for one.
    report(error);
    return {};
  }
}
