/*
 * Runs the bag page inside a simulated partner visit, with the sandbox answering its requests.
 * Each test first puts prizes and balances into the sandbox's world, then navigates to the bag and
 * checks texts, buttons and the current route. The neighbouring pages are blank, since just the
 * arrival there matters.
 */
import { act, fireEvent, screen, within } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { goBack, navigate } from '../services/navigation';
import { clearCart } from '../store/bag';
import { clearBalance } from '../store/balance';
import { orbyStore } from '../store/orbyStore';
import { BagPage } from './BagPage';

const ANA = '52998224725';
const API = '/api/orby/app/v3/orby';

const Blank = () => null;
const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;

const press = async (name: string | RegExp) => void fireEvent.click(await screen.findByRole('button', { name }));
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));
/**
 * Reads `aria-disabled`, because the blocked button stays in the page and is still found by its
 * role.
 */
const isOpen = async (name: string) =>
  (await screen.findByRole('button', { name })).getAttribute('aria-disabled') !== 'true';
const readyToConfirm = (isReady: boolean) =>
  vi.waitFor(async () => expect(await isOpen('Ir para confirmação')).toBe(isReady));
/**
 * Adds the first offer of the prize whose name starts with each text. Repeating a name raises the
 * quantity.
 */
function fill(...names: string[]) {
  const { prizes, bags } = sandbox.world.orby;
  for (const name of names) {
    const prize = prizes.find((one) => one.name.startsWith(name))!;
    bags.add(ANA, prize, prize.offers[0]!, prize.needsPhone ? '(11) 91234-5678' : null);
  }
}

// The store outlives a single test, so the bag and balance of the one before must go before the
// visit starts.
beforeEach(async () => {
  orbyStore.dispatch(clearCart());
  orbyStore.dispatch(clearBalance());
  visit = await visitPartner(sandbox, ANA, {
    Bag: BagPage,
    Explore: Blank,
    ExchangeMultiItems: Blank,
    PartnerDetail: Blank,
  });
  await vi.waitFor(() => expect(visit.now.config.productsUrl).not.toBe(''));
});
afterEach(() => visit.leave());

test('updates the total, and blocks the exchange if it exceeds the balance', async () => {
  fill('Ferro', 'Recarga');
  act(() => navigate('Bag'));
  await screen.findByText('5.190');
  await readyToConfirm(true);
  expect(screen.getByRole('list').textContent).toContain('Telefone: (11) 91234-5678Quantidade 1');

  // The iron costs 3,190 and the top-up 2,000, hence 5,190 at first. Four irons make 12,760 and
  // the total 14,760. The top-up shows its quantity without a button, so this name matches one
  // button.
  await press('Quantidade, 1');
  fireEvent.click(await screen.findByRole('radio', { name: '4' }));
  await screen.findByText('12.760 orby');
  await screen.findByText('14.760');
  await readyToConfirm(false);
  await press('Transferir pontos Vezi para Orby');
  await shown('PartnerDetail');

  // Exactly the total.
  sandbox.world.orby.balances.set(ANA, 14_760);
  // Nothing is pressed to reload the balance, so the page has to fetch the new one on return.
  act(goBack);
  await readyToConfirm(true);
  await press('Ir para confirmação');
  await shown('ExchangeMultiItems');

  // A payment empties the bag, which must not navigate while another page is on top.
  sandbox.world.orby.bags.empty(ANA);
  act(() => void orbyStore.dispatch(clearCart()));
  expect(visit.route()?.name).toBe('ExchangeMultiItems');
});

test('shows a message for a refused quantity', async () => {
  fill('Ferro');
  act(() => navigate('Bag'));
  const choose = async (quantity: string) => {
    await press(/^Quantidade, /);
    fireEvent.click(await screen.findByRole('radio', { name: quantity }));
  };
  sandbox.fail(`POST ${API}/cart/updateItem`, { status: 400, times: 1 });
  await choose('4');
  await screen.findByText(/^Não foi possível alterar sua sacola/);
  // After the refusal the old quantity must be back, not the 4 that was chosen.
  screen.getByRole('button', { name: 'Quantidade, 1' });
  await choose('3');
  await screen.findByText('9.570 orby');
  expect(screen.queryByText(/^Não foi possível alterar sua sacola/)).toBeNull();
});

test('blocks the exchange while an item is sold out, and closes an empty bag', async () => {
  fill('Tapetes', 'Ferro');
  act(() => navigate('Bag', { origin: 'Home' }));
  await screen.findByText(/Um dos itens da sacola não está zure disponível/);
  await readyToConfirm(false);
  const remove = async (name: RegExp) => {
    await press(name);
    fireEvent.click(within(await screen.findByRole('dialog')).getByRole('button', { name: 'Excluir item' }));
    // Waits until the dialog is gone; otherwise the next removal could find the old one and press
    // its button.
    await vi.waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  };
  await remove(/^Excluir Tapetes/);
  await readyToConfirm(true);
  await remove(/^Excluir Ferro/);
  await shown('Explore');
  // Going back from Explore must skip the emptied bag, which would only redirect again.
  act(goBack);
  await shown('Home');
});

test('offers a retry when the bag or the balance fails to load', async () => {
  // Sixteen additions become one item with quantity 16. It costs 51,040, which the balance of
  // 60,000 covers.
  fill(...Array<string>(16).fill('Ferro'));
  sandbox.world.orby.balances.set(ANA, 60_000);
  sandbox.fail(`GET ${API}/cart/getCart`, { status: 500, times: 1 });
  sandbox.fail(`GET ${API}/members/:cpf/pointBalances`, { status: 500, times: 1 });
  act(() => navigate('Bag'));
  await press('Tentar novamente');
  await screen.findByText('Ferro a vapor');
  // More than the list of quantities offers.
  screen.getByRole('button', { name: 'Quantidade, 16' });
  // While the balance is unknown, the page must not call it insufficient, yet the exchange stays
  // blocked.
  expect(screen.queryByText(/Seu saldo orby é insuficiente/)).toBeNull();
  await readyToConfirm(false);
  await press('Carregar o saldo novamente');
  await readyToConfirm(true);
});
