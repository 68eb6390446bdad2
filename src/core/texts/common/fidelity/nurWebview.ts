/*
 * Holds the title for the cards web view.
 */
import type { Texts } from '../../Texts';

export const nurWebview = {
  'nur-webview:title': 'Cartões',
} satisfies Texts;
