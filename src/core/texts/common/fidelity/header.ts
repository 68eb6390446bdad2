/*
 * Supplies header prompts for when no address or delivery option is set.
 */
import type { Texts } from '../../Texts';

export const header = {
  'header-delivery:no-address': 'Cadastrar endereço',
  'header-delivery:no-delivery-option-selected': 'Definir entrega',
} satisfies Texts;
