/*
 * Tests how the partner programme changes, reloads and forgets a member's data, using a visit
 * connected to the sandbox back-end. Changes go through visit.now, which gives the current state,
 * and the results are checked there, in the route that was opened, in the messages sent or in the
 * sandbox's own record. sandbox.fail replaces chosen answers, often for one request, so a test can
 * go on to see the recovery.
 */
import { act } from '@testing-library/react';

import { visitPartner } from '../../test/partnerVisit';
import { useSandbox } from '../../test/sandbox';
import { clearMember } from './services/member';
import { hasChanges, type MemberChanges } from './services/memberChanges';
import { navigate } from './services/navigation';
import { partnerStorage } from './services/partnerStorage';

const ANA = '52998224725';
const SAVE = 'POST /api/orby/app/v3/orby/members/:cpf/:party';

const sandbox = useSandbox();
const member = () => sandbox.world.orby.members.get(ANA)!;
const lastCode = () => sandbox.messages().at(-1)!;
type Visit = Awaited<ReturnType<typeof visitPartner>>;
type Update = Parameters<Visit['now']['updateUser']>;

/**
 * updateUser takes its values by position: undefined leaves a field out. act lets the state
 * updates settle before the test reads visit.now or the route.
 */
const save = (visit: Visit, ...update: Update) => act(() => visit.now.updateUser(...update));

/** Saves again with a code, as the "Mfa" page does. */
function saveWithCode(visit: Visit, phone: string | undefined, email: string | undefined, code: string) {
  // Needs a save that has just asked for a code, since the token and the transaction come from the
  // params of the open "Mfa" page. They are read anew for each attempt because a further code may
  // bring new ones.
  const { token, transactionID } = (visit.route()!.params as { fraudInfo: Record<string, string> }).fraudInfo;
  // Nine values come before the code in updateUser's parameters, with the e-mail address second
  // and the phone third. A missing or extra undefined would shift the code into another field.
  const before = [undefined, email, phone, undefined, undefined, undefined, undefined, undefined, undefined] as const;
  return save(visit, ...before, code, token, transactionID, 'sms');
}

afterEach(async () => {
  // Mocks are restored first, so clearMember no longer meets a replaced fetch.
  vi.restoreAllMocks();
  await clearMember();
});

test("a change that needs no code is saved with the device's fingerprint", async () => {
  const visit = await visitPartner(sandbox);
  const sent: unknown[] = [];
  // Taken before the spy is installed. Calling globalThis.fetch inside the mock would call the
  // mock again without end.
  const { fetch } = globalThis;
  vi.spyOn(globalThis, 'fetch').mockImplementation((url, options) => {
    if (options?.method === 'POST') sent.push(JSON.parse(options.body as string));
    return fetch(url, options);
  });
  expect(await save(visit, undefined, undefined, undefined, 'OTHER')).toBe(true);
  // Comparing the whole array proves that there was a single POST and that it held just the
  // changed field and the fingerprint.
  expect(sent).toEqual([{ Gender_c: 'OTHER', FingerPrint: JSON.parse((await partnerStorage.get('@fingerprint'))!) }]);
  expect(visit.now.user.Gender_c).toBe('OTHER');
});

test('a new e-mail address and a new phone require codes', async () => {
  const visit = await visitPartner(sandbox);
  act(() => navigate('Profile'));
  await save(visit, undefined, 'ana@nova.example');
  expect(visit.route()).toMatchObject({ name: 'Mfa', params: { updateMemberData: { Email_c: 'ana@nova.example' } } });
  // A wrong code resolves to false and leaves the operation open, so the right code can follow
  // without another save.
  expect(await saveWithCode(visit, undefined, 'ana@nova.example', '000')).toBe(false);
  expect(await saveWithCode(visit, undefined, 'ana@nova.example', lastCode().code!)).toBe(true);
  expect(visit.now.user.Email_c).toBe('ana@nova.example');

  await save(visit, undefined, undefined, '11900001111');
  // The first code doesn't go to the number being saved. Entering it yields "newMFA" instead of
  // true, because a second code, sent to the new number, is still due.
  expect(lastCode().to).toBe('5511981427735');
  expect(await saveWithCode(visit, '11900001111', undefined, lastCode().code!)).toBe('newMFA');
  // The new number must be verified, too.
  expect(lastCode().to).toBe('5511900001111');
  expect(await saveWithCode(visit, '11900001111', undefined, lastCode().code!)).toBe(true);
  expect(member().Phone_c).toBe('5511900001111');
});

