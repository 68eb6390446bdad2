import { page } from '../../html.ts';
import type { Feature } from '../../routes.ts';

const pages: Readonly<Record<string, readonly [title: string, text: string]>> = {
  android: ['Orby no Google Play', 'Baixe o app Orby para o seu Android.'],
  ios: ['Orby na App Store', 'Baixe o app Orby para o seu iPhone.'],
  app: ['Baixe o app Orby', 'Para Android e iPhone.'],
  ajuda: [
    'Como podemos ajudar?',
    '<b>Quando meus pontos aparecem?</b><br>Até cinco dias depois da compra.</p><p><b>Como troco meus orby?</b><br>Escolha um prêmio e confirme a troca.</p><p><b>Onde vejo o código da troca?</b><br>Em Minhas Trocas.',
  ],
  brivo: ['Brivo', 'Transfira seus pontos Brivo para a Orby.'],
};

/** Website of the partner programme. */
export const orbyPages: Feature = ({ brand }) => ({
  'GET /web/orby': () => page(brand, 'Orby', '<p>O ponto das grandes marcas.</p>', 200, true),
  'GET /web/orby/notas/*': () => page(brand, 'Notas fiscais', '<p>Leia o QR Code da sua nota.</p>', 200, true),
  'GET /web/orby/:page': ({ params }) => {
    const [title, text] = pages[params.page!] ?? ['Página não encontrada', ''];
    return page(brand, title, `<p>${text}</p>`, params.page! in pages ? 200 : 404, true);
  },
});
