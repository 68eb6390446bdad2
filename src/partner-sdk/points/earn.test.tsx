/*
 * Tests the pages about earning points, from the choice of a partner to the opened store, using
 * the real pages on top of a sandbox. open starts a visit with these pages and waits for the
 * requested one; press and shown then move through them. The visit is shared and left after each
 * test, so every test has to call open first.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { affiliatesOf, brandColor } from '../content/affiliates';
import type { RouteName } from '../navigation/routeNames';
import { navigate, type ParamsOf } from '../services/navigation';
import { JoinAllPartnersPage } from './JoinAllPartnersPage';
import { JoinOrbyPage } from './JoinOrbyPage';
import { JoinPartnerPage } from './JoinPartnerPage';
import { JoinRedirectPage } from './JoinRedirectPage';
import { PartnerDetailPage } from './PartnerDetailPage';

const REDIRECT = 'POST /api/orby/app/v3/orby/create-partner-redirect';
const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;

/**
 * Waits for the button to appear, so it can directly follow a step that changes the page.
 */
const press = async (name: string) => void fireEvent.click(await screen.findByRole('button', { name }));
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));
/**
 * ParamsOf ties the parameters to the route's name, so a wrong combination doesn't compile.
 */
async function open<Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) {
  visit = await visitPartner(sandbox, '52998224725', {
    JoinAllPartners: JoinAllPartnersPage,
    JoinOrby: JoinOrbyPage,
    JoinPartner: JoinPartnerPage,
    JoinRedirect: JoinRedirectPage,
    PartnerDetail: PartnerDetailPage,
  });
  act(() => navigate(name, ...params));
  await shown(name);
}
afterEach(() => visit.leave());

test('explains each partner, and links to its app if there is one', async () => {
  // Keeps the test from opening a window. Browsers return null for 'noopener' as well.
  const opened = vi.spyOn(window, 'open').mockReturnValue(null);
  await open('JoinOrby');
  await screen.findByText('Selecione o parceiro');
  await press('Ruvena');
  await shown('PartnerDetail');
  // The click is part of what is retried: without an address the button is disabled and a click
  // opens nothing, so a single early click could be lost.
  await vi.waitFor(async () => {
    fireEvent.click(screen.getByRole('button', { name: 'Ir para o app do Ruvena' }));
    expect(opened).toHaveBeenCalledWith(expect.stringContaining('/web/'), '_blank', 'noopener');
  });
  act(() => navigate('JoinOrby'));
  await press('Casalto');
  await screen.findByText(/Toda compra vale orby/);
  // The rule text awaited before this proves that the page is there, so the button is really
  // absent and not just late.
  expect(screen.queryByRole('button', { name: /^Ir para o app/ })).toBeNull();
});

test('records the visit before it opens an online store', async () => {
  const opened = vi.spyOn(window, 'open').mockReturnValue(null);
  sandbox.world.orby.features['affiliates-embedded'] = true;
  await open('JoinOrby');
  await screen.findByText('Navegue na Loja Orby');
  expect(screen.getByText('Viagem e Turismo')).toBeTruthy();
  fireEvent.click(screen.getByText('4 orby'));
  // Fails one request only, so the page has to offer a retry and the second attempt goes through.
  sandbox.fail(REDIRECT, { status: 500, times: 1 });
  await press('Ganhar orby na loja parceira');
  await press('Tentar novamente');
  await screen.findByRole('button', { name: 'Ir para Farmavia' });
  // Browsers don't continue automatically.
  expect(screen.queryByText(/^Aguarde um momento/)).toBeNull();
  await press('Ir para Farmavia');
  // The whole list is compared, so the failed attempt mustn't leave a second visit behind.
  expect(sandbox.world.orby.storeVisits).toEqual([{ cpf: '52998224725', partner: 'Farmavia' }]);
  expect(opened).toHaveBeenCalledWith(expect.stringContaining('/web/orby/app'), '_blank', 'noopener');
  await shown('Home');
});

test('shows the points per real of each online store, and opens it', async () => {
  await open('JoinAllPartners');
  // The accessible name holds both store and rate, so finding the button already checks the points
  // per real.
  await press('Farmavia, 4 orby por real');
  await shown('JoinPartner');
  expect(await screen.findByText('Ganhar orby na loja parceira')).toBeTruthy();
});

test('leaves out broken stores, and accepts colours with and without "#"', async () => {
  await open('Home');
  // The null entry and the one without a text are dropped, which leaves Casalto alone. Its "2,5"
  // is kept as text, comma included.
  const catalogue = { orbyParceiro: { partner: [null, { text: 'Casalto', orby: '2,5' }, { orby: 3 }] } };
  expect(affiliatesOf(catalogue).map(({ name, currency }) => [name, currency])).toEqual([['Casalto', '2,5']]);
  expect(affiliatesOf({})).toEqual([]);
  expect(['F3ECFA', '#EAF1FB', '123456', undefined].map(brandColor)).toEqual(['#F3ECFA', '#EAF1FB', '123456', '']);
});
