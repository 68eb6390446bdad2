/*
 * Runs the voucher and store pages against a sandboxed back-end and checks both what they show and
 * how many requests they send. Each test starts from a new visit whose routes are registered in
 * beforeEach, then moves with navigate and presses buttons by their Portuguese labels. Planned
 * responses from sandbox.fail apply once, so a retry gets the sandbox's usual answer.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { Button } from '../design-system/Button';
import { goBack, navigate } from '../services/navigation';
import { clearBalance, loadBalanceSuccess } from '../store/balance';
import { orbyStore } from '../store/orbyStore';
import { PartnerVouchersPage } from './PartnerVouchersPage';
import { ShoppingVouchersPage } from './ShoppingVouchersPage';
import { StoreAvailabilityPage } from './StoreAvailabilityPage';
import { useVoucherPartners } from './useVoucherPartners';

const API = '/api/orby/app/v3/orby';

/**
 * Enough as a destination, since the test reads only the route's name and params.
 */
const Blank = () => null;
const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;
/**
 * Puts the number of loaded partners in the button's label, so that finding the button also proves
 * the count.
 */
function AllPartners() {
  const { partners, loadMore } = useVoucherPartners();
  return <Button text={`${partners.length} parceiros`} onPress={() => void loadMore()} />;
}
const press = async (name: string | RegExp) => void fireEvent.click(await screen.findByRole('button', { name }));

beforeEach(async () => {
  visit = await visitPartner(sandbox, undefined, {
    ShoppingVouchers: ShoppingVouchersPage,
    PartnerVouchers: PartnerVouchersPage,
    StoreAvailability: StoreAvailabilityPage,
    ProductDetail: Blank,
    AllPartners,
  });
  // The visit begins with an empty productsUrl; the tests wait until the remote configuration has
  // replaced it.
  await vi.waitFor(() => expect(visit.now.config.productsUrl).not.toBe(''));
});
afterEach(() => visit.leave());

test('opens the prize for the chosen partner and value', async () => {
  sandbox.fail(`GET ${API}/products`, { status: 500, times: 1 });
  act(() => navigate('ShoppingVouchers'));
  await press('Tentar novamente');
  sandbox.fail(`GET ${API}/product/detail/:id`, { status: 500, times: 1 });
  await press(/^Burgara/);
  await press('Tentar novamente');
  await screen.findByText('Escolha o valor do vale-compras:');
  const tickets = screen.getAllByRole('button', { name: /orby$/ }).map(({ textContent }) => textContent);
  expect(tickets).toEqual(['15%por 600 orby', 'R$ 25,00por 1.000 orby', 'R$ 50,00por 2.000 orby']);
  act(() => void orbyStore.dispatch(clearBalance()));
  expect(screen.queryByText(/^Você tem/)).toBeNull();
  act(() => void orbyStore.dispatch(loadBalanceSuccess({ items: [{ Balance: 12_345 }] })));
  expect(screen.getByText(/^Você tem/).textContent).toBe('Você tem 12.345 orby');
  await press(/^R\$ 50/);
  // toMatchObject ignores further params; the preselected value has to be that of the R$ 50
  // ticket.
  expect(visit.route()).toMatchObject({
    name: 'ProductDetail',
    params: { id: '902', itemSelected: { 'sku-cartProductType_Valor': 2 } },
  });
});

test('loads each page of partners once', async () => {
  act(() => navigate('AllPartners'));
  // At 0 and at 10 the first click loads a page and the second is ignored while that request runs.
  // At 13 the list has ended, because 2 pages * 10 covers the total, so six clicks make two
  // requests.
  for (const count of [0, 10, 13]) {
    const more = await screen.findByRole('button', { name: `${count} parceiros` });
    fireEvent.click(more);
    fireEvent.click(more);
  }
  await sandbox.answered();
  expect(sandbox.requests('orby/products')).toHaveLength(2);
});

test('searches after the eighth digit, and shows five stores at a time', async () => {
  const childSku = { repositoryId: '206RU', partnerCode: 'RU' };
  act(() => navigate('StoreAvailability', { childSku }));
  await screen.findByText(/^Digite um CEP para exibir/);
  const type = (text: string) => fireEvent.change(screen.getByLabelText('CEP'), { target: { value: text } });
  // Four and seven digits must send nothing; only the third text, with eight, starts a search.
  for (const text of ['0131', '0131010', '01310100']) type(text);
  await screen.findByText('RUVENA PAULISTA');
  expect(sandbox.requests('locations')).toHaveLength(1);
  const stores = () => screen.getAllByText(/^RUVENA /).length;
  expect(stores()).toBe(5);
  await press('Carregar zure');
  expect(stores()).toBe(10);

  // The postal code is still known.
  act(goBack);
  // Nothing is typed on this second visit, so the second request comes from opening the page with
  // the remembered code.
  act(() => navigate('StoreAvailability', { childSku }));
  await vi.waitFor(() => expect(sandbox.requests('locations')).toHaveLength(2));
  sandbox.fail(`GET ${API}/locations`, { status: 500, times: 1 });
  type('70040010');
  // The planned failure is used up by the first search, so this retry succeeds, with no stores for
  // that code.
  await press('Tentar novamente');
  await screen.findByText(/^Não foram encontradas lojas próximas/);

  // The store without a name must be left out, and a distance sent as text must still be
  // formatted.
  const incomplete = [{ name: null }, { name: 'Loja', distance: '12', address1: null }];
  sandbox.fail(`GET ${API}/locations`, { status: 200, body: { locations: incomplete }, times: 1 });
  type('70040011');
  await screen.findByText('LOJA');
  expect(screen.getByText('12.00m')).toBeTruthy();
});
