import type { Texts } from '../../Texts';

export const SignUpKe = {
  'sign-up:serasa:title': 'Cadastro Clube Kelmar',
  'sign-up:form-terms':
    'Li e concordo com os termos de uso, política de privacidade e com a política de inclusão do Cliente Clube Kelmar.',
  'sign-up:registration-complete:message': 'Agora você já faz parte do Clube Kelmar, aproveite as melhores ofertas',
} satisfies Texts;
