/** A points transaction, as the loyalty back-end sends it. */
export interface TransactionRecord {
  /** Whether points were earned or spent. */
  readonly TypeCode?: string | null;
  readonly StatusCode?: string | null;
  readonly AcrlStatusCode?: string | null;
  readonly PartyName?: string | null;
  readonly AccrualedValue?: number | null;
  readonly RedemptionValue?: number | null;
  readonly Points?: number | null;
  /** Replaces the promotions' names. */
  readonly TransactionEO_AlternativeDescription_c?: string | null;
  readonly AccrualPromotionName?: string | null;
  readonly RedemptionPromotionName?: string | null;
}

const [EARNED, SPENT] = ['ORA_TXN_ACC', 'ORA_TXN_RED'];
const EXPIRED = 'ORA_LOY_EXPIRED';

/** Returns "add" or "subtraction"; an empty string if the record tells neither. */
export function getTypeOfTransaction({ TypeCode, RedemptionValue, AccrualedValue }: TransactionRecord = {}) {
  if (TypeCode === EARNED) return 'add';
  if (RedemptionValue) return 'subtraction';
  return AccrualedValue ? 'add' : '';
}

export function getTransactionState({ StatusCode, AcrlStatusCode }: TransactionRecord = {}) {
  if (StatusCode === 'ORA_TXN_STAT_CNCL') return 'canceled';
  return AcrlStatusCode === EXPIRED ? 'expired' : 'active';
}

/** The partner where the points were earned or spent. */
export const getTransactionVendor = ({ PartyName }: TransactionRecord = {}) => PartyName || 'Orby';

export function getValueOfTransaction({ TypeCode, AccrualedValue, RedemptionValue }: TransactionRecord = {}) {
  if (TypeCode === EARNED) return AccrualedValue ?? 0;
  // A corrected redemption has the right amount in `AccrualedValue`.
  return TypeCode === SPENT ? AccrualedValue || RedemptionValue || 0 : 0;
}

export function getTransactionDescription(transaction: TransactionRecord = {}) {
  const { TypeCode, AcrlStatusCode, Points, AccrualPromotionName, RedemptionPromotionName } = transaction;
  if (AcrlStatusCode === EXPIRED) return Points ? `orby expirado${Points > 1 ? 's' : ''}` : undefined;
  if (transaction.TransactionEO_AlternativeDescription_c) return transaction.TransactionEO_AlternativeDescription_c;
  if (TypeCode === EARNED) return AccrualPromotionName || '';
  return TypeCode === SPENT ? RedemptionPromotionName || AccrualPromotionName || '' : '';
}

/** Values for a line of the statement. */
export const getTransactionDataFormatted = (transaction: TransactionRecord = {}) => ({
  /** Partner whose logo is shown. */
  icon: transaction.PartyName,
  vendor: getTransactionVendor(transaction),
  typeOfTransaction: getTypeOfTransaction(transaction),
  transactionDetail: getTransactionDescription(transaction),
  transactionState: getTransactionState(transaction),
  valueOfTransaction: getValueOfTransaction(transaction),
});
