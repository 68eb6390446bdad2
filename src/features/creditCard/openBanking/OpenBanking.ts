/** The customer's card, as the card company sends it. */
export interface NurOpenBankingCard {
  readonly accountId: string;
  readonly name: string;
  readonly lastFourDigits: string;
  readonly creditBrand: string;
  /** ISO date. */
  readonly bestTransactionDate?: string;
  readonly dueDay?: number | string;
  /** In reais, like the next two fields. */
  readonly totalLimit?: number;
  readonly availableLimit?: number;
  readonly amountSpent?: number;
}

export interface NurStatement {
  readonly id: string;
  /** ISO date, like `due_date`. */
  readonly closing_date: string;
  /** Shown unchanged. */
  readonly payment_status: string;
  readonly due_date?: string;
  /** In reais. */
  readonly total_amount?: number;
  readonly minimum_amount?: number;
  /** Payment code; empty when there is nothing to pay. */
  readonly barcode?: string | null;
  readonly pdf_url?: string | null;
}

export interface NurTransaction {
  /** Name of the shop. */
  readonly name?: string | null;
  /** In reais; negative for a refund. */
  readonly brl_amount: number;
  readonly date: string;
}

export interface NurPage<T> {
  readonly data?: readonly T[];
}

export interface Question {
  readonly question: string;
  readonly answer: string;
}
