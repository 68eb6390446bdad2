import type { Texts } from '../../Texts';

export const invoiceCommon = {} satisfies Texts;
