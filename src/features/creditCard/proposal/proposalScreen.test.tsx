/*
 * Runs the whole proposal through the rendered app against a sandboxed back end. Each test signs
 * in, stores an earlier proposal so that the forms are already complete, and then clicks from step
 * to step. Failures and delays are registered per route just before the request they should hit,
 * so their position between the clicks matters. The expectations look at both the screen and the
 * store.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { ZOVNurFormNameEnum as FORM } from '@/core/enums/ZOVNurFormNameEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { changeField } from '@/core/form/actions';
import { pushToNurPreApproved } from '@/core/navigation/fidelityStack';
import { StorageService } from '@/core/storage/StorageService';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchCardsInfo } from '../offer/actions';
import { sampleProposal } from './sampleProposal';

/**
 * Shared by the helpers and tests below; its routes keep ":brand" as a pattern instead of naming a
 * brand.
 */
const sandbox = useSandbox();
const app = testApp(sandbox);
const route = (path: string) => `/api/ecommerce/:brand/nur-card/${path}`;
/**
 * Takes the last match when several elements share a name, and waits until it is enabled, since a
 * click on a disabled button would do nothing.
 */
const press = async (name: string | RegExp, role = 'button') => {
  const found = (await screen.findAllByRole(role, { name }, { timeout: 10_000 })).at(-1)!;
  await vi.waitFor(() => expect(found.getAttribute('aria-disabled')).not.toBe('true'));
  await act(async () => fireEvent.click(found));
};
// By text and test ID: a search by role takes a second in a form.
const see = (text: string) => screen.findByText(text, undefined, { timeout: 10_000 });
/**
 * Each form has its own test ID, so this also waits for the right step to appear. The button must
 * be neither disabled nor busy, because a step may still be waiting for its requests.
 */
async function pressContinue(form: string) {
  const found = await screen.findByTestId(`${form}:continue`, undefined, { timeout: 10_000 });
  await vi.waitFor(() => {
    for (const state of ['aria-disabled', 'aria-busy']) expect(found.getAttribute(state)).not.toBe('true');
  });
  await act(async () => fireEvent.click(found));
}

/** Opens the proposal for Ana, who had filled it in before. */
async function open() {
  // The order matters: the proposal is stored before the screen opens, and the user has to be
  // loaded by then as well.
  await app.signIn();
  await app.start();
  await app.shown('Início');
  await StorageService.setObject(ZOVStorageEnum.DATA_NUR_FORM, sampleProposal);
  await vi.waitFor(() => expect(app.state().user.user?.cpf).toBeDefined());
  await act(async () => pushToNurPreApproved());
}

// Two single failures come first, so that one retry each for the cards and the occupations is
// enough to continue.
test('failed lists can be retried, and only its own response ends a proposal', async () => {
  sandbox.fail(`GET ${route('offeredCards')}`, { status: 503, times: 1 });
  sandbox.fail(`GET ${route('domain/profession')}`, { status: 503, times: 1 });
  await open();
  await press('Tente novamente');
  await press('Solicitar cartão');
  for (const form of [FORM.CONTACT, FORM.PERSONAL, FORM.ADDRESS]) await pressContinue(form);
  fireEvent.click(await see('Tente novamente'));
  await vi.waitFor(() => expect(app.state().nur.occupation.length).toBeGreaterThan(0));
  await pressContinue(FORM.OCCUPATION);

  // None of these requests may end the proposal.
  const failing = ['offeredCards', 'journey', 'offerStatus'];
  await see('Personalize seu cartão');
  for (const path of failing) sandbox.fail(`GET ${route(path)}`, { status: 503 });
  // Only delayed, not refused: the 800 ms leave time for the other requests to fail while the
  // proposal is still on its way.
  sandbox.fail(`POST ${route('acquire')}`, { delayMs: 800 });
  await pressContinue(FORM.CUSTOM_CARD);
  // Provokes a failing request for the cards during that time. The next two expectations show that
  // its failure is recorded while isAcquiring stays true.
  app.dispatch(fetchCardsInfo());
  await vi.waitFor(() => expect(app.state().nurOffer.hasLoadFailed).toBe(true));
  expect(app.state().nurOffer.isAcquiring).toBe(true);
  await see('Análise da solicitação');
  // Exactly one, so the failures around it did not cause the proposal to be sent twice.
  expect(sandbox.world.cardOffers.proposals).toHaveLength(1);
});

