/*
 * Tests the invitation feature against a sandboxed server, first through its state alone and then
 * through the rendered screens. The first group dispatches actions and reads the slice; the second
 * presses buttons and looks for texts, as a customer would. Failures are injected per endpoint
 * with `sandbox.fail`, and vouchers are placed in the sandbox's world before the history is
 * opened.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { submitTo } from '@/core/form/submitTo';
import { deepLinkMGM } from '@/core/links/actions';
import { pushToMGMCreateAndShare } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { account } from '@/features/account';
import { clipboard } from '@/platform/clipboard/clipboard';

import { memberGetMember } from '.';
import { leaveHomeEmpty } from '../../../../test/leaveHomeEmpty';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { ACTION_VALIDATE_CODE, fetchPromoInfo, validateCode } from './actions';

const DETAIL = 'GET /api/member-get-member/member/detail';
const STATEMENTS = 'GET /api/member-get-member/v2/statements';
const VALIDATION = 'POST /api/member-get-member/validate-code';

describe('the slice', () => {
  const sandbox = useSandbox();
  // The account feature is loaded too, since a validated code is saved in the sign-up form's
  // state.
  const app = testApp(sandbox, [account, memberGetMember]);
  const slice = () => app.state().memberGetMember;

  test('a failed refetch keeps the promotion', async () => {
    await app.signIn();
    app.dispatch(fetchPromoInfo());
    await vi.waitFor(() => expect(slice().code).toBe('AMIGO01001'));
    expect(slice()).toMatchObject({ balance: 'R$ 40,00', value: 20, isLoadingPromoInfo: false });
    // The code is already in the slice, so this failure must only set the error flag and end the
    // loading.
    sandbox.fail(DETAIL);
    app.dispatch(fetchPromoInfo());
    await vi.waitFor(() => expect(slice().errorFetchingDetail).toBe(true));
    expect(slice()).toMatchObject({ code: 'AMIGO01001', isLoadingPromoInfo: false });
  });

  test('an invitation code is validated for the sign-up, and is optional', async () => {
    const submit = (mgmCode: string) => submitTo(app.dispatch, ACTION_VALIDATE_CODE, { mgmCode });
    expect(await submit('AMIGO01001')).toBeUndefined();
    expect(app.state().signUp.form).toMatchObject({ mgmCode: 'AMIGO01001' });
    expect(slice().signUpSuccessMessage).toBe('Convite aceito');
    // A refused code shows the server's own message under the field; the form's stored code is not
    // updated.
    expect(await submit('NINGUEM')).toEqual({ mgmCode: 'Código de convite inválido' });
    // A dropped request brings no message from the server, so the saga falls back to its generic
    // text key.
    sandbox.fail(VALIDATION, { drop: true, times: 1 });
    expect(await submit('AMIGO01001')).toEqual({ mgmCode: 'sign-up:unexpected-error-mgm' });
    // Submitting an empty code succeeds and overwrites the code saved earlier, which the next line
    // checks.
    expect(await submit('')).toBeUndefined();
    expect(app.state().signUp.form).toMatchObject({ mgmCode: '' });
    // Dispatched without a form that awaits the result.
    app.dispatch(validateCode({ mgmCode: 'NINGUEM' }));
    // The reducer has run by the time `dispatch` returns, so the flag is already set. The saga
    // skips the absent `resolve` and `reject` and still clears it through `validateCodeFailed`.
    expect(slice().isValidatingCode).toBe(true);
    await vi.waitFor(() => expect(slice().isValidatingCode).toBe(false));
  });
});

describe('the screens', () => {
  const sandbox = useSandbox();
  const app = testApp(sandbox);
  // Screens load by dynamic import when first opened, which can outlast Testing Library's default
  // wait of one second.
  const LIMIT = { timeout: 15_000 };
  const button = (name: string | RegExp) => screen.findByRole('button', { name }, LIMIT);
  const press = async (name: string | RegExp) => fireEvent.click(await button(name));
  const seeText = (text: string | RegExp) => screen.findAllByText(text, undefined, LIMIT);

  beforeEach(async () => {
    leaveHomeEmpty(sandbox.world);
    await app.signIn();
    await app.start();
    await app.shown('Início');
  });

  test('a failed invitation can be retried, and its code is copied and shared', async () => {
    sandbox.fail(DETAIL);
    // The stub resolves, so copying counts as successful, and it records the texts for the check
    // at the end.
    const write = vi.spyOn(clipboard, 'write').mockResolvedValue(undefined);
    act(() => pushToMGMCreateAndShare());
    await seeText('Ops! Ocorreu um erro inesperado.');
    sandbox.heal();
    await press('Tente novamente');
    await seeText('AMIGO01001');
    await press('copiar');
    await vi.waitFor(() => expect(app.toasts).toEqual(['clipboard:copy-success']));
    // This browser has no share sheet.
    await press('Compartilhar Código');
    // The toast of the first copy is still in the list, so only the latest one is compared.
    await vi.waitFor(() => expect(app.toasts.at(-1)).toBe('mgm:create-share:message-copied'));
    // The first write is the bare code. The second is the share message with its link, which takes
    // precedence over the code when sharing.
    expect(write.mock.calls).toEqual([
      ['AMIGO01001'],
      [expect.stringContaining('cadastro/convide-e-ganhe/AMIGO01001')],
    ]);
    write.mockRestore();
  });

  test('a link opens the invitation, and the history lists the vouchers by friend', async () => {
    // Only the first path segment counts: "outra/compartilhar" doesn't match although it contains
    // the word, while "compartilhar/agora" does.
    app.dispatch(deepLinkMGM({ detailUrl: 'outra/compartilhar' }));
    app.dispatch(deepLinkMGM({ detailUrl: 'compartilhar/agora' }));
    await vi.waitFor(() => expect(app.screen()).toBe('Convide e Ganhe Home'), LIMIT);

    // Fails once, so that opening the history again after going back loads it normally.
    sandbox.fail(STATEMENTS, { status: 503, times: 1 });
    await press(/^Você tem R\$ 40,00 em vale compras disponíveis/);
    await seeText('Ops! Ocorreu um erro inesperado.');
    act(() => goBack());

    const own = { status: 'AVAILABLE', value: 20, name: 'Gil' } as const;
    // Covers two vouchers on one day, a negative value, and each status the history treats
    // differently. The cast lets a status outside the type through.
    sandbox.world.invitationVouchers.set('1001', [
      { ...own, uniqueKey: 'v-1', day: '2024-03-05' },
      { ...own, uniqueKey: 'v-2', day: '2024-03-05', value: -1500.5 },
      { ...own, uniqueKey: 'v-3', day: '2024-03-04', status: 'USED' },
      { ...own, uniqueKey: 'v-4', day: '2024-02-29', status: 'EXPIRED' },
      { ...own, uniqueKey: 'v-5', day: '2024-02-28', status: 'PENDING' as never },
    ]);
    await press(/^Você tem R\$ 40,00 em vale compras disponíveis/);
    await seeText('05 DE MARÇO 2024');
    for (const text of ['Gil fez a primeira compra com seu código.', 'Utilizado vale compras ganho de Gil.']) {
      await seeText(text);
    }
    const amounts = screen.getAllByText(/^[+-] R\$/).map(({ textContent }) => textContent);
    // Five vouchers give four amounts. The available one of 20 is a gain, and the available one of
    // -1500.5 a loss. Used and expired ones show a minus although their stored value is a positive
    // 20.
    expect(amounts).toEqual(['+ R$ 20,00', '- R$ 1.500,50', '- R$ 20,00', '- R$ 20,00']);
    // An unknown status hides its entry, and a day without other entries.
    expect(screen.queryByText('28 DE FEVEREIRO 2024')).toBeNull();
    act(() => goBack());

    // A malformed record must not hide the others.
    const statement = [null, { ...own, uniqueKey: 'v-6', name: 'Bia' }];
    // Three kinds of incomplete data: a null day, a null entry beside a good one, and a day whose
    // statement is null.
    const body = [null, { day: '2024-03-05', statement }, { day: '2024-03-04', statement: null }];
    // With status 200 the prepared body arrives as a successful answer, so the handling of the
    // data is tested and not the error screen.
    sandbox.fail(STATEMENTS, { status: 200, body, times: 1 });
    await press(/^Você tem/);
    await seeText('Bia fez a primeira compra com seu código.');
    act(() => goBack());

    // An empty history is a valid result and has its own text, distinct from the error.
    sandbox.world.invitationVouchers.clear();
    await press(/^Você tem/);
    await seeText('Você não possui nenhuma transação.');
  });
});
