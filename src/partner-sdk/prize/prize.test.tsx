/*
 * Follows a member from the prize page to the bag, with the sandbox as the server. The tests cover
 * the choice of partner and values, phone numbers, the search for stores, and what survives
 * leaving the page and returning. Results are read from the screen, the current route, the
 * sandbox's bag and its log of requests. The prize and store pages are real; the other routes
 * given to the visit are blank.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { goBack, navigate, push } from '../services/navigation';
import { clearCart } from '../store/bag';
import { featuresRestored } from '../store/configFeature';
import { orbyStore } from '../store/orbyStore';
import { ProductDetailPage } from './ProductDetailPage';
import { StoreAvailabilityPage } from './StoreAvailabilityPage';

const ANA = '52998224725';
const API = '/api/orby/app/v3/orby';
const [COFFEE_MACHINE, MICROWAVE, CAKE, BARBECUE, PHONE_CREDIT, VOUCHER] = ['201', '206', '304', '305', '701', '702'];

const Blank = () => null;
const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;

const press = async (name: string | RegExp) => void fireEvent.click(await screen.findByRole('button', { name }));
const type = async (label: string, text: string) =>
  void fireEvent.change(await screen.findByLabelText(label), { target: { value: text } });
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));
const open = (id: string, more?: object) => act(() => navigate('ProductDetail', { id, ...more }));
/**
 * The button's name consists of the option and its current value, so the pattern finds it whatever
 * is chosen.
 */
const choose = async (option: string, value: string) => {
  await press(new RegExp(`^${option}, `));
  fireEvent.click(await screen.findByRole('radio', { name: value }));
};
/**
 * Reads the sandbox's bag instead of the screen, and so proves what the server has accepted.
 */
const inBag = () =>
  sandbox.world.orby.bags.linesOf(ANA).map(({ offer, phone, quantity }) => [offer.sku, phone, quantity]);

beforeEach(async () => {
  orbyStore.dispatch(clearCart());
  visit = await visitPartner(sandbox, ANA, {
    ProductDetail: ProductDetailPage,
    Bag: Blank,
    NoCartBag: Blank,
    Explore: Blank,
    StoreAvailability: StoreAvailabilityPage,
  });
  // Waits for the configuration to arrive, so that no test opens a prize before it.
  await vi.waitFor(() => expect(visit.now.config.productsUrl).not.toBe(''));
});
afterEach(() => visit.leave());

test('adds a prize to the bag once, and keeps the chosen partner and voltage on the way back', async () => {
  open(COFFEE_MACHINE);
  await press('Alterar parceiro');
  fireEvent.click(await screen.findByRole('radio', { name: /Kelmar/ }));
  const redeem = await screen.findByRole('button', { name: 'Trocar agora' });
  // Choosing a partner clears the chosen values. Without a voltage there is no SKU, so nothing can
  // be redeemed yet.
  expect(redeem.getAttribute('aria-disabled')).toBe('true');
  await choose('Voltagem', '220 V');
  await screen.findByText('10.490 orby');
  fireEvent.click(redeem);
  fireEvent.click(redeem);
  await shown('Bag');
  await vi.waitFor(() => expect(inBag()).toEqual([['201KE1', null, 1]]));
  expect(sandbox.requests('cart/addItem')).toHaveLength(2);

  act(goBack);
  await shown('ProductDetail');
  // Returning loads the prize again. The checks below count only after that answer, because until
  // then the old choice would be on screen anyway.
  await vi.waitFor(() => expect(sandbox.requests('product/detail')).toHaveLength(2));
  await sandbox.answered();
  await screen.findByText('10.490 orby');
  screen.getByRole('button', { name: 'Voltagem, 220 V' });
});

test('shows the right prize after going back, even if its response arrives late', async () => {
  sandbox.fail(`GET ${API}/product/detail/${COFFEE_MACHINE}`, { holdMs: 150, times: 1 });
  open(COFFEE_MACHINE);
  await shown('ProductDetail');
  act(() => push('ProductDetail', { id: MICROWAVE }));
  await screen.findByRole('heading', { name: 'Micro-ondas 20 litros' });
  // Lets the held answer for the coffee machine arrive while the microwave is on top; it must not
  // replace what is shown.
  await sandbox.answered();
  expect(screen.queryByText('Cafeteira expressa 15 bar')).toBeNull();
  act(goBack);
  await screen.findByText('Cafeteira expressa 15 bar');
});

test('requires a complete phone number for a top-up', async () => {
  open(PHONE_CREDIT);
  await type('Número do celular', '11 9123');
  await press('Trocar agora');
  await screen.findByText('Digite um número de celular válido');
  // An incomplete number shows the message and keeps the member on the page.
  expect(visit.route()?.name).toBe('ProductDetail');
  await type('Número do celular', '11912345678');
  await press('Trocar agora');
  // The digits are typed bare, but reach the bag formatted.
  await vi.waitFor(() => expect(inBag()).toEqual([['701RU', '(11) 91234-5678', 1]]));
});

