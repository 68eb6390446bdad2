import { ZOVNurProposalStatusEnum } from '@/core/enums/ZOVNurProposalStatusEnum';
import { isRefused } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { watchSession } from '@/core/http/token';
import { delay } from '@/utils/delay';

import type { NurAcquireRequest } from './NurAcquireRequest';
import { NurService } from './NurService';
import { markProposal, readProposalMark } from './sentProposal';

/** The back-end takes so long until journey and status tell of a proposal. */
export const PROCESSING_MS = 6000;

const service = new NurService();

async function isProposalReceived() {
  const { proposalStatus } = requireValue(await service.getOffer(), 'content');
  return proposalStatus === ZOVNurProposalStatusEnum.FILLED || proposalStatus === ZOVNurProposalStatusEnum.APPROVED;
}

/** Asks again once the back-end must know. */
async function wasProposalReceived() {
  const hasEnded = watchSession();
  if (await isProposalReceived().catch(() => false)) return true;
  await delay(PROCESSING_MS);
  // The next customer's proposals are none of this one's business.
  if (hasEnded()) throw new SessionEnded();
  return isProposalReceived().catch(() => false);
}

/**
 * Sends each proposal once, although an answer may get lost, or the app be closed before it comes, and the customer send
 * it again.
 */
export async function sendOnce(request: NurAcquireRequest) {
  const former = await readProposalMark();
  const isOutcomeUnknown = former === 'in doubt';
  // Fails as long as nobody knows what became of it.
  if (isOutcomeUnknown && (await isProposalReceived())) return;
  await markProposal('in doubt');
  try {
    await service.acquireCard(request);
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    // A refusal may mean that there is one already.
    if ((isOutcomeUnknown || !isRefused(error)) && (await wasProposalReceived())) return;
    if (isRefused(error)) await markProposal(isOutcomeUnknown ? null : former);
    throw error;
  }
}
