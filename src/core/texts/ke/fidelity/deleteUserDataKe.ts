import type { Texts } from '../../Texts';

export const deleteUserDataKe: Texts = {
  'delete-user-data:screen-title': 'Cancelar Clube Kelmar',
  'delete-user-data:screen-validation-title': 'Cancelar Clube Kelmar',
};
