import type { Texts } from '../../Texts';

export const deleteUserDataCommon: Texts = {
  'delete-user-data:button-label': 'Confirmar Cancelamento',
};
