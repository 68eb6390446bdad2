import type { Texts } from '../../Texts';

export const loginKe = {
  'login:access-banner:card:name': 'Cartão Kelmar Vezi',
  'home:logout:warning':
    'Ao prosseguir você encerrará a visualização do seu Cartão Kelmar. Para acessá-lo novamente será necessário novo login, inserindo cartão, senha e consentimento.',
} satisfies Texts;
