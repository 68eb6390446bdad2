type Id = string | number;

export interface InstallmentOption {
  /** Null for the single payment. */
  readonly id: Id | null;
  /** Number of installments. */
  readonly quantity: number;
  /** In percent a month; null for the single payment. */
  readonly interestRate: number | null;
  /** Amounts are in reais. */
  readonly firstInstallment: number;
  readonly otherInstallments: number | null;
  readonly totalValue: number;
}

export interface BasketInstallments {
  readonly basketId: Id;
  readonly installmentOptions: readonly InstallmentOption[];
}

/** Ids of the selected options by basket. */
export type SelectedInstallments = ReadonlyMap<Id, InstallmentOption['id']>;

export const buildSingleInstallmentOptions = (value: number): readonly InstallmentOption[] => [
  { id: null, quantity: 1, interestRate: null, firstInstallment: value, otherInstallments: null, totalValue: value },
];
