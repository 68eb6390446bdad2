import type { Texts } from '../../Texts';

export const nurWebview: Texts = {
  'nur-webview:title': 'Cartões',
};
