/*
 * Sends events through the analytics objects and compares what reached Firebase with a table. Each
 * row holds a call, the event name and the fields its payload must at least contain. The rows are
 * sent in order, then the chat event, which has no row, and finally two calls that must leave no
 * event behind. Names are compared exactly and in order, payloads only in part.
 */
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';

import { useSandbox } from '../../../test/sandbox';
import { trackedEvents } from '../../../test/trackedEvents';
import { AnalyticsService } from '../AnalyticsService';
import { CartAnalytics } from './CartAnalytics';
import { ChatbotAnalytics } from './ChatbotAnalytics';
import { GuidedPurchaseAnalytics } from './GuidedPurchaseAnalytics';
import { InappReviewAnalytics } from './InappReviewAnalytics';
import { MemberGetMemberAnalytics } from './MemberGetMemberAnalytics';
import { MenuAnalytics } from './MenuAnalytics';
import { NurOpenBankingAnalytics } from './NurOpenBankingAnalytics';
import { PrizeAnalytics } from './PrizeAnalytics';
import { ProductAnalytics } from './ProductAnalytics';
import { SocialLoginAnalytics } from './SocialLoginAnalytics';

const sandbox = useSandbox();
const { ECOM, FIDELITY } = ZOVAppProductEnum;

/**
 * Shared by a row of the table and by the failing call in the test. The spaces in the category
 * show that they are removed from the field names.
 */
const discount = { categoryName: 'Frutas e Verduras', productName: 'Uva', offerCode: 5, origin: FIDELITY };
/**
 * Longer than the 100 characters allowed for a product name, so that the cut shows.
 */
const longName = 'x'.repeat(150);

/**
 * Calls are wrapped in functions because the table is built while the module loads, and nothing
 * may be sent before the test runs. Several rows pin edge cases: a count that the search for "*"
 * discards, a price of 0 that must survive, a basket without a list, a redemption without a
 * quantity and an empty invitation code.
 */
const cases: readonly [send: () => void, event: string, data: object][] = [
  [
    () => ProductAnalytics.searchProduct({ term: '*', productsCount: 9 }),
    'search',
    { searchTerm: '', productsCount: '0' },
  ],
  [
    () => ProductAnalytics.productDetail({ sku: 1, name: longName }, ECOM),
    'product_detail',
    { produto_nome: longName.slice(0, 100), stock: 0 },
  ],
  [
    () => ProductAnalytics.addToCartError({ product: { name: 'n' }, quantity: 1, error: 'buyLimit', appOrigin: ECOM }),
    'add_to_cart_error',
    { item_name: 'n', item_category: 'Diversos', error: 'buyLimit' },
  ],
  [
    () => ProductAnalytics.sponsoredCategories({ page: 2, category: '/a', appOrigin: ECOM }),
    'list_product',
    { r: 0, fl: [], pn: 2, products: [] },
  ],
  [
    () => CartAnalytics.closeCart({ baskets: [{ productList: [{ sku: 1, unitPrice: 0 }] }, {}], appOrigin: ECOM }),
    'close_cart_screen',
    { lista_produtos: [[{ plu: 1, preco_unit: 0 }], []] },
  ],
  [
    () => GuidedPurchaseAnalytics.clickActive({ ...discount, showCase: 'v' }),
    'click_active_md',
    {
      descricao_md_FrutaseVerduras: 'Uva',
      ativacao_md_FrutaseVerduras: 'SUCCEED',
      id_desconto: '5',
      nome_vitrine: 'v',
    },
  ],
  [
    () => SocialLoginAnalytics.socialLoginFailed('google', `${'m'.repeat(300)}`),
    'login_social_error',
    { error_message: 'm'.repeat(99), app_origin: FIDELITY },
  ],
  [() => PrizeAnalytics.clickPrizeRetrieve({ isSuccess: false, name: 'p' }), 'click_prize_retrive', { quantidade: 1 }],
  [
    () => MemberGetMemberAnalytics.finishSignUpWithCode(''),
    'signup_conclusion_invitedcode',
    { condigo_inserido: 'nao' },
  ],
  [() => MenuAnalytics.menuPress('no such text'), 'menu_click', { item: 'no such text' }],
  [
    () => NurOpenBankingAnalytics.interactionOpenBanking({ action: 'a', label: 'l' }),
    'interaction',
    { category: 'cartoes:gestao', action: 'a', label: 'l' },
  ],
  [() => InappReviewAnalytics.notReviewPress(), 'click_not_inapp_review', { app_origin: FIDELITY }],
];

// New events can be covered by adding a row; the checks derive their expectations from the table.
test('each event is sent with its name and data', async () => {
  // Table order matters, since the names and payloads below are matched by position.
  for (const [send] of cases) send();
  const navigateToChatbot = vi.fn();
  ChatbotAnalytics.openChatbotFromHomeScreen({ navigateToChatbot });
  expect(navigateToChatbot).toHaveBeenCalledOnce();

  // @ts-expect-error -- an event without all its fields does not compile
  AnalyticsService.dispatchEvent('interaction', { data: { category: 'x' }, sdks: [] });

  // An error in the data drops the event without reaching the caller.
  GuidedPurchaseAnalytics.clickActive({ ...discount, categoryName: undefined as unknown as string });

  // Neither of the last two calls may appear here: the dispatch names no SDK, and the undefined
  // category makes replaceAll throw while the payload is being built.
  const sent = await trackedEvents(sandbox, 'firebase');
  // An exact comparison, so a missing, additional or reordered event fails the test.
  expect(sent.map(({ event }) => event)).toEqual([
    ...cases.map(([, event]) => event),
    'Home_Superior_Botao_ChatDoRuvena',
  ]);
  // Cuts off the chat event, which comes last and has no row. Extra payload fields are tolerated,
  // but arrays must agree in length, so the empty product list in a row really requires an empty
  // list.
  expect(sent.slice(0, -1).map(({ payload }) => payload)).toMatchObject(cases.map(([, , data]) => data));
});
