import type { Texts } from '../../Texts';

export const loginCommon = {
  'login:access-banner:button:access': 'Acessar',
} satisfies Texts;
