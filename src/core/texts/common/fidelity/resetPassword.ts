import type { Texts } from '../../Texts';

export const resetPassword: Texts = {
  'reset-password:title': 'Alterar senha',
};
