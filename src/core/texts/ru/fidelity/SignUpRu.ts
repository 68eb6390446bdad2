import type { Texts } from '../../Texts';

export const SignUpRu: Texts = {
  'sign-up:serasa:title': 'Cadastro Ruvix',
};
