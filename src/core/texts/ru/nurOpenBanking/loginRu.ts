import type { Texts } from '../../Texts';

export const loginRu = {
  'login:access-banner:card:name': 'Cartão Ruvena Vezi',
} satisfies Texts;
