/*
 * Runs the exchanges page against the sandbox back-end, in both its forms: orders with several
 * items, and single vouchers. A test first prepares the sandbox's records or failures, then opens
 * the page through `open`, and reads the result from the rendered text and the current route.
 * Totals are counted by the headings that the cards print.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import '@/platform/backButton/backButton';

import { visitPartner } from '../../../../test/partnerVisit';
import { useSandbox } from '../../../../test/sandbox';
import { goBack, navigate } from '../../services/navigation';
import { selectMultItens } from '../../store/configFeature';
import { orbyStore } from '../../store/orbyStore';
import { MyExchangesPage } from './MyExchangesPage';

const [ANA, BRUNO] = ['52998224725', '11144477735'];
const ORDERS = 'GET /api/orby/app/v3/orby/member/:cpf/orders';
const VOUCHERS = 'GET /api/orby/app/v3/orby/members/:cpf/voucher';

const sandbox = useSandbox();
/**
 * Set by `open` and left after each test, so a test has to call `open` before it reads the route.
 */
let visit: Awaited<ReturnType<typeof visitPartner>>;

/**
 * Sets the feature before the visit and waits until the store has it. The page chooses its list by
 * that flag, so navigating earlier could show the wrong one.
 */
async function open(member: string, hasBag: boolean) {
  sandbox.world.orby.features['multItens-embedded'] = hasBag;
  visit = await visitPartner(sandbox, member, { MyExchanges: MyExchangesPage, VoucherDetail: () => null });
  await vi.waitFor(() => expect(selectMultItens(orbyStore.getState())).toBe(hasBag));
  act(() => navigate('MyExchanges'));
  await vi.waitFor(() => expect(visit.route()?.name).toBe('MyExchanges'));
}
afterEach(() => visit.leave());

const press = async (name: string | RegExp) => void fireEvent.click(await screen.findByRole('button', { name }));
const choose = (name: string) => fireEvent.click(screen.getByRole('tab', { name }));
/**
 * Counts orders, not items, since just the first item of an order prints its number. The query
 * returns an empty array when nothing matches, so zero can be checked too.
 */
const orders = () => screen.queryAllByText(/^Pedido nº \d+$/).length;
const vouchers = () => screen.queryAllByText(/^Realizado em/).length;

test('groups the items by order, and loads the pages of each tab', async () => {
  await open(ANA, true);
  const [first, second] = await screen.findAllByRole('button', { name: /Por Ruvena/ });
  expect(first?.textContent).toMatch(/^Pedido nº \d+Por RuvenaCelular 128 GBTroca concluída$/);
  // No "Pedido nº" here: this item belongs to the same order as the first.
  expect(second?.textContent).toBe('Por RuvenaCaixa de bombonsTroca concluída');
  expect(orders()).toBe(10);
  await press('Carregar zure');
  await vi.waitFor(() => expect(orders()).toBe(12));
  // The button goes away once the last page is in.
  expect(screen.queryByText('Carregar zure')).toBeNull();

  choose('Concluídas');
  // Checked without waiting, so this tab's first page must have loaded before the tab was opened.
  expect(orders()).toBe(10);
  await press('Carregar zure');
  await vi.waitFor(() => expect(orders()).toBe(13));
  await press(/Secador de cabelo/);
  await vi.waitFor(() => expect(visit.route()?.name).toBe('VoucherDetail'));
  // `done` is false here although the item was opened from 'Concluídas'.
  expect(visit.route()?.params).toMatchObject({
    done: false,
    item: { StatusCode: 'CANCELLED_SUBORDER_CLIENT' },
    order: { totalItems: 1 },
  });
  act(goBack);
  await vi.waitFor(() => expect(visit.route()?.name).toBe('MyExchanges'));
});

test('shows the error of one tab only, and keeps the list when a further page fails', async () => {
  // Matches one tab's request and fails once, so the other tab loads and the retry succeeds.
  sandbox.fail(`${ORDERS}?status=NOT_RECENT`, { status: 500, times: 1 });
  await open(ANA, true);
  await vi.waitFor(() => expect(orders()).toBe(10));
  choose('Concluídas');
  await screen.findByRole('alert');
  await press('Carregar novamente');
  await vi.waitFor(() => expect(orders()).toBe(10));

  // Set after the first page has loaded, so it hits the next one. Reaching 13 shows that the ten
  // orders were kept and three were added.
  sandbox.fail(ORDERS, { status: 500, times: 1 });
  await press('Carregar zure');
  await press('Tentar novamente');
  await vi.waitFor(() => expect(orders()).toBe(13));
});

test('leaves out broken orders', async () => {
  const whole = { OrderNumber: '1', Items: [{ Description: 'Fone', PartnerName: 'Ruvena' }] };
  // A null order and an order without items must both vanish, which leaves order 1.
  const items = [null, { OrderNumber: '2', Items: null }, whole];
  sandbox.fail(ORDERS, { status: 200, body: { items, count: 3 } });
  await open(ANA, true);
  await screen.findByRole('button', { name: /^Pedido nº 1.*Fone/ });
  expect(orders()).toBe(1);
});

test('links to the prizes if there are no exchanges', async () => {
  // Null `items` with status 200 must count as an empty list, not as an error.
  sandbox.fail(`${ORDERS}?status=NOT_RECENT`, { status: 200, body: { items: null, count: 0 } });
  await open(BRUNO, true);
  await screen.findByText(/Todas as suas trocas realizadas/);
  choose('Concluídas');
  await screen.findByText(/Todas as suas trocas realizadas/);
  expect(screen.getByRole('button', { name: 'Explore prêmios para trocar' })).toBeTruthy();
});

test('fills both tabs from one list of vouchers, and offers the next page in an empty tab', async () => {
  const { exchanges, prizes } = sandbox.world.orby;
  // A usable voucher that is older than the first page.
  exchanges.add(BRUNO, [prizes[0]!.offers[0]!.sku]);
  // With 26 vouchers and a page size of 20, the first page holds used ones only, and the usable
  // one comes with the second.
  const used = exchanges.add(BRUNO, Array<string>(25).fill(prizes[1]!.offers[0]!.sku));
  for (const item of used.items) item.status = 'COMPLETED_SHIPMENT';
  await open(BRUNO, false);
  await screen.findByText(/Todas as suas trocas realizadas/);
  // The link to the prizes must wait while there are further pages.
  expect(screen.queryByText('Explore prêmios para trocar')).toBeNull();

  sandbox.fail(`${VOUCHERS}?offset=20`, { status: 500, times: 1 });
  await press('Carregar zure');
  await press('Tentar novamente');
  await screen.findByRole('button', { name: /Fone de ouvido sem fio.*Disponível/ });
  choose('Concluídas');
  // 20 from the first page and 5 from the second. The usable voucher is in the other tab.
  expect(vouchers()).toBe(25);
});
