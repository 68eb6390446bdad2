import { call, delay, put } from 'typed-redux-saga';

import { ZOVNurProposalStatusEnum } from '@/core/enums/ZOVNurProposalStatusEnum';
import { demand } from '@/core/http/demand';
import { isRefused } from '@/core/http/refusal';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';

import { type acquireCard, acquireCardSuccess, fetchOfferFailure, fetchOfferSuccess } from './actions';
import { fetchAndStoreJourney } from './journeySaga';
import type { NurAcquireRequest } from './NurAcquireRequest';
import { NurService } from './NurService';
import { noteSentProposal } from './sentProposal';

/** The back-end takes so long until journey and status tell of the proposal. */
const PROCESSING_MS = 6000;

const service = new NurService();

async function hasArrived() {
  const { proposalStatus } = demand(await service.getOffer(), 'content');
  return proposalStatus === ZOVNurProposalStatusEnum.FILLED || proposalStatus === ZOVNurProposalStatusEnum.APPROVED;
}

/** Sends each proposal once, although an answer may get lost and the customer send it again. */
function proposalSender() {
  /** The customer whose last proposal may have arrived. */
  let inDoubt: string | undefined;
  return async function sendOnce(customer: string, request: NurAcquireRequest) {
    if (inDoubt !== customer || !(await hasArrived())) {
      try {
        await service.acquireCard(request);
      } catch (error) {
        inDoubt = isRefused(error) ? undefined : customer;
        if (!inDoubt || !(await hasArrived().catch(() => false))) throw error;
      }
    }
    inDoubt = undefined;
  };
}
const sendOnce = proposalSender();

export function* handleAcquireCard({ payload }: ReturnType<typeof acquireCard>) {
  const customer = yield* select(selectUser);
  yield* call(sendOnce, String(customer?.id), payload);
  yield* put(acquireCardSuccess());
}

function* handleFetchOffer() {
  yield* put(fetchOfferSuccess(demand(yield* call([service, service.getOffer]), 'content')));
}
export const fetchAndStoreOffer = guarded(handleFetchOffer, fetchOfferFailure);

/** What becomes of a proposal that has arrived. */
export function* followProposal() {
  yield* call(noteSentProposal);
  yield* delay(PROCESSING_MS);
  yield* call(fetchAndStoreJourney);
  yield* call(fetchAndStoreOffer);
}
