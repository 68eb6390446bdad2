import { isRecentlySent, pendingOperations } from '@/platform/storage/pendingOperations';

import { readMemberNumber } from './member';
import { navigationRef } from './navigation';

// Operations are what spends points or gives them back: exchanges, transfers, conversions and cancellations.

/** Pages that show the outcome of an operation. */
const outcomePages = /^(Success|P2PSuccess|ZovoZiveConversionSucess|ErrorStatus)/;
export const isOutcomeShown = () => outcomePages.test(navigationRef.getCurrentRoute()?.name ?? '');

let running = 0;
/** Whether a failed request in the background must open no page: it would cover an operation or its outcome. */
export const isOperationShown = () => running > 0 || isOutcomeShown();

/** Runs an operation whose outcome the caller shows. */
export async function runOperation<T>(run: () => Promise<T>) {
  running++;
  try {
    return await run();
  } finally {
    running--;
  }
}

export const BAG_PAYMENT = 'bag';

interface SentOperation {
  readonly sentAt: number;
  /** The member's points before the request. Undefined if they weren't loaded: cancellations don't need them. */
  readonly points?: number;
}

/** Operations that were sent and have no outcome yet. */
export const sentOperations = pendingOperations<SentOperation>('partner', readMemberNumber);

/** Whether the last request for this operation may still be carried out. */
export async function mayStillRun(id: string) {
  const sent = (await sentOperations.restore()).get(id);
  return !!sent && isRecentlySent(sent.sentAt);
}
