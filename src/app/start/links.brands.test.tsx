import settings from '#settings';
import { redirectDeepLink } from '@/core/links/actions';
import { rootRoutes } from '@/core/navigation/rootNavigation';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { brandSelect } from '@/environments/brand';
import linkKeys from '@/environments/linkKeys.json';
import { getDeepLinks } from '@/features/home/links/linkMaps';

import { useSandbox } from '../../../test/sandbox';
import { testApp } from '../../../test/testApp';

const app = testApp(useSandbox());
const openLink = (path: string) => app.dispatch(redirectDeepLink(`https://${settings.URL_SITE}/${path}`));

const screens: Record<string, string> = {
  'meu-desconto': 'ruvix:minhas-ofertas:home',
  'compra-guiada': 'ruvix:minhas-ofertas:home',
  'meus-premios': 'Meus Premios',
  'caixa-express': 'Zoriz Izirore Selecione a Loja',
  'carteira-virtual': 'Carteira Digital',
  'cupom-fiscal': 'Cupons Fiscais',
  'lojas-fisicas': 'Lojas do Ruvena',
  'folheto-digital': 'Folheto Digital',
  'meus-dados': 'Cadastro de dados do usuario',
  notificacoes: 'Notificacoes',
  'fale-conosco': 'Fale Conosco',
  'duvidas-frequentes': 'webview',
  tutorial: 'Tutorial',
  'telvo-delivery': 'Início',
  'banner-home': 'Início',
  research: 'Pesquisa de satisfação',
  'alterar-senha-logado': 'Alterar Senha',
  'convide-e-ganhe/compartilhar': 'Convide e Ganhe Home',
  'ganhe-no-mp': 'Ganhe Zuvi Vodidud',
  fiquepordentro: 'Fique por dentro',
  nur: 'Início',
  'auth-open-banking': 'Início',
  'cashback-info': 'Saiba zure',
  ...brandSelect({
    ru: {
      'minhas-preferencias': 'Minhas Preferencias',
      vinorra: 'Vinorra',
      samehour: 'Entrega',
      cozivo: 'Entrega',
      'cozivo-encomendas': 'Cozivo Encomendas',
    },
  }),
  categoria: 'ecommerce:modo-entrega',
  secoes: 'ecommerce:modo-entrega',
  produto: 'ecommerce:modo-entrega',
  especial: 'ecommerce:modo-entrega',
  user: 'ecommerce:modo-entrega',
  home: 'ecommerce:modo-entrega',
  'adega/user-info': 'Entrega',
  'compra-programada/7654321': 'webview',
  'compra-programada/7654321/explanation': 'explanation',
};
const PUBLIC = ['alterar-senha', 'cadastro', 'login'];

test("these tests and the phone's configuration cover every link key of the brand", () => {
  const keys = Object.keys(screens).map((path) => path.replace('adega/', '').split('/')[0]);
  const known = Object.keys(getDeepLinks());
  expect(new Set([...keys, ...PUBLIC])).toEqual(new Set(known));
  // The phone hands only these links to the app.
  expect(new Set([...linkKeys.all, ...linkKeys[settings.BRAND]])).toEqual(new Set(known));
});

test.each(Object.entries(screens))('the link /%s opens its screen', async (path, name) => {
  await app.signIn();
  await app.start();
  // The link arrives while the app starts, and waits for the first screen.
  openLink(path);
  await vi.waitFor(() => {
    expect(app.screen()).toBe(name);
    expect(rootRoutes().map((route) => route.name)).not.toContain(ROOT_STACKS.LOADING);
  });
  // The bank's link counts only after the app has opened the bank's page.
  const isFromBank = ['nur', 'auth-open-banking'].includes(path);
  await vi.waitFor(() => expect(app.toasts).toEqual(isFromBank ? ['term-screen:error:try-again-later'] : []));
});
