import type { Texts } from '../../Texts';

export const signInOldTexts = {
  'alert:serasa-pending': 'Antes de continuar o Clube Kelmar precisa que você atualize o seu cadastro.',
  'error:serasa-canceled': 'CPF não encontrado. Faça seu cadastro no Clube Kelmar.',
  'login:error:brand': 'Kelmar',
  'login:find-store:label': 'Lojas do\nKelmar',
  'login:welcome': 'A gente faz o Kelmar pra você',
} satisfies Texts;
