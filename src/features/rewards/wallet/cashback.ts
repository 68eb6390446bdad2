import type { ZOVCashbackOrderEnum } from '@/core/enums/ZOVCashbackOrderEnum';

/** A movement of the cashback. */
export interface CashbackTransaction {
  readonly id: number;
  readonly description: string;
  /** "CREDIT" came back to the customer, "DEBIT" became a voucher. */
  readonly type: string;
  /** "YYYY/MM/DD". */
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
  /** Two at most. */
  readonly transactions?: readonly CashbackTransaction[];
}

export interface RedeemedVoucher {
  /** Nothing while it is being made. */
  readonly id?: string | number;
  /** In reais. */
  readonly value: number;
}

/** Which movements a request names, and in which order. */
export interface Movements {
  readonly status: string;
  readonly order: ZOVCashbackOrderEnum;
}
