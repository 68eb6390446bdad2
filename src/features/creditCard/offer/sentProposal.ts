import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { StorageExpireService } from '@/core/storage/StorageExpireService';
import { StorageService } from '@/core/storage/StorageService';

/** So long the card company may take to decide. */
const DECISION_SECONDS = 45 * 24 * 60 * 60;

const { DATA_NUR_FORM, NUR_OFFER, NUR_PROPOSAL_SENT } = ZOVStorageEnum;

/** The latest proposal: it has arrived, or nobody knows yet whether it has. */
export type ProposalMark = 'arrived' | 'in doubt';

/** The mark that the device keeps, also while the app is closed; null without a proposal. */
export const readProposalMark = () => StorageExpireService.getItem<ProposalMark>(NUR_PROPOSAL_SENT).catch(() => null);

export const markProposal = (mark: ProposalMark | null) =>
  (mark
    ? StorageExpireService.setItem(NUR_PROPOSAL_SENT, mark, DECISION_SECONDS)
    : StorageExpireService.removeItem(NUR_PROPOSAL_SENT)
  ).catch(() => {});

/** The proposal has arrived: what was typed and what was known of the offer are of no more use. */
export const markProposalSent = () =>
  Promise.allSettled([
    markProposal('arrived'),
    StorageService.remove(DATA_NUR_FORM),
    StorageExpireService.removeItem(NUR_OFFER),
  ]);

/** Whether a proposal may be decided any time, which changes the customer's journey. */
export const isAwaitingDecision = async () => !!(await readProposalMark());
