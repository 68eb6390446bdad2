import { ZOVNurProposalStatusEnum } from '@/core/enums/ZOVNurProposalStatusEnum';
import { isFinallyRefused, mayStillRun } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { watchSession } from '@/core/http/token';
import { isRecentlySent } from '@/platform/storage/pendingOperations';
import { delay } from '@/utils/delay';

import type { NurAcquireRequest } from './NurAcquireRequest';
import { NurService } from './NurService';
import { markProposal, readProposalMark } from './sentProposal';

/** Time that the back-end needs until journey and status include a new proposal. */
export const PROCESSING_MS = 6000;

const service = new NurService();

/** Whether the back-end has the proposal; undefined when the lookup failed. */
async function isProposalReceived() {
  try {
    const { proposalStatus } = requireValue(await service.getOffer(), 'content');
    return proposalStatus === ZOVNurProposalStatusEnum.FILLED || proposalStatus === ZOVNurProposalStatusEnum.APPROVED;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    return undefined;
  }
}

/** Retries once, after the back-end has had time to process the proposal. */
async function wasProposalReceived() {
  const hasEnded = watchSession();
  if (await isProposalReceived()) return true;
  await delay(PROCESSING_MS);
  // After a sign-out the lookup would return the next customer's proposals.
  if (hasEnded()) throw new SessionEnded();
  return isProposalReceived();
}

/** Whether the last proposal has arrived; undefined while the back-end may still be working on it, or can't be asked. */
export async function findLastProposal() {
  const last = await readProposalMark();
  const isReceived = await isProposalReceived();
  return isReceived || !isRecentlySent(last?.sentAt ?? 0) ? isReceived : undefined;
}

/**
 * Sends each proposal once, even if the response gets lost or the app is closed before it arrives, and the customer
 * sends it again. Resolves to true once the proposal has arrived, and to undefined while nobody knows.
 */
export async function sendOnce(request: NurAcquireRequest) {
  const former = await readProposalMark();
  const isRepeated = !!former && !former.hasArrived;
  const isReceived = isRepeated && (await findLastProposal());
  if (isReceived !== false) return isReceived;
  const sentAt = Date.now();
  await markProposal({ hasArrived: false, sentAt });
  try {
    await service.acquireCard(request);
    return true;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    // A refusal may mean that there already is a proposal.
    const isFound = (isRepeated || !isFinallyRefused(error)) && (await wasProposalReceived());
    if (isFound) return true;
    if (isFinallyRefused(error)) await markProposal(isRepeated ? null : former);
    else if (isFound === undefined || mayStillRun(error)) return undefined;
    else await markProposal({ hasArrived: false, sentAt: 0 });
    throw error;
  }
}
