/*
 * Portuguese texts that ask a customer to update an address outside the delivery radius; a blank
 * line sets the question apart.
 */
import type { Texts } from '../../Texts';

export const deliverySameHour = {
  'delivery:update-address': 'Atualize seu endereço',
  'delivery:update-address:confirm': 'Atualizar Endereço',
  'delivery:update-address:question':
    'Vimos que você está na área de entrega de Zazazove Zuzeruz, mas seu endereço cadastrado está fora do raio.\n\nGostaria de mudar para seu endereço atual?',
} satisfies Texts;
