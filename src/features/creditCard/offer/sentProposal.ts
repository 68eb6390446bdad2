import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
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

/** Reads the mark persisted on the device; null without a proposal. */
export const readProposalMark = () => StorageExpireService.getItem<ProposalMark>(NUR_PROPOSAL_SENT).catch(() => null);

export const markProposal = (mark: ProposalMark | null) =>
  (mark
    ? StorageExpireService.setItem(NUR_PROPOSAL_SENT, mark, DECISION_SECONDS)
    : StorageExpireService.removeItem(NUR_PROPOSAL_SENT)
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