test('sends a top-up to the entered number, even after another prize was opened', async () => {
  open(PHONE_CREDIT);
  await type('Número do celular', '11912345678');
  // The member's own number arrives later, and must not replace the entered one.
  await act(() => visit.now.getUser());
  act(() => push('ProductDetail', { id: MICROWAVE }));
  await screen.findByRole('heading', { name: 'Micro-ondas 20 litros' });
  act(goBack);
  await press('Trocar agora');
  await vi.waitFor(() => expect(inBag()).toEqual([['701RU', '(11) 91234-5678', 1]]));
});

test('keeps the shown partner when it has sold out meanwhile', async () => {
  open(COFFEE_MACHINE);
  await choose('Voltagem', '220 V');
  await screen.findByText('9.990 orby');
  // Sells out Ruvena's offers only. Kelmar still has this voltage for 10.490, and a fresh pick
  // after the reload would switch to it.
  for (const offer of sandbox.world.orby.prizes.find(({ id }) => id === COFFEE_MACHINE)!.offers) {
    if (offer.partner === 'RU') Object.assign(offer, { isSoldOut: true });
  }
  // Leaving and coming back focuses the page again, which reloads the prize.
  act(() => navigate('Explore'));
  act(goBack);
  await screen.findByRole('button', { name: 'Indisponível' });
  expect(screen.queryByText('10.490 orby')).toBeNull();
});

test('skips the bag for prizes that it refuses, and for all prizes while it is switched off', async () => {
  open(VOUCHER);
  await choose('Valor', 'R$ 25');
  await press('Trocar agora');
  await shown('NoCartBag');
  // The next page gets the chosen SKU through the route's parameters, since the bag doesn't hold
  // it.
  expect(visit.route()?.params).toMatchObject({ sku: { repositoryId: '702RU1' } });

  act(() => void orbyStore.dispatch(featuresRestored({ multItens: false })));
  // The store is shared between tests. Restoring the switch in this hook also works when an
  // expectation below fails.
  onTestFinished(() => void orbyStore.dispatch(featuresRestored({ multItens: true })));
  open(CAKE);
  await press('Trocar agora');
  await shown('NoCartBag');
  // Covers both prizes: neither the voucher nor the cake was sent to the bag.
  expect(sandbox.requests('cart/addItem')).toEqual([]);
});

test('looks for a store near the postal code before the exchange', async () => {
  open(MICROWAVE);
  const verify = async (cep: string) => {
    await press('Trocar agora');
    await type('Informe o CEP', cep);
    await press('Verificar');
  };
  // Just the first lookup fails. The second one succeeds without finding a store, so the same
  // dialog appears with its other title and the radius.
  sandbox.fail(`GET ${API}/locations`, { status: 500, times: 1 });
  await verify('70040010');
  await screen.findByText('Ops!');
  await press('Fechar');
  // The postal code of the last attempt is used.
  await press('Trocar agora');
  await screen.findByText('Não há lojas por perto');
  screen.getByText('12 km');
  // The lookup alone must not add the prize; that takes the member's decision to continue.
  expect(inBag()).toEqual([]);
  await press('Continuar mesmo assim');
  await shown('Bag');
  await vi.waitFor(() => expect(inBag()).toHaveLength(1));
});

test('asks again for an incomplete postal code', async () => {
  open(MICROWAVE);
  await press('Verifique as lojas zure próximas para retirar o produto.');
  // Leaves the store page with four of the eight digits typed. Redeeming must then show the form
  // instead of searching with them.
  await type('CEP', '0131');
  act(goBack);
  await press('Trocar agora');
  await screen.findByLabelText('Informe o CEP');
});

test('looks up the stores again for another partner', async () => {
  open(BARBECUE);
  await press('Trocar agora');
  await type('Informe o CEP', '01310100');
  await press('Verificar');
  await shown('Bag');
  act(goBack);
  // The store found for Ruvena is shown on return, as the SKU is still the same.
  await screen.findByText('RUVENA PAULISTA');
  await press('Alterar parceiro');
  fireEvent.click(await screen.findByRole('radio', { name: /Kelmar/ }));
  // Kelmar's SKU differs from the one the stores were looked up for, so `useClearStaleStores` has
  // emptied the list and the prompt is back.
  await screen.findByText('Verifique as lojas zure próximas para retirar o produto.');
  await press('Trocar agora');
  await vi.waitFor(() => expect(inBag()).toHaveLength(2));
  // One lookup per partner. The second used the postal code entered before, without asking for it.
  expect(sandbox.requests('locations')).toHaveLength(2);
});

test('shows an error page that leads home when a prize fails to load', async () => {
  sandbox.fail(`GET ${API}/product/detail/:id`, { status: 500, times: 1 });
  open(MICROWAVE);
  await shown('ErrorStatus');
  // Calls the function from the route's parameters directly, in place of a press on the error
  // page.
  act(() => (visit.route()!.params as { redirect: () => void }).redirect());
  await shown('Home');
});
