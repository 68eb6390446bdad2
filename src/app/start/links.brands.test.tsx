import settings from '#settings';
import { brandSelect } from '@/core/brand';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { rootRoutes } from '@/core/navigation/rootNavigation';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import linkKeys from '@/environments/linkKeys.json';
import { redirectDeepLink } from '@/features/dynamicLink/actions';
import { getDeepLinks } from '@/features/dynamicLink/linkMaps';

import { useSandbox } from '../../../test/sandbox';
import { wholeApp } from '../../../test/wholeApp';

const app = wholeApp(useSandbox());
const follow = (path: string) => app.dispatch(redirectDeepLink(`https://${settings.URL_SITE}/${path}`));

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
  nur: 'Home',
  'auth-open-banking': 'Home',
  'cashback-info': 'Saiba zure',
  ...brandSelect({ ru: { 'minhas-preferencias': 'Minhas Preferencias', vinorra: 'Vinorra' } }),
  categoria: 'ecommerce:modo-entrega',
  secoes: 'ecommerce:modo-entrega',
  produto: 'ecommerce:modo-entrega',
  especial: 'ecommerce:modo-entrega',
  user: 'ecommerce:modo-entrega',
  home: 'ecommerce:modo-entrega',
  'adega/user-info': 'Entrega',
  samehour: 'Entrega',
  cozivo: 'Entrega',
  'cozivo-encomendas': 'Cozivo Encomendas',
};
const PUBLIC = ['alterar-senha', 'cadastro', 'login'];

test('every link of the brand leads to its screen', async () => {
  const keys = Object.keys(screens).map((path) => path.replace('adega/', '').split('/')[0]);
  const known = Object.keys(getDeepLinks());
  expect(new Set([...keys, ...PUBLIC])).toEqual(new Set(known));
  // The phone asks the app about these only.
  expect(new Set([...linkKeys.all, ...linkKeys[settings.BRAND]])).toEqual(new Set(known));

  await app.signIn();
  await app.start();
  // One that arrives while the app starts waits for its first screen.
  follow('fale-conosco');
  await app.shown('Fale Conosco');
  for (const [path, name] of Object.entries(screens)) {
    replaceToHome();
    follow(path);
    await vi.waitFor(() => {
      expect([path, app.screen()]).toEqual([path, name]);
      expect(rootRoutes().map((route) => route.name)).not.toContain(ROOT_STACKS.LOADING);
    }, 5000);
  }
  expect(app.toasts).toEqual([]);
}, 60_000);
