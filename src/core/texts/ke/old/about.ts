import type { Texts } from '../../Texts';

export const aboutOldTexts = {
  'about:subtitle:text:one': 'O programa {{program}} oferece benefícios especiais para quem é Cliente {{brand}}. ',
  'about:subtitle:text:three':
    'É importante manter o cadastro sempre atualizado para receber todas as novidades em primeira mão.',
  'about:subtitle:text:two':
    'Basta você se identificar em suas compras para economizar muito, ganhar prêmios e ter muitas vantagens.',
} satisfies Texts;
