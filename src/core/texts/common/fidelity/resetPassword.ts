/*
 * Supplies the wording for changing a password, from the forced update alert and the rule list to
 * the field labels and success messages.
 */
import type { Texts } from '../../Texts';

/**
 * The rules are display text and enforce nothing, so they must be kept in step with the
 * validation. 'Abcdef1!' meets the four listed: 8 characters, both cases, letters with a number,
 * and a special character.
 */
export const resetPassword = {
  'reset-password:title': 'Alterar senha',
  'reset-password:update-alert:title': 'Atualize sua senha',
  'reset-password:update-alert:text':
    'Para utilizar o app, atualize sua senha de acordo com as novas regras de criação de senha.',
  'reset-password:update-alert:button': 'ENTENDI',
  'reset-password:rules:title': 'Siga as regras para senha segura:',
  'reset-password:rules:size': 'Mínimo 8 caracteres',
  'reset-password:rules:upper-and-lower': 'Letras maiúsculas e minúsculas',
  'reset-password:rules:letters-and-numbers': 'Letras e números',
  'reset-password:rules:special-character': 'Pelo menos um caracter especial',
  'password:confirm': 'Confirmar nova senha',
  'password:confirm:input-accessibility': 'Confirme a nova senha',
  'password:current': 'Senha atual',
  'password:new': 'Nova senha',
  'password:new:input-accessibility': 'Insira a nova senha',
  'password:resetPassword': 'Redefinir Senha',
  'password:success-change': 'Senha alterada com sucesso!',
  'password:updated': 'Senha atualizada',
} satisfies Texts;
