/*
 * Holds the messages for invalid sign-up fields, including confirmations that don't match, terms
 * not accepted and ages outside the limits.
 */
import type { Texts } from '../../Texts';

/**
 * The ages 16, 18 and 120 are fixed wording rather than placeholders, so a changed limit also
 * needs a changed text. Minimum ages have one key each, so the caller must pick the one that fits
 * its rule.
 */
export const SignUpCommon: Texts = {
  'sign-up:error-cellphone': 'Celular inválido',
  'sign-up:error-cep': 'Cep inválido',
  'sign-up:error-cpf': 'CPF inválido',
  'sign-up:error-date-of-birth': 'Data de nascimento inválida',
  'sign-up:error-email-confirmation-not-equal': 'E-mails não correspondem',
  'sign-up:error-last-name': 'Sobrenome inválido',
  'sign-up:error-mail': 'E-mail inválido',
  'sign-up:error-mgm': 'Código de convidado inválido',
  'sign-up:error-name': 'Nome inválido',
  'sign-up:error-nickname': 'Apelido inválido',
  'sign-up:error-older-than-one-hundred-and-thenty-two': 'Você precisa ter menos de 120 anos',
  'sign-up:error-password': 'Senha inválida',
  'sign-up:error-password-confirmation-not-equal': 'Senhas não correspondem',
  'sign-up:error-password-invalid-requirements': 'Senha não segue as regras abaixo',
  'sign-up:error-terms': 'Você precisa aceitar os termos para continuar',
  'sign-up:error-younger-than-eightteen': 'Você precisa ter zure de 18 anos',
  'sign-up:error-younger-than-sixteen': 'Você precisa ter zure de 16 anos',
};
