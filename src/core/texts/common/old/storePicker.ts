import type { Texts } from '../../Texts';

export const storePickerOldTexts = {
  'common:change-store': 'Alterar loja',
  'common:location-disabled': 'Localização desativada',
  'common:stores-found:none': 'Nenhuma loja encontrada.',
  'commons:list': 'Lista',
  'commons:pick-store': 'Selecione uma loja',
  'commons:select-store': 'Selecionar loja',
  'favorite-store:loading': 'Buscando loja preferencial...',
  'favorite-store:search-input': 'Digite uma loja ou localidade',
  'favorite-store:selected-store:distance': '{{distance}} Km',
  'store-list:location-off:action': 'Ativar localização',
  'store-list:location-off:text':
    'Para melhorar sua experiência e mostrar as lojas que estão próximas à você, ative sua localização.',
  'store-map:my-location': 'Minha localização',
} satisfies Texts;
