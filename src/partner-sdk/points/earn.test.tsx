import { act, fireEvent, screen } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { affiliatesOf, brandColor } from '../content/affiliates';
import { navigate } from '../services/navigation';
import { JoinAllPartnersPage } from './JoinAllPartnersPage';
import { JoinOrbyPage } from './JoinOrbyPage';
import { JoinPartnerPage } from './JoinPartnerPage';
import { JoinRedirectPage } from './JoinRedirectPage';
import { PartnerDetailPage } from './PartnerDetailPage';

const REDIRECT = 'POST /api/orby/app/v3/orby/create-partner-redirect';
const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;

const press = async (name: string) => void fireEvent.click(await screen.findByRole('button', { name }));
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));
async function open(name = 'JoinOrby', params?: object) {
  visit = await visitPartner(sandbox, '52998224725', {
    JoinAllPartners: JoinAllPartnersPage,
    JoinOrby: JoinOrbyPage,
    JoinPartner: JoinPartnerPage,
    JoinRedirect: JoinRedirectPage,
    PartnerDetail: PartnerDetailPage,
  });
  act(() => navigate(name, params));
  await shown(name);
}
afterEach(() => visit.leave());

test('each partner is explained, with the way to its app where there is one', async () => {
  const opened = vi.spyOn(window, 'open').mockReturnValue(null);
  await open();
  await screen.findByText('Selecione o parceiro');
  await press('Ruvena');
  await shown('PartnerDetail');
  await vi.waitFor(async () => {
    fireEvent.click(screen.getByRole('button', { name: 'Ir para o app do Ruvena' }));
    expect(opened).toHaveBeenCalledWith(expect.stringContaining('/web/'), '_blank', 'noopener');
  });
  act(() => navigate('JoinOrby'));
  await press('Casalto');
  await screen.findByText(/Toda compra vale orby/);
  expect(screen.queryByRole('button', { name: /^Ir para o app/ })).toBeNull();
});

test('a visit to an online store is recorded under the member before the store opens', async () => {
  const opened = vi.spyOn(window, 'open').mockReturnValue(null);
  sandbox.world.orby.features['affiliates-embedded'] = true;
  await open();
  await screen.findByText('Navegue na Loja Orby');
  expect(screen.getByText('Viagem e Turismo')).toBeTruthy();
  fireEvent.click(screen.getByText('4 orby'));
  sandbox.fail(REDIRECT, { status: 500, times: 1 });
  await press('Ganhar orby na loja parceira');
  await press('Tentar novamente');
  await screen.findByRole('button', { name: 'Ir para Farmavia' });
  // In a browser nothing goes on by itself.
  expect(screen.queryByText(/^Aguarde um momento/)).toBeNull();
  await press('Ir para Farmavia');
  expect(sandbox.world.orby.storeVisits).toEqual([{ cpf: '52998224725', partner: 'Farmavia' }]);
  expect(opened).toHaveBeenCalledWith(expect.stringContaining('/web/orby/app'), '_blank', 'noopener');
  await shown('Home');
});

test('every online store promises what it gives, and opens', async () => {
  await open('JoinAllPartners');
  await press('Farmavia, 4 orby por real');
  await shown('JoinPartner');
  expect(await screen.findByText('Ganhar orby na loja parceira')).toBeTruthy();
});

test('a broken entry of the catalogue costs only itself; colours come with and without "#"', async () => {
  await open('Home');
  const catalogue = { orbyParceiro: { partner: [null, { text: 'Casalto', orby: '2' }, { orby: 3 }] } };
  expect(affiliatesOf(catalogue).map(({ name, currency }) => [name, currency])).toEqual([['Casalto', 2]]);
  expect(affiliatesOf({})).toEqual([]);
  expect(['F3ECFA', '#EAF1FB', '123456', undefined].map(brandColor)).toEqual(['#F3ECFA', '#EAF1FB', '123456', '']);
});
