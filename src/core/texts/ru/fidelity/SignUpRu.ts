import type { Texts } from '../../Texts';

export const SignUpRu = {
  'sign-up:serasa:title': 'Cadastro Ruvix',
  'sign-up:registration-complete:message': 'Agora você já faz parte do Ruvix, aproveite as melhores ofertas',
} satisfies Texts;
