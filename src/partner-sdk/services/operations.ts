import { isRecentlySent, pendingOperations } from '@/platform/storage/pendingOperations';

import { readMemberNumber } from './member';

export const BAG_PAYMENT = 'bag';

/**
 * Operations that were sent and have no outcome yet: exchanges, transfers, conversions and cancellations, which spend
 * points or give them back.
 */
export const sentOperations = pendingOperations<{ readonly sentAt: number }>('partner', readMemberNumber);

/** Whether the last request for this operation may still be carried out. */
export async function mayStillRun(id: string) {
  const sent = (await sentOperations.restore()).get(id);
  return !!sent && isRecentlySent(sent.sentAt);
}