test("a fraud hold opens the error page, and a failed reload keeps the member's data", async () => {
  const visit = await visitPartner(sandbox);
  await act(() => visit.now.getUser());
  sandbox.fail(SAVE, { status: 403, body: { Fraud: true, Authorized: false }, times: 1 });
  // A fraud hold resolves to undefined, unlike false for a wrong code, and no code is asked for.
  expect(await save(visit, '01310100')).toBeUndefined();
  expect(visit.route()?.name).toBe('ErrorStatus');

  sandbox.fail('GET /api/orby/app/v3/orby/members/:cpf', { status: 500, times: 1 });
  // getUser resolves to the failed response rather than rejecting, and the user loaded before
  // stays. The failure lasts for one request, so the save after it succeeds.
  expect(await act(() => visit.now.getUser())).toMatchObject({ status: 500 });
  expect(visit.now.user.ContactFirstName).toBe('Ana');
  expect(await save(visit, '01310100')).toBe(true);
  expect(sandbox.requests('undefined')).toEqual([]);
});

// Here the save gets through but its answer doesn't, so true can only come from comparing the
// member's record with the changes. The empty consent checks that an empty string counts as a
// value to compare.
test.each<[string, MemberChanges]>([
  ['gender', { Gender_c: 'OTHER' }],
  ['withdrawn consent', { OptIn_RU_c: '' }],
])('recognises a saved %s when the response gets lost', async (_, changes) => {
  const visit = await visitPartner(sandbox);
  sandbox.fail(SAVE, { drop: true, times: 1 });
  expect(await act(() => visit.now.changeUser(changes))).toBe(true);
  // The opposite case: the save fails and the record lacks the new postal code, so the result is
  // undefined, a plain failure.
  sandbox.fail(SAVE, { status: 500, times: 1 });
  expect(await act(() => visit.now.changeUser({ PostalCode: '04538133' }))).toBeUndefined();
});

// Two ways to stay uncertain. With 500 for both requests the record can't be compared; with 408 it
// can be read, but an unchanged record proves nothing, as the save may still arrive.
test.each([
  ["the record can't be read", 500, 500],
  ['the back-end may still save it', 408, 200],
])('says that nobody knows whether a change was saved: %s', async (_, saving, reading) => {
  const visit = await visitPartner(sandbox);
  await act(() => visit.now.getUser());
  // Without a limit on the times, repeated saves fail as well.
  sandbox.fail(SAVE, { status: saving });
  if (reading !== 200) sandbox.fail('GET /api/orby/app/v3/orby/members/:cpf', { status: reading });
  expect(await act(() => visit.now.changeUser({ Gender_c: 'OTHER' }))).toBe('newMFA');
  expect(visit.route()).toMatchObject({ params: { title: 'Não sabemos se a alteração foi salva' } });
});

test('recognises a saved phone number, which the back-end keeps with the country code', () => {
  // "5511900001111" and "11900001111" differ only by the leading 55, so they count as the same
  // number.
  expect(hasChanges({ Phone_c: '5511900001111' }, { Phone_c: '11900001111' })).toBe(true);
  expect(hasChanges({ Phone_c: '5511900001111' }, { Phone_c: '11900002222' })).toBe(false);
});

test("reads a member's record with null fields and numbers", async () => {
  const body = { MemberNumber: ANA, Phone_c: 5511900001111, PostalCode: 1310100, Email_c: null };
  sandbox.fail('GET /api/orby/app/v3/orby/members/:cpf', { status: 200, body });
  const visit = await visitPartner(sandbox);
  await act(() => visit.now.getUser());
  // Numbers become strings, the null e-mail address is gone, and the postal code 1310100 gets back
  // the leading zero that a number can't hold: "01310100".
  expect(visit.now.user).toEqual({ MemberNumber: ANA, Phone_c: '5511900001111', PostalCode: '01310100' });
});

test("signing out of the programme removes the member's data", async () => {
  const visit = await visitPartner(sandbox);
  const onDone = vi.fn();
  await act(() => visit.now.logout(onDone));
  expect(onDone).toHaveBeenCalledOnce();
  expect(visit.now.isLogged).toBe(false);
  // The storage keeps strings, so the signed-out state is the text "false", which is truthy and
  // must be compared as text.
  expect([await partnerStorage.get('@memberNumber'), await partnerStorage.get('@isLogged')]).toEqual([null, 'false']);
});

test('the card token is null when the gateway refuses the card', async () => {
  const visit = await visitPartner(sandbox);
  const tokenise = (number: string) =>
    act(() => visit.now.generateCardToken(number, 'Ana B Moreira', '12', '2030', '123', 'Minha'));
  // The token has three states: undefined before the first attempt, an object after success, and
  // null after a refusal. The refusal also replaces the earlier token, so the previous card can't
  // be used by mistake.
  expect(visit.now.cardToken).toBeUndefined();
  await tokenise('4539578763621486');
  expect(visit.now.cardToken).toMatchObject({ type: 'card', card: { last_four_digits: '1486' } });
  await tokenise('');
  expect(visit.now.cardToken).toBeNull();
});
