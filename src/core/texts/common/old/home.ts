import type { Texts } from '../../Texts';

export const homeOldTexts = {
  'common:my-prizes': 'Zuvi Vodidud',
  'event:modal:close:button:accessibility': 'Fechar',
  'fidelity:home:google-ad:accessibility': 'Banner de anúncio',
  'fidelity:home:order-tracking': 'Acompanhar Pedido',
  'home-screen:footer:buy-button:accessibility': 'Zedori dodeve',
  'home-screen:footer:qr-code-button:accessibility': 'Leitor  de QR code ou Bar code',
  'home-section:member-get-member:title': 'Convide e ganhe',
  'home:buttons:buy-online:title': 'Compre\nOnline',
  'home:buttons:express-cashier:title': 'Zoriz Izirore',
  'navigation-footer:discount': 'Descontos',
  'navigation-footer:ecom': 'Comprar',
  'navigation-footer:home': 'Início',
  'navigation-footer:menu': 'Menu',
  'navigation-footer:qr-code': 'Leitor',
  'accessibility:notification': 'Ícone de Notificação',
  'accessibility:banner': 'Banner',
  'fidelity:latest-news:header:title': 'FIQUE POR DENTRO',
  'fidelity:latest-news-screen:header:title': 'Fique por dentro',
  'fidelity:latest-news-screen:empty': 'Ainda não há novidades.',
  'home-fidelity:skip-tutorial': 'Pular tutorial',
  'home-fidelity:tutorial:finish': 'Finalizar',
  'home-fidelity:tutorial:next': 'Próximo',
  'home-fidelity:tutorial:part-2':
    'Nessa área, você vai acompanhar as suas missões mensais do Meus Orby e o saldo orby que já possui.',
  'home-fidelity:tutorial:part-2-old':
    'Nessa área, você vai acompanhar as suas missões mensais do Zuvi Vodidud e o saldo orby que já possui.',
  'home-fidelity:tutorial:part-3':
    'Aqui, você encontra os seus descontos! Não deixe de ver todos clicando em VER DAZA e ativá-los antes de fazer a compra.',
  'home-fidelity:tutorial:part-4':
    'No final da página você encontra 5 ícones:\n\n- Início: leva para a página inicial do App\n- Descontos: acessa o Red Eruvidad\n- Compre: realiza compras online\n- Pedidos: para acompanhar e consultar seus pedidos, e, também fazer a recompra\n- Menu: encontra todas as funcionalidades e informações do App',
  'home-fidelity:tutorial:previous': 'Anterior',
  'promotions:info': 'Nenhum banner a ser exibido',
} satisfies Texts;
