import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { getCustomerId } from '@/core/http/token';
import { StorageExpireService } from '@/core/storage/StorageExpireService';
import { StorageService } from '@/core/storage/StorageService';

/** Maximum time that the card company takes to decide. */
const DECISION_SECONDS = 45 * 24 * 60 * 60;

const { DATA_NUR_FORM, NUR_OFFER, NUR_PROPOSAL_SENT } = ZOVStorageEnum;

/** The latest proposal. */
export interface ProposalMark {
  readonly hasArrived: boolean;
  /** Time of the request in milliseconds; 0 once the back-end can't be working on it any more. */
  readonly sentAt: number;
}

/** Contains the customer's id, so that the mark outlasts a lost session: the same customer would request a second card. */
const markKey = () => `${NUR_PROPOSAL_SENT}_${getCustomerId()}`;

/** Reads the mark persisted on the device; null without a proposal. */
export const readProposalMark = () => StorageExpireService.getItem<ProposalMark>(markKey()).catch(() => null);

export const markProposal = (mark: ProposalMark | null) =>
  (mark
    ? StorageExpireService.setItem(markKey(), mark, DECISION_SECONDS)
    : StorageExpireService.removeItem(markKey())
  ).catch(() => {});

/** Clears the saved form and the cached offer, which are outdated once a proposal has arrived. */
export const markProposalSent = () =>
  Promise.allSettled([
    markProposal({ hasArrived: true, sentAt: 0 }),
    StorageService.remove(DATA_NUR_FORM),
    StorageExpireService.removeItem(NUR_OFFER),
  ]);

/** Whether a decision about a proposal may change the customer's journey at any time. */
export const isAwaitingDecision = async () => !!(await readProposalMark());
