/*
 * Explains why an address name was refused, with separate messages for an invalid name and a
 * duplicated one.
 */
import type { Texts } from '../../Texts';

export const myAddresses = {
  'my-address:invalid-address-name': 'Nome do endereço inválido',
  'my-address:invalid-address-duplicated-name':
    'Os endereços cadastrados não podem ter o mesmo nome. Por favor, digite um novo nome e tente novamente.',
} satisfies Texts;
