/** A transaction of points, as the loyalty back-end records it. */
export interface TransactionRecord {
  /** Earned or spent. */
  readonly TypeCode?: string | null;
  readonly StatusCode?: string | null;
  readonly AcrlStatusCode?: string | null;
  readonly PartyName?: string | null;
  readonly AccrualedValue?: number | null;
  readonly RedemptionValue?: number | null;
  readonly Points?: number | null;
  /** In place of the promotions' names. */
  readonly TransactionEO_AlternativeDescription_c?: string | null;
  readonly AccrualPromotionName?: string | null;
  readonly RedemptionPromotionName?: string | null;
}

const [EARNED, SPENT] = ['ORA_TXN_ACC', 'ORA_TXN_RED'];
const EXPIRED = 'ORA_LOY_EXPIRED';

/** "add", "subtraction", or the empty text when the record doesn't say. */
export function getTypeOfTransaction({ TypeCode, RedemptionValue, AccrualedValue }: TransactionRecord = {}) {
  if (TypeCode === EARNED) return 'add';
  if (RedemptionValue) return 'subtraction';
  return AccrualedValue ? 'add' : '';
}

export function getTransactionState({ StatusCode, AcrlStatusCode }: TransactionRecord = {}) {
  if (StatusCode === 'ORA_TXN_STAT_CNCL') return 'canceled';
  return AcrlStatusCode === EXPIRED ? 'expired' : 'active';
}

/** Where it happened. */
export const getTransactionVendor = ({ PartyName }: TransactionRecord = {}) => PartyName || 'Orby';

export function getValueOfTransaction({ TypeCode, AccrualedValue, RedemptionValue }: TransactionRecord = {}) {
  if (TypeCode === EARNED) return AccrualedValue ?? 0;
  // The back-end corrects a redemption by the other value.
  return TypeCode === SPENT ? AccrualedValue || RedemptionValue || 0 : 0;
}

export function getTransactionDescription(transaction: TransactionRecord = {}) {
  const { TypeCode, AcrlStatusCode, Points, AccrualPromotionName, RedemptionPromotionName } = transaction;
  if (AcrlStatusCode === EXPIRED) return Points ? `orby expirado${Points > 1 ? 's' : ''}` : undefined;
  if (transaction.TransactionEO_AlternativeDescription_c) return transaction.TransactionEO_AlternativeDescription_c;
  if (TypeCode === EARNED) return AccrualPromotionName || '';
  return TypeCode === SPENT ? RedemptionPromotionName || AccrualPromotionName || '' : '';
}

/** What a line of a statement shows. */
export const getTransactionDataFormatted = (transaction: TransactionRecord = {}) => ({
  /** The partner whose logo stands for the line. */
  icon: transaction.PartyName,
  vendor: getTransactionVendor(transaction),
  typeOfTransaction: getTypeOfTransaction(transaction),
  transactionDetail: getTransactionDescription(transaction),
  transactionState: getTransactionState(transaction),
  valueOfTransaction: getValueOfTransaction(transaction),
});
