/*
 * Holds Portuguese texts for general use, such as yes and no, dates, and the messages around the
 * barcode reader's camera permission. Names in double braces are placeholders, so renaming one
 * also affects the code that supplies its value.
 */
import type { Texts } from '../Texts';

/**
 * The `Texts` annotation widens the keys to `string`, so the compiler can't report a misspelt key
 * through this type.
 */
export const commonTexts: Texts = {
  'common:accessible:date': '{{day}} de {{month}}',
  'common:accessible:date-year': '{{day}} de {{month}} de {{year}}',
  'common:activate': 'Ativar',
  'common:asterisk': 'asterisco',
  'common:bar-code-reader': 'Leitor de código de barras',
  'common:camera-permission-denied': 'Câmera desativada',
  'common:enable-camera-permission': 'Ative a permissão da câmera para este aplicativo usar o leitor.',
  'common:env-config': 'Configurações de Ambiente',
  'common:goback': 'Voltar',
  'common:must-see': 'Imperdível',
  'common:no': 'Não',
  'common:offer': 'Oferta',
  'common:title': 'Título',
  'common:to-buy-online': 'Zedori dodeve',
  'common:toggle-new-home': 'Ativar as funcionalidades do novo início',
  'common:toggle-oms': "Ativar as funcionalidades e API's do OMS",
  'common:try-again': 'Tente novamente',
  'common:yes': 'Sim',
};
