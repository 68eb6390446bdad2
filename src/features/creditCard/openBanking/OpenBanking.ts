/** The card as the card company tells it. */
export interface NurOpenBankingCard {
  readonly accountId: string;
  readonly name: string;
  readonly lastFourDigits: string;
  readonly creditBrand: string;
  /** A date. */
  readonly bestTransactionDate?: string;
  readonly dueDay?: number | string;
  /** In reais, like the next two. */
  readonly totalLimit?: number;
  readonly availableLimit?: number;
  readonly amountSpent?: number;
}

export interface NurStatement {
  readonly id: string;
  /** A date, like the due date. */
  readonly closing_date: string;
  /** Shown as it comes. */
  readonly payment_status: string;
  readonly due_date?: string;
  /** In reais. */
  readonly total_amount?: number;
  readonly minimum_amount?: number;
  /** The line to pay with; none when there is nothing to pay. */
  readonly barcode?: string | null;
  readonly pdf_url?: string | null;
}

export interface NurTransaction {
  /** Where it was bought. */
  readonly name?: string | null;
  /** In reais; a refund is below zero. */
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
