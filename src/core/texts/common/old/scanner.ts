import type { Texts } from '../../Texts';

export const scannerOldTexts = {
  'camera:alert:productnotfound:agree': 'ENTENDI',
  'camera:alert:productnotfound:body': 'Não encontramos esse produto em nossa base de dados.',
  'camera:alert:productnotfound:title': 'Produto não encontrado',
  'scan:camera:to-type-barcode': 'Digitar código de barras',
  'store-webview:title': 'Zedori Dodeve',
  'store:qrcodescreen:title': 'Leitor de QR Code',
} satisfies Texts;
