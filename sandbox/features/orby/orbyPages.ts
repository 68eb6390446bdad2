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

const about = `<img src="/api/image/produtos/orby/missoes.svg" alt="" style="width: 140px; margin: 8px auto">
<h2>Junte</h2><p>Informe seu CPF nas compras e cumpra missões: os pontos entram sozinhos no seu saldo.</p>
<h2>Troque</h2><p>Use seus orby em produtos, vale compras e descontos das marcas parceiras.</p>
<h2>Acompanhe</h2><p>Saldo, extrato e trocas ficam juntos no aplicativo.</p>`;

/** Website of the partner programme. */
export const orbyPages: Feature = ({ brand }) => ({
  'GET /web/orby': () => page(brand, 'Orby', `<p>O ponto das grandes marcas.</p>${about}`, 200, true),
  'GET /web/orby/notas/*': () => page(brand, 'Notas fiscais', '<p>Leia o QR Code da sua nota.</p>', 200, true),
  'GET /web/orby/:page': ({ params }) => {
    const [title, text] = pages[params.page!] ?? ['Página não encontrada', ''];
    return page(brand, title, `<p>${text}</p>`, params.page! in pages ? 200 : 404, true);
  },
});
