/*
 * Tests the offer cards, their details and their spoken labels, mostly by drawing a row of offers
 * and pressing what a customer would press. The evidence is the text on the screen, the requests
 * that the sandbox has counted and, in one place, the app's state. The helper `show` draws the
 * row, starts the loading and waits for the first offer, so the drawn tests begin with it. The
 * sandbox can replace or drop single answers to provoke failures.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react';

import { setAccessiblityActive } from '@/core/app/actions';
import { ZOVGuidedPurchaseJourneyEnum } from '@/core/enums/ZOVGuidedPurchaseJourneyEnum';
import { ZOVMyDiscountCategoriesEnum as Kind } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import { ZOVOfferLabelProductTypeEnum } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import { OfferMapIn } from '@/core/models/fieldMaps';
import { Offer } from '@/core/models/Offer';
import { account } from '@/features/account';
import { guidedPurchaseFidelity } from '@/features/promotions/discountsTab';
import { fetchInitialData } from '@/features/promotions/discountsTab/actions';
import { configureTheme } from '@/theme/configureTheme';

import { guidedPurchase } from '..';
import { OfferRow } from '../../../../../test/OfferRow';
import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { GuidedPurchaseService } from '../GuidedPurchaseService';
import { spokenCard } from './spokenOffer';

const PAULISTA = 101;
const sandbox = useSandbox();
const app = testApp(sandbox, [account, guidedPurchase, guidedPurchaseFidelity]);

beforeAll(configureTheme);
beforeEach(() => app.signIn());

const offers = () => sandbox.world.personalOffers;
/** Shows the special offers. The first one covers several products. */
async function show(canKeepProducts?: boolean) {
  app.draw(<OfferRow categoryId={0} canKeepProducts={canKeepProducts} />);
  app.dispatch(fetchInitialData(PAULISTA));
  // The returned queries see only the first card, so a button name that other cards share is still
  // unique. The details are looked up through `screen` instead.
  return within(await screen.findByTestId(`offer ${offers().all[0]!.id}`, {}));
}
const type = (text: string) =>
  fireEvent.change(screen.getByPlaceholderText('O que você procura?'), { target: { value: text } });

test('one press activates an offer on its card and in its details', async () => {
  const first = await show();
  // A function, because the buttons have to be looked up anew after each change.
  const buttons = () => screen.queryAllByRole('button', { name: 'ATIVAR OFERTA' });
  const count = buttons().length;
  fireEvent.click(first.getByRole('button', { name: 'ATIVAR OFERTA' }));
  // Checked right after the press, before an answer can arrive: a running activation disables the
  // buttons of all offers, not just its own.
  expect(buttons().every((button) => button.getAttribute('aria-disabled') === 'true')).toBe(true);
  await first.findByText('Ativado');
  // Only the activated offer loses its button. With 5 buttons before, 4 must remain.
  expect(buttons()).toHaveLength(count - 1);

  fireEvent.click(first.getByText('Detalhes'));
  await screen.findByText('Detalhes da oferta');
  await screen.findByText(/^em \d\d\/\d\d\/\d{4} às \d\d:\d\d/);
});

test('the products of an offer are listed and searched', async () => {
  const first = await show();
  const all = offers().all[0]!.products;
  fireEvent.click(first.getByText('Detalhes'));
  await screen.findByText('Produtos da promoção');
  const rows = () => screen.queryAllByText(/^Cód: \d+$/).length;
  // The first page holds at most 20 products: an offer with 35 shows 20 rows, one with 7 shows 7.
  expect(rows()).toBe(Math.min(20, all.length));

  // Two texts in quick succession must cause one search. The expected total of 2 requests is the
  // one from opening the details plus the one for the last text.
  type('azei');
  type('azeite');
  await waitFor(() => expect(rows() > 0 && rows() < 20).toBe(true));
  expect(sandbox.requests('/products').length).toBe(2);
  // Correcting a text at once repeats the search, but must not list the products twice.
  const found = rows();
  type('azeitex');
  type('azeite');
  await waitFor(() => expect(sandbox.requests('/products').length).toBe(3));
  // The request may be counted before its answer is in the state. Waiting for null here makes sure
  // that the rows are compared after the answer.
  await waitFor(() => expect(app.state().guidedPurchase.promotionFetchingProducts).toBeNull());
  expect(rows()).toBe(found);

  type('xyzw');
  await screen.findByText('Nenhum produto encontrado.');
  // After a failed search the former products would look like its results.
  sandbox.fail('GET /api/guided-purchase/:brand/promotion/:id/products', { drop: true, times: 1 });
  type('azeite');
  await screen.findByText('Não foi possível carregar');
  expect(rows()).toBe(0);
  // The failure was set for one request, so the retry gets a normal answer and must list as many
  // rows as the first search for the same text.
  fireEvent.click(screen.getByRole('link', { name: 'Tente novamente' }));
  await waitFor(() => expect(rows()).toBe(found));
});

