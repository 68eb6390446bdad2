/*
 * Checks the statement line for a table of transaction records. Each row pairs a record with the
 * five values that `shown` picks from the result, so one row covers type, state, vendor, amount
 * and description together.
 */
import { getTransactionDataFormatted, type TransactionRecord } from './transactionData';

const [earned, spent] = [{ TypeCode: 'ORA_TXN_ACC' }, { TypeCode: 'ORA_TXN_RED' }];
const expired = { ...earned, AcrlStatusCode: 'ORA_LOY_EXPIRED' };

// Without a `TypeCode`, a redemption of 30 still gives 'subtraction', but the amount is 0. With
// the spent code, an `AccrualedValue` of 20 wins over the 30.
test.each<[TransactionRecord | undefined, ReturnType<typeof shown>]>([
  [undefined, ['', 'active', 'Orby', 0, '']],
  [{ ...earned, AccrualedValue: 0, AccrualPromotionName: 'Bônus' }, ['add', 'active', 'Orby', 0, 'Bônus']],
  [{ RedemptionValue: 30, PartyName: 'Ruvena' }, ['subtraction', 'active', 'Ruvena', 0, '']],
  [{ ...spent, RedemptionValue: 30, AccrualedValue: 20 }, ['subtraction', 'active', 'Orby', 20, '']],
  [{ ...spent, AccrualPromotionName: 'Troca' }, ['', 'active', 'Orby', 0, 'Troca']],
  [{ ...expired, Points: 1 }, ['add', 'expired', 'Orby', 0, 'orby expirado']],
  [{ ...expired, Points: 2, StatusCode: 'ORA_TXN_STAT_CNCL' }, ['add', 'canceled', 'Orby', 0, 'orby expirados']],
  [expired, ['add', 'expired', 'Orby', 0, undefined]],
])('shows %j as %j', (transaction, line) => expect(shown(transaction)).toEqual(line));

/**
 * The order of this tuple must match the columns of the table.
 */
function shown(transaction: TransactionRecord | undefined) {
  const line = getTransactionDataFormatted(transaction);
  return [
    line.typeOfTransaction,
    line.transactionState,
    line.vendor,
    line.valueOfTransaction,
    line.transactionDetail,
  ] as const;
}
