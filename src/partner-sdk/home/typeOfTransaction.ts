import type { Activity } from './TransactionProvider';

const isSet = (value: unknown) => value !== null && value !== 0;

/** Whether an activity earned or spent points; empty if the record doesn't say. */
export function getTypeOfTransaction({ TypeCode, RedemptionItems, AccrualItems }: Activity) {
  if (TypeCode === 'ORA_TXN_ACC') return 'add';
  if (RedemptionItems && isSet(RedemptionItems.Value)) return 'subtraction';
  if (AccrualItems && isSet(AccrualItems.AccrualedValue)) return 'add';
  return '';
}
