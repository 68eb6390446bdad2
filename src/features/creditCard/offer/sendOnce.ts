import { ZOVNurProposalStatusEnum } from '@/core/enums/ZOVNurProposalStatusEnum';
import { isRefused } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { watchSession } from '@/core/http/token';
import { delay } from '@/utils/delay';

import type { NurAcquireRequest } from './NurAcquireRequest';
import { NurService } from './NurService';
import { markProposal, readProposalMark } from './sentProposal';

/** Time that the back-end needs until journey and status include a new proposal. */
export const PROCESSING_MS = 6000;

const service = new NurService();

async function isProposalReceived() {
  const { proposalStatus } = requireValue(await service.getOffer(), 'content');
  return proposalStatus === ZOVNurProposalStatusEnum.FILLED || proposalStatus === ZOVNurProposalStatusEnum.APPROVED;
}

/** Retries once, after the back-end has had time to process the proposal. */
async function wasProposalReceived() {
  const hasEnded = watchSession();
  if (await isProposalReceived().catch(() => false)) return true;
  await delay(PROCESSING_MS);
  // After a sign-out the lookup would return the next customer's proposals.
  if (hasEnded()) throw new SessionEnded();
  return isProposalReceived().catch(() => false);
}

/**
 * Sends each proposal once, even if the response gets lost or the app is closed before it arrives, and the customer
 * sends it again.
 */
export async function sendOnce(request: NurAcquireRequest) {
  const former = await readProposalMark();
  const isOutcomeUnknown = former === 'in doubt';
  // Fails while the outcome of the last proposal is unknown.
  if (isOutcomeUnknown && (await isProposalReceived())) return;
  await markProposal('in doubt');
  try {
    await service.acquireCard(request);
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    // A refusal may mean that there already is a proposal.
    if ((isOutcomeUnknown || !isRefused(error)) && (await wasProposalReceived())) return;
    if (isRefused(error)) await markProposal(isOutcomeUnknown ? null : former);
    throw error;
  }
}
