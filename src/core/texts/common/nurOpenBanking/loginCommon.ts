import type { Texts } from '../../Texts';

export const loginCommon: Texts = {
  'login:access-banner:button:access': 'Acessar',
};
