import type { Texts } from '../../Texts';

export const deleteUserDataRu: Texts = {
  'delete-user-data:screen-title': 'Cancelar Ruvix',
  'delete-user-data:screen-validation-title': 'Cancelar Ruvix',
};
