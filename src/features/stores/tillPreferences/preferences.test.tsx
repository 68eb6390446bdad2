/*
 * Tests the preferences slice through real actions, reducers and sagas, against a sandboxed
 * back-end. Each test starts with a signed-in customer, dispatches actions and then waits for the
 * state or a toast, since the sagas finish later. Together they cover saving changes, retrying
 * after both kinds of failed save, and reloading after a failed load.
 */
import { account } from '@/features/account';
import { fetchLoggedUser } from '@/features/account/customer/actions';

import { preferences } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { changeSelectedOption, getUserPreferences, saveUserPreferences } from './actions';
import { selectHasChanges } from './selectors';

const CPF = '52998224725';
const UPDATE = 'POST /api/mob/checkout-ruvix/';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, preferences]);
const slice = () => app.state().preferences;
/**
 * In the order of the questions on screen; 1 stands for yes and 2 for no.
 */
const answers = () => slice().questions.map(({ selectedOption }) => selectedOption);
const hasChanges = () => selectHasChanges(app.state());
const updates = () => sandbox.requests(UPDATE).length;

/**
 * Relies on the options being listed with yes first. The question is read anew from the state, so
 * successive calls build on the latest answers.
 */
function answer(place: number, option: 'yes' | 'no') {
  const question = slice().questions[place]!;
  app.dispatch(changeSelectedOption(question, question.options[option === 'yes' ? 0 : 1]!));
}

async function load() {
  app.dispatch(getUserPreferences(CPF));
  // The flag must already be up right after the dispatch. Otherwise the wait below could pass on
  // the state from before the load.
  expect(slice().preferencesLoading).toBe(true);
  await vi.waitFor(() => expect(slice().preferencesLoading).toBe(false));
}

beforeEach(async () => {
  await app.signIn(CPF);
  // The save request takes the CPF and e-mail from the loaded user, so the tests wait until that
  // user is in the state.
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(app.state().user.user?.cpf).toBe(CPF));
});

test('changed answers are saved, and loaded the next time', async () => {
  // The spy still lets requests through to the sandbox; it just records them, so that the body
  // sent can be examined below.
  const sent = vi.spyOn(globalThis, 'fetch');
  await load();
  expect(answers()).toEqual([1, 2, 2, 1]);
  expect(hasChanges()).toBe(false);

  answer(1, 'yes');
  expect(slice().questions.map(({ options }) => options.map(({ checked }) => checked))).toEqual([
    [true, false],
    [true, false],
    [false, true],
    [true, false],
  ]);
  // Changed and changed back: this question ends at its saved answer and must not be part of the
  // update.
  answer(2, 'yes');
  answer(2, 'no');
  expect(hasChanges()).toBe(true);

  app.dispatch(saveUserPreferences());
  // Dispatched twice on purpose: `takeLeading` ignores the second one while the first is running,
  // so one request and one toast are expected.
  app.dispatch(saveUserPreferences());
  await vi.waitFor(() => expect(app.toasts).toEqual(['fidelity:preferences:feedback:success']));
  expect(updates()).toBe(1);
  const saved = sent.mock.calls.findLast(([url]) => (url as string).includes('/checkout-ruvix/'))?.[1]?.body;
  sent.mockRestore();
  const record = JSON.parse(saved as string) as Record<string, unknown>;
  const { documento, siglaBandeira, emailCliente, recargaCelular, ...others } = record;
  expect({ documento, siglaBandeira, emailCliente, recargaCelular }).toEqual({
    documento: CPF,
    siglaBandeira: 'ru',
    emailCliente: app.state().user.user?.email,
    recargaCelular: 1,
  });
  // Everything but the changed answer and the identifying fields keeps the value from
  // `nonUpdatingPreferences`. That includes the question that was changed and changed back.
  expect(Object.keys(others)).toHaveLength(10);
  expect(new Set(Object.values(others))).toEqual(new Set([99]));

  await load();
  expect(answers()).toEqual([1, 1, 2, 1]);
  // The saved answer is now yes, so going to no and back leaves nothing to save.
  answer(1, 'no');
  answer(1, 'yes');
  expect(hasChanges()).toBe(false);
});

test('after a failed save the answers are kept for a retry', async () => {
  await load();
  answer(0, 'no');
  // The request itself succeeds here, but its code isn't the one for a saved update, so the saga
  // takes its own error branch. The dropped connection further down throws instead and ends in
  // `handleSaveFailed`, hence the different toast.
  sandbox.fail(UPDATE, { status: 200, body: { codigoResposta: 2 }, times: 1 });
  app.dispatch(saveUserPreferences());
  await vi.waitFor(() => expect(app.toasts).toEqual(['fidelity:preferences:feedback:error']));
  sandbox.fail(UPDATE, { drop: true, times: 1 });
  app.dispatch(saveUserPreferences());
  await vi.waitFor(() => expect(app.toasts.at(-1)).toBe('error:connection'));
  // The new answer is still there, still counts as unsaved, and the button is free for another
  // try.
  expect([answers()[0], hasChanges(), slice().isSaving]).toEqual([2, true, false]);

  app.dispatch(saveUserPreferences());
  await vi.waitFor(() => expect(app.toasts.at(-1)).toBe('fidelity:preferences:feedback:success'));
});

test('preferences that failed to load can be reloaded', async () => {
  // Fails once, so the `load` at the end of the test gets a normal answer.
  sandbox.fail('GET /api/mob/checkout-ruvix/:brand/:cpf', { status: 503, times: 1 });
  app.dispatch(getUserPreferences(CPF));
  await vi.waitFor(() => expect(slice().hasLoadFailed).toBe(true));
  // The screen shows the failure itself.
  expect(app.toasts).toEqual([]);
  await load();
  expect(slice().hasLoadFailed).toBe(false);
});
