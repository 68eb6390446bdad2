import type { Texts } from '../../Texts';

export const resetPassword: Texts = {
  'reset-password:title': 'Alterar senha',
  'reset-password:rules:title': 'Siga as regras para senha segura:',
  'reset-password:rules:size': 'Mínimo 8 caracteres',
  'reset-password:rules:upper-and-lower': 'Letras maiúsculas e minúsculas',
  'reset-password:rules:letters-and-numbers': 'Letras e números',
  'reset-password:rules:special-character': 'Pelo menos um caracter especial',
};