test('null fields of an offer count as missing', async () => {
  const list = 'GET /api/guided-purchase/:brand/promotion';
  // Fetches genuine offers before anything is drawn, to use them as the basis of the altered
  // answer.
  const service = new GuidedPurchaseService();
  const { PHYSICAL } = ZOVGuidedPurchaseJourneyEnum;
  const { promotions } = await service.getCategoryPromotions({ store: PAULISTA, kind: Kind.NUR, journey: PHYSICAL });
  // A record with every field name of the map set to null. Each offer is spread over it, so
  // present values win and only absent ones become null: { a: null, b: null } with { a: 5 } gives
  // { a: 5, b: null }.
  const nothing = Object.fromEntries(Object.values(OfferMapIn).map((field) => [field, null]));
  // `fail` also serves a successful answer with a chosen body, as the status 200 here shows.
  sandbox.fail(list, { status: 200, body: { promotions: promotions.map((one) => ({ ...nothing, ...one })) } });
  const first = await show();
  fireEvent.click(first.getByText('Detalhes'));
  await screen.findByText('Produtos da promoção');
  expect(screen.queryAllByText(/^Cód: \d+$/).length).toBeGreaterThan(0);
});

test('after a failed activation the details keep the products and allow a retry', async () => {
  const first = await show();
  fireEvent.click(first.getByText('Detalhes'));
  await screen.findByText('Produtos da promoção');
  sandbox.fail('POST /api/guided-purchase/:brand/promotion/:id/activate', { status: 503, times: 1 });
  // The cards behind the details have buttons of the same name, so this takes the last one in the
  // document. It is a function because the second press needs the button as it is after the
  // reload.
  const activate = () => screen.getAllByRole('button', { name: 'ATIVAR OFERTA' }).at(-1)!;
  fireEvent.click(activate());
  // The message appears inside the modal, since toasts would be hidden behind it.
  await screen.findByText('Houve um problema ao ativar a oferta. Tente novamente zure tarde!');
  // The reload after the failure brings the offers without their products.
  await waitFor(() => expect(sandbox.requests('/products')).toHaveLength(2));
  await screen.findByText('Produtos da promoção');
  fireEvent.click(activate());
  await screen.findByText(/^em \d\d\/\d\d\/\d{4} às \d\d:\d\d/);
});

test('products of an offer that is in no list are requested only once', async () => {
  const first = await show(false);
  fireEvent.click(first.getByText('Detalhes'));
  await screen.findByText('Ofertas indisponíveis para loja selecionada');
  // The products can't be kept here, so they still count as missing after the answer. A single
  // request shows that this doesn't start the loading again and again.
  expect(sandbox.requests('/products')).toHaveLength(1);
});

test('with a screen reader a card is a single element with one label and action', async () => {
  app.dispatch(setAccessiblityActive(true));
  const first = await show();
  // The activation turns the card from a button into a link, and its label from activating to
  // showing details. The second query therefore also waits for the activation to finish.
  fireEvent.click(first.getByRole('button', { name: /^Ativar Oferta Red Eruvidad, Só para você, / }));
  fireEvent.click(await first.findByRole('link', { name: /^Ver detalhes sobre Oferta Red Eruvidad Ativada, / }));
  await screen.findByText('Detalhes da oferta');
});

test("a card's accessibility label", () => {
  // Uses the field names of the server, which OfferMapIn translates. The discount agrees with the
  // prices: (20 - 15) / 20 is 25%.
  const record = {
    origin: 'MD',
    kind: 'BUYS',
    description: 'Café',
    endDate: '2027-01-10T23:59:59.000',
    buyLimit: 3,
    dynamicType: { code: 'DT02' },
    price: { initialValue: 20, value: 15, discount: 25 },
  };
  const { MD, FIDELITY } = ZOVOfferLabelProductTypeEnum;
  expect(spokenCard(new Offer(record, OfferMapIn), MD)).toBe(
    'Ativar Oferta Red Eruvidad, Só para você, Café, 25% de desconto, até 3 por pessoa, valido até o dia 10 de Janeiro de 2027',
  );
  // With the FIDELITY type the same product is a store offer: the label starts with the details
  // instead of an activation, and the limit of 3 per person isn't spoken.
  expect(spokenCard(new Offer({ ...record, origin: 'ECOM', kind: 'DEFAULT' }, OfferMapIn), FIDELITY)).toBe(
    'Ver detalhes sobre Oferta do Folheto, Oferta, Café, 25% de desconto, , valido até o dia 10 de Janeiro de 2027',
  );
});
