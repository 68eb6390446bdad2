import type { Activity } from './TransactionProvider';

/** Null and 0 mean that there is no amount; a missing field counts as set. */
const isSet = (value: unknown) => Number(value) !== 0;

/** Whether an activity earned or spent points; empty if the record doesn't say. */
export function getTypeOfTransaction({ TypeCode, RedemptionItems, AccrualItems }: Activity) {
  if (TypeCode === 'ORA_TXN_ACC') return 'add';
  if (RedemptionItems && isSet(RedemptionItems.Value)) return 'subtraction';
  if (AccrualItems && isSet(AccrualItems.AccrualedValue)) return 'add';
  return '';
}
