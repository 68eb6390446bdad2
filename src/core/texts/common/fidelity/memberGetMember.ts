import type { Texts } from '../../Texts';

export const memberGetMember: Texts = {
  'mgm:historic:title': 'Extrato de Vale Compra',
};
