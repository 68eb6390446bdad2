import type { ZOVCashbackOrderEnum } from '@/core/enums/ZOVCashbackOrderEnum';
import type { ZOVCashbackTransactionStatusEnum } from '@/core/enums/ZOVCashbackTransactionStatusEnum';
import type { ZOVCashbackTransactionTypeEnum } from '@/core/enums/ZOVCashbackTransactionTypeEnum';

/** A movement of the cashback. */
export interface CashbackTransaction {
  readonly id: number;
  readonly description: string;
  readonly type: ZOVCashbackTransactionTypeEnum;
  /** Formatted as "YYYY/MM/DD". */
  readonly date: string;
  readonly reversal?: boolean;
  readonly status?: ZOVCashbackTransactionStatusEnum;
  /** In reais. */
  readonly value: number;
}

export interface CashbackResume {
  /** In reais. */
  readonly balance?: number | null;
  /** At most two. */
  readonly transactions?: readonly CashbackTransaction[];
}

export interface RedeemedVoucher {
  /** Undefined while the voucher is being made. */
  readonly id?: string | number;
  /** In reais. */
  readonly value: number;
}

/** Filter and order of a list of movements. */
export interface Movements {
  readonly status: string;
  readonly order: ZOVCashbackOrderEnum;
}
