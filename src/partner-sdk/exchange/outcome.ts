import { GrantRefused } from '@/platform/openId/openId';
import { unlessRunning } from '@/platform/storage/otherWindows';
import { isRecentlySent } from '@/platform/storage/pendingOperations';

import { isStandalone } from '../config/environments';
import { type ApiResponse, HttpError, isUnclear, RequestFailure, statusOf } from '../services/client';
import { MemberLeft, readMemberNumber } from '../services/member';
import { getCurrentVisit } from '../services/navigation';
import { sentOperations } from '../services/operations';
import { report } from '../services/report';
import type { BagItem } from '../store/bag';
import { orbyStore } from '../store/orbyStore';
import { reloadBalance } from './reload';

const UNAUTHORIZED = 401;

/** Response to an exchange: of the whole bag, or of a single prize. */
interface ExchangeResponse {
  readonly voucherNumber?: string;
  readonly Order?: string;
  readonly OrderDate?: string;
  readonly creationDate?: string;
  readonly voucherStatusCode?: string;
  readonly voucherCustomStatus?: string;
}

/** Outcome of spending points or of a cancellation. After a success it includes the fields of the response. */
export interface Outcome extends ExchangeResponse {
  /** Undefined without a response. */
  readonly status?: number;
  /** The request may have been carried out. No retry until the member has checked. */
  readonly isUnknown?: boolean;
  /** The client has already opened a page with the error. */
  readonly hasErrorPage?: boolean;
  /** Why nothing was exchanged; shown beside the button. */
  readonly obstacle?: 'lowBalance' | 'bagChanged' | 'bagUnavailable' | 'priceChanged' | 'priceUnavailable';
  /** The back-end's code and message for a refused request. */
  readonly code?: string;
  readonly message?: string;
  /** False if a confirmation code is required; it is sent back with the next two fields. */
  readonly Authorized?: boolean;
  readonly MFA_Token?: string;
  readonly MFA_TransactionID?: string;
  /** The fraud check has blocked the member. */
  readonly Fraud?: boolean;
  /** Content of an exchanged bag. */
  readonly items?: readonly BagItem[];
  readonly cartAmount?: number;
}

/** Token and transaction of the request for a confirmation code. */
type Proof = Pick<Outcome, 'MFA_Token' | 'MFA_TransactionID'>;

export const isDone = ({ status = 0 }: Outcome) => status >= 200 && status < 300;

function refused({ status, data }: HttpError, proof: Proof): Outcome {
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

/** Sends the request and converts the response to an outcome. Never rejects. */
async function outcomeOf(send: () => Promise<ApiResponse>, proof: Proof): Promise<Outcome> {
  try {
    const { status, data } = await send();
    return { ...(data as ExchangeResponse | undefined), status };
  } catch (error) {
    if (isUnclear(error)) return { isUnknown: true };
    if (error instanceof HttpError) return refused(error, proof);
    if (error instanceof RequestFailure) {
      // In the standalone app a 401 after the renewal opens no page.
      const status = statusOf(error);
      return isStandalone && status === UNAUTHORIZED ? { status } : { hasErrorPage: true };
    }
    if (error instanceof GrantRefused) return { hasErrorPage: true };
    // The response is dropped when the session ends meanwhile.
    if (error instanceof MemberLeft) return { hasErrorPage: true, isUnknown: true };
    // The request wasn't sent, for example because the fingerprint couldn't be read.
    report(error);
    return {};
  }
}

const HOUR_MS = 60 * 60 * 1000;

/**
 * Whether the last request may have been carried out after the member looked for its result: it may still run, or the
 * points have changed since. Changed points are reported once, so that the member can repeat the operation on purpose.
 */
async function isLastUnclear(id: string) {
  const last = (await sentOperations.restore()).get(id);
  if (!last || Math.abs(Date.now() - last.sentAt) > HOUR_MS) return false;
  if (isRecentlySent(last.sentAt)) return true;
  if (last.points === undefined) return false;
  const current = await reloadBalance(await readMemberNumber());
  // The record stays: the next attempt must compare the points.
  if (!current) return true;
  if (current.balance === last.points) return false;
  await sentOperations.remove(id);
  return true;
}

async function submit(id: string, send: () => Promise<ApiResponse>, proof: Proof): Promise<Outcome> {
  if (await isLastUnclear(id)) return { isUnknown: true };
  const visit = getCurrentVisit();
  const { balance, balanceFormated } = orbyStore.getState().balance;
  const points = balanceFormated ? balance : undefined;
  await sentOperations.save(id, { sentAt: Date.now(), points });
  const outcome = await outcomeOf(send, proof);
  const isSeen = !outcome.isUnknown && !(isDone(outcome) && visit.hasEnded());
  if (isSeen) await sentOperations.remove(id);
  // The minute begins anew, since the client may have waited for a response that long. The record of a member who has
  // left stays as it is.
  else if (!outcome.hasErrorPage) await sentOperations.save(id, { sentAt: Date.now(), points });
  return outcome;
}

/**
 * Sends an operation that must not run twice. If the member hasn't seen the outcome of its last request, it isn't sent
 * again within a minute, also after a restart or in another window.
 */
export const submitOnce = async (...operation: Parameters<typeof submit>): Promise<Outcome> =>
  // The record alone reaches other windows with a delay.
  (await unlessRunning(`partner ${operation[0]}`, () => submit(...operation))) ?? { isUnknown: true };
