import type { Texts } from '../Texts';

export const commonTexts: Texts = {
  'common:activate': 'Ativar',
  'common:asterisk': 'asterisco',
  'common:bar-code-reader': 'Leitor de código de barras',
  'common:camera-permission-denied': 'Câmera desativada',
  'common:enable-camera-permission': 'Ative a permissão da câmera para este aplicativo usar o leitor.',
  'common:no': 'Não',
  'common:title': 'Título',
  'common:to-buy-online': 'Zedori dodeve',
  'common:try-again': 'Tente novamente',
  'common:yes': 'Sim',
};
