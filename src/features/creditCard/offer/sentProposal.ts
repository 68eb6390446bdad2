import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { StorageExpireService } from '@/core/storage/StorageExpireService';
import { StorageService } from '@/core/storage/StorageService';

/** So long the card company may take to decide. */
const DECISION_SECONDS = 45 * 24 * 60 * 60;

const { DATA_NUR_FORM, NUR_OFFER, NUR_PROPOSAL_SENT } = ZOVStorageEnum;

/** The proposal has arrived: what was typed and what was known of the offer are of no more use. */
export const noteSentProposal = () =>
  Promise.allSettled([
    StorageExpireService.setItem(NUR_PROPOSAL_SENT, true, DECISION_SECONDS),
    StorageService.remove(DATA_NUR_FORM),
    StorageExpireService.removeItem(NUR_OFFER),
  ]);

/** Whether a proposal may be decided any time, which changes the customer's journey. */
export const isAwaitingDecision = async () =>
  !!(await StorageExpireService.getItem<boolean>(NUR_PROPOSAL_SENT).catch(() => null));
