import { act, fireEvent, screen } from '@testing-library/react';

import { ZOVNurFormNameEnum as FORM } from '@/core/enums/ZOVNurFormNameEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { pushToNurPreApproved } from '@/core/navigation/fidelityStack';
import { StorageService } from '@/core/storage/StorageService';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchCardsInfo } from '../offer/actions';
import { sampleProposal } from './sampleProposal';

const sandbox = useSandbox();
const app = testApp(sandbox);
const route = (path: string) => `/api/ecommerce/:brand/nur-card/${path}`;
const press = async (name: string | RegExp, role = 'button') => {
  const found = (await screen.findAllByRole(role, { name }, { timeout: 10_000 })).at(-1)!;
  await vi.waitFor(() => expect(found.getAttribute('aria-disabled')).not.toBe('true'));
  await act(async () => fireEvent.click(found));
};
const heading = (name: string) => screen.findByRole('heading', { name }, { timeout: 10_000 });

/** Ana comes back to a proposal that she had filled in. */
async function open() {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  await StorageService.setObject(ZOVStorageEnum.DATA_NUR_FORM, sampleProposal);
  await vi.waitFor(() => expect(app.state().user.user?.cpf).toBeDefined());
  await act(async () => pushToNurPreApproved());
}

test('what could not be had can be asked for again, and only its own answer ends a proposal', async () => {
  sandbox.fail(`GET ${route('offeredCards')}`, { status: 503, times: 1 });
  await open();
  await press('Tente novamente');
  await press('Solicitar cartão');
  await heading('Confira os seus dados:');
  await press('Continuar');
  sandbox.fail(`GET ${route('domain/profession')}`, { status: 503, times: 1 });
  await heading('Me fale zure sobre você:');
  await press('Continuar');
  await heading('Confirme o seu endereço:');
  await press('Continuar');
  await heading('Dados sobre sua profissão');
  await press('Tente novamente');
  await vi.waitFor(() => expect(app.state().nur.occupation.length).toBeGreaterThan(0));
  await press('Continuar');
  await heading('Personalize seu cartão');

  sandbox.fail(`POST ${route('acquire')}`, { delayMs: 800 });
  sandbox.fail(`GET ${route('offeredCards')}`, { status: 503 });
  await press('Continuar');
  app.dispatch(fetchCardsInfo());
  await vi.waitFor(() => expect(app.state().nurOffer.hasLoadFailed).toBe(true));
  expect(app.state().nurOffer.isAcquiring).toBe(true);
  await heading('Personalize seu cartão');
  // The journey can't be had either: the customer still sees how the proposal stands.
  sandbox.fail(`GET ${route('journey')}`, { status: 503 });
  sandbox.fail(`GET ${route('offerStatus')}`, { status: 503 });
  await heading('Análise da solicitação');
  expect(sandbox.world.cardOffers.proposals).toHaveLength(1);
});

test('a refused proposal leads back to its forms, where a day that the new card lacks is chosen anew', async () => {
  await open();
  await StorageService.remove(ZOVStorageEnum.DATA_NUR_FORM);
  await press('Solicitar cartão');
  app.dispatch({
    type: 'FORM.CHANGE',
    payload: { form: FORM.CUSTOM_CARD, field: 'dueDate', value: { key: '5', value: '25' } },
  });
  sandbox.fail(`POST ${route('acquire')}`, { status: 400, times: 1 });
  for (let step = 0; step < 4; step++) await press('Continuar');
  await heading('Personalize seu cartão');
  await vi.waitFor(() => expect(app.state().form[FORM.CUSTOM_CARD]?.values.dueDate).toBe(''));
  fireEvent.click(screen.getByTestId('dueDate'));
  fireEvent.click(await screen.findByText('15'));
  await press('Continuar');
  await heading('Ops!');
  await press('Revisar formulário');
  await heading('Confira os seus dados:');
  expect(screen.getByLabelText('E-mail').getAttribute('value')).toBe(sampleProposal.contact!.email);
});
