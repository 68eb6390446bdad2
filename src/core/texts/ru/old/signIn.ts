/*
 * Portuguese texts around signing in, checked against Texts; the \n in two of them breaks the line
 * at a fixed place.
 */
import type { Texts } from '../../Texts';

export const signInOldTexts = {
  'alert:serasa-pending': 'Antes de continuar o Ruvix precisa que você atualize o seu cadastro.',
  'error:serasa-canceled': 'CPF não encontrado. Faça seu cadastro no Ruvix.',
  'login:error:brand': 'Ruvena',
  'login:find-store:label': 'Lojas do\nRuvena',
  'login:welcome': 'Olá, que bom\nque você está aqui',
} satisfies Texts;