test('a customer without offered cards sees a message', async () => {
  // The request succeeds, but its only entry is null, which has to count as having no cards.
  sandbox.fail(`GET ${route('offeredCards')}`, { status: 200, body: { content: { cards: [null] } } });
  await open();
  await see('No momento não há um cartão pré-aprovado para você.');
});

// Two delays are played against each other: the states take 4 seconds, and the address lookup
// takes 5 from the moment the postal code changes.
test('a step waits only for its own requests, and clears the due day of another card', async () => {
  sandbox.fail(`GET ${route('domain/state')}`, { delayMs: 4000 });
  await open();
  await press('Solicitar cartão');
  for (const form of [FORM.CONTACT, FORM.PERSONAL]) await pressContinue(form);
  const isBusy = async () =>
    (await screen.findByTestId(`${FORM.ADDRESS}:continue`)).getAttribute('aria-busy') === 'true';
  // Not busy although no state has arrived yet, which proves that the step does not wait for the
  // list.
  expect([await isBusy(), app.state().nur.states.length]).toEqual([false, 0]);
  // The address arrives after the list, which blocks nothing.
  sandbox.fail('GET /api/ecommerce/:brand/addressByZipCode/:cep', { delayMs: 5000, times: 1 });
  fireEvent.change(screen.getByLabelText('CEP'), { target: { value: '01001-000' } });
  await vi.waitFor(() => expect(app.state().nur.states.length).toBeGreaterThan(0), 10_000);
  // The states are there now, but the later and longer address request is still running, so the
  // button has to be busy.
  expect(await isBusy()).toBe(true);
  await vi.waitFor(() => expect(app.state().form[FORM.ADDRESS]?.values.street).toBe('Praça da Sé'), 10_000);

  sandbox.fail(`GET ${route('dueDays')}`, { status: 503, times: 1 });
  // The saved address is marked as having no number. Unticking this makes room for the number
  // entered next.
  fireEvent.click(screen.getByLabelText('Sem Número'));
  fireEvent.change(screen.getByLabelText('Número'), { target: { value: '12' } });
  for (const form of [FORM.ADDRESS, FORM.OCCUPATION]) await pressContinue(form);
  await see('Tente novamente');
  // The saved proposal had a due day. As the list for the offered card failed, the old choice must
  // not survive.
  expect(app.state().form[FORM.CUSTOM_CARD]?.values.dueDate).toBe('');
});

test('a refused proposal leads back to its forms, and an unavailable due day is cleared', async () => {
  await open();
  await press('Solicitar cartão');
  // Day 25 is not among the days offered for the card, so it should disappear once the list has
  // loaded.
  app.dispatch(changeField(FORM.CUSTOM_CARD, 'dueDate', { key: '5', value: '25' }));
  // Refuses the first attempt only, which is enough to reach the error page.
  sandbox.fail(`POST ${route('acquire')}`, { status: 400, times: 1 });
  for (const form of [FORM.CONTACT, FORM.PERSONAL, FORM.ADDRESS, FORM.OCCUPATION]) await pressContinue(form);
  await see('Personalize seu cartão');
  await vi.waitFor(() => expect(app.state().form[FORM.CUSTOM_CARD]?.values.dueDate).toBe(''));
  fireEvent.click(screen.getByTestId('dueDate'));
  // The cleared field has to be chosen again before the last step can be continued.
  fireEvent.click(await see('15'));
  await pressContinue(FORM.CUSTOM_CARD);
  await see('Ops!');
  await press('Revisar formulário');
  await see('Confira os seus dados:');
  // The forms still hold their values after the refusal, so the customer does not start over.
  expect(screen.getByLabelText('E-mail').getAttribute('value')).toBe(sampleProposal.contact!.email);
});
