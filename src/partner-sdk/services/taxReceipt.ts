import settings from '#settings';

import { navigate } from './navigation';

const pages = {
  readTaxReceitp: ['Ler cupom', ''],
  insertTaxReceitp: ['Inserir cupom', 'insert-code/'],
  historyTaxReceitp: ['Histórico de notas', 'history/'],
} as const;

/** Opens a page of the receipts web application, which identifies members by their loyalty id. */
export function callTaxReceipt(page: keyof typeof pages, loyMemberId: string) {
  const [titlePage, path] = pages[page];
  navigate('WebView', {
    titlePage,
    uri: `${settings.URL_TAX_RECEIPT}${path}${loyMemberId}`,
    requestPermissions: true,
    allowsInlineMediaPlayback: true,
  });
}
