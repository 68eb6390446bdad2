import type { ZOVCashbackOrderEnum } from '@/core/enums/ZOVCashbackOrderEnum';

/** A movement of the cashback. */
export interface CashbackTransaction {
  readonly id: number;
  readonly description: string;
  /** "CREDIT" for cashback that was earned, "DEBIT" for cashback that became a voucher. */
  readonly type: string;
  /** Formatted as "YYYY/MM/DD". */
  readonly date: string;
  readonly reversal?: boolean;
  /** One of `ZOVCashbackTransactionStatusEnum`. */
  readonly status?: string;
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
