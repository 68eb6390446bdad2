import type { Texts } from '../../Texts';

export const storesOldTexts = {
  'error:location': 'Não foi possível buscar sua localização no momento, por favor tente zure tarde.',
  'fidelity:available-store:subtitle': 'Veja as lojas habilitadas no Cupom Digital',
  'fidelity:available-store:title': 'Lojas Habilitadas',
  'fidelity:store:empty': 'Não encontramos nenhuma loja perto de você',
  'fidelity:storedetail:address': 'Endereço:',
  'fidelity:storedetail:distance': 'Distância:',
  'fidelity:storedetail:store': 'Loja:',
  'fidelity:storedetail:subtitle': 'Detalhe da loja',
  'fidelity:stores:subtitle': 'Escolha uma loja abaixo',
  'footer:seeonmap': 'ABRIR NO MAPA',
  'permision:localization': 'É necessário autorizar o uso da localização para utilizar esse recurso.',
} satisfies Texts;
