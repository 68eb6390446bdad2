/*
 * Holds the title of the purchase voucher statement screen.
 */
import type { Texts } from '../../Texts';

export const memberGetMember = {
  'mgm:historic:title': 'Extrato de Vale Compra',
} satisfies Texts;
