/** Status of a voucher earned by inviting a friend. */
export const ZOVMgmHistoricItemType = { AVAILABLE: 'AVAILABLE', USED: 'USED', EXPIRED: 'EXPIRED' } as const;
export type ZOVMgmHistoricItemType = (typeof ZOVMgmHistoricItemType)[keyof typeof ZOVMgmHistoricItemType];
