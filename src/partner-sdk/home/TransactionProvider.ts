import { createProvider } from '../providers/createProvider';

export interface Transactions {
  /** Loads what expires next. */
  getPointsToExpire(): Promise<void>;
  pointsToExpireData: readonly { readonly AccrualedTotal: number; readonly ExpirationDt: string }[];
}

export const [TransactionProvider, useTransaction] = createProvider((): Partial<Transactions> => ({}));
