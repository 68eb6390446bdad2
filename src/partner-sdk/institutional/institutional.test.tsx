/*
 * Opens both pages in a partner visit with a sandboxed server, and checks what they show with and
 * without their documents. A new visit before each test, left again afterwards, keeps the
 * navigation of one test out of the next.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import * as outside from '@/platform/linking/openOutside';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { goBack, navigate } from '../services/navigation';
import { OrbyForBusinessPage } from './OrbyForBusinessPage';
import { PDVPage } from './PDVPage';

/**
 * The placeholder covers the documents of both pages, so one route can fail for either.
 */
const CONTENT = 'GET /api/orby/app/v3/orby/content/:page';
const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;
beforeEach(async () => {
  visit = await visitPartner(sandbox, undefined, { PDV: PDVPage, OrbyForBusiness: OrbyForBusinessPage });
});
afterEach(() => visit.leave());
const open = (name: 'PDV' | 'OrbyForBusiness') => act(() => navigate(name));

test('the till page shows what points are worth, with built-in values until the document is loaded', async () => {
  // Just the first request fails; the second opening of the page gets the document.
  sandbox.fail(CONTENT, { status: 500, times: 1 });
  open('PDV');
  await screen.findByText('R$ 5,00');
  expect(screen.getByText('500 orby')).toBeTruthy();
  expect(screen.getByText('R$1,00 = 100')).toBeTruthy();
  expect(screen.getByText('Vezi')).toBeTruthy();
  act(() => goBack());

  open('PDV');
  await screen.findByText('R$ 10,00');
  expect(screen.getByText('1.000 orby')).toBeTruthy();
  expect(screen.getByText('Informe o seu CPF no começo da compra.')).toBeTruthy();
  expect(sandbox.requests('content/OrbynoCaixa')).toHaveLength(2);
});

test('companies can read why to join and send an e-mail, even without the document', async () => {
  const opened = vi.spyOn(outside, 'openOutside').mockResolvedValue(true);
  sandbox.fail(CONTENT, { status: 500, times: 1 });
  open('OrbyForBusiness');
  await screen.findByText('Seja um parceiro Orby');
  expect(screen.getByText('Saludra')).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'Entre em contato com a gente' }));
  // The address comes from the settings, so the test checks its form.
  expect(opened).toHaveBeenCalledWith(expect.stringMatching(/^mailto:.+@/));

  // The first pass loads the document after the failed request, the second finds it kept by the
  // provider. Three openings therefore make 2 requests.
  for (const _ of ['after the failure', 'once it is there']) {
    act(() => goBack());
    open('OrbyForBusiness');
    await screen.findByText('Novos clientes');
  }
  expect(sandbox.requests('content/app-orby-para-empresas')).toHaveLength(2);
});
