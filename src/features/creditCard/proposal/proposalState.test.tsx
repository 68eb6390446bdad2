/*
 * Checks the proposal's state without rendering its screens: actions are dispatched and the
 * resulting slice and form values are compared. The first tests cover the option lists, the next
 * three the sources for prefilling, and the last one the address lookup. Before each test the
 * saved proposal is removed and the customer's account is adjusted and loaded, so every test
 * starts from the profile unless it stores a proposal itself.
 */
import { ZOVNurFormNameEnum as FORM } from '@/core/enums/ZOVNurFormNameEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { changeField } from '@/core/form/actions';
import { StorageService } from '@/core/storage/StorageService';
import { account } from '@/features/account';
import { fetchLoggedUser } from '@/features/account/customer/actions';

import { creditCard } from '..';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchAddressByZipCode, fetchDomainMarital, fetchDueDays, filledForm } from './actions';
import { sampleProposal } from './sampleProposal';

const ANA = '52998224725';

const sandbox = useSandbox();
/**
 * Only the two features needed here are passed in.
 */
const app = testApp(sandbox, [account, creditCard]);
const slice = () => app.state().nur;
/**
 * Meant to follow a dispatch directly: the first check runs at once, so isLoading must already be
 * true by then.
 */
const idle = () => vi.waitFor(() => expect(slice().isLoading).toBe(false));
/**
 * A form that was never filled reads as an empty object, so expectations can name a field without
 * checking the form first.
 */
const form = (name: string) => app.state().form[name]?.values ?? {};

/**
 * Both the profile and the saved proposal provide a birth date, which makes it a usable sign that
 * prefilling has got that far.
 */
async function refill() {
  app.dispatch(filledForm());
  await vi.waitFor(() => expect(form(FORM.PERSONAL).dateOfBirth).toBeDefined());
}

// The account is changed in the sandbox before the user is fetched, because the app only sees what
// that request returns. Waiting for the postal code ensures that the address is in the store when
// a test begins.
beforeEach(async () => {
  // In browsers it is kept in memory, which test files share.
  await StorageService.remove(ZOVStorageEnum.DATA_NUR_FORM);
  await app.signIn(ANA);
  const ana = sandbox.world.accounts.byCpf(ANA)!;
  // The first number is a landline.
  ana.phones.reverse();
  // With 23 characters it exceeds the form's limit of 15, so prefilling has to shorten it.
  ana.account.addresses.find(({ initialAddress }) => initialAddress)!.complement = 'Apartamento 82, bloco B';
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(app.state().user.user?.address?.cep).toBe('01310100'));
});

// Compares two kinds of failure: a failed refetch keeps the marital options, whereas a request for
// another card's due days empties that list.
test('the options keep their order, and stay when a refetch fails', async () => {
  app.dispatch(fetchDomainMarital());
  await idle();
  // The keys are the positions in the answer, so they also prove that the order was kept.
  expect(slice().marital.slice(0, 2)).toMatchObject([
    { key: '0', value: 'Solteiro(a)' },
    { key: '1', value: 'Casado(a)' },
  ]);
  app.dispatch(fetchDueDays('Internacional', 'Visa'));
  await idle();
  // The back end's days come out as strings, in the order received.
  expect(slice().dueDays.map(({ value }) => value)).toEqual(['5', '10', '15', '20']);
  // The due days of another card must not stay.
  app.dispatch(fetchDueDays('Platinum', 'Elo'));
  await idle();
  expect(slice()).toMatchObject({ dueDays: [], failedLists: { dueDays: true } });
  sandbox.fail('GET /api/ecommerce/:brand/nur-card/domain/:name');
  app.dispatch(fetchDomainMarital());
  await idle();
  // All five options from the first request are still there after the failed one.
  expect(slice().marital).toHaveLength(5);
});

// Expects masked values, and the cell phone although the landline comes first in the account.
test('the forms are prefilled from the account, with a cell phone', async () => {
  await refill();
  expect(form(FORM.CONTACT)).toEqual({
    cpf: '529.982.247-25',
    completeName: 'Ana Beatriz Moreira',
    phoneNumber: '(11) 98142-7735',
    email: 'ana.moreira@example.com',
  });
  // The profile's state has become an option with key and name, as the select field needs it.
  const state = { key: 'SP', value: 'São Paulo' };
  expect(form(FORM.ADDRESS)).toMatchObject({
    zipCode: '01310-100',
    number: '1578',
    complement: 'Apartamento 82,',
    state,
  });
  // Nothing but the birth date: the profile has no source for the other personal fields.
  expect(form(FORM.PERSONAL)).toEqual({ dateOfBirth: '12/04/1988' });
});

test('the forms are prefilled from the saved proposal, which is encrypted', async () => {
  // A numeric complement replaces the text, to show that it is converted to "82" instead of
  // failing when it is shortened.
  const address = { ...sampleProposal.address, complement: 82 };
  await StorageService.setObject(ZOVStorageEnum.DATA_NUR_FORM, { ...sampleProposal, address });
  // Neither the document number nor the name may be readable in the browser's storage.
  expect(JSON.stringify(localStorage)).not.toMatch(/52998224725|Célia/);
  await refill();
  expect(form(FORM.CONTACT).phoneNumber).toBe('(11) 98142-7735');
  expect(form(FORM.PERSONAL)).toMatchObject({ dateOfBirth: '12/04/1988', maritalStatus: { value: 'Casado(a)' } });
  // A missing house number gives an empty field together with the flag, not the marker used in the
  // saved data.
  expect(form(FORM.ADDRESS)).toMatchObject({ number: '', hasntNumber: true, complement: '82' });
  expect(form(FORM.OCCUPATION)).toMatchObject({ income: 'R$ 1.500,00', occupation: { value: 'Dentista' } });
  expect(form(FORM.CUSTOM_CARD)).toMatchObject({ dueDate: { value: '10' } });
});

// Tries two unusable proposals in turn: text that cannot be parsed, and an object without contact
// data.
test('an incomplete or malformed proposal falls back to the account', async () => {
  await StorageService.setString(ZOVStorageEnum.DATA_NUR_FORM, '{"brand"');
  await refill();
  expect(form(FORM.CONTACT).email).toBe('ana.moreira@example.com');
  await StorageService.setObject(ZOVStorageEnum.DATA_NUR_FORM, { brand: 'Visa' });
  // Emptied first, as the address from the previous round would otherwise satisfy the final
  // expectation before anything was filled in again.
  app.dispatch(changeField(FORM.CONTACT, 'email', ''));
  app.dispatch(filledForm());
  await vi.waitFor(() => expect(form(FORM.CONTACT).email).toBe('ana.moreira@example.com'));
});

// The complement is typed by the customer and does not come from the lookup, so it has to outlast
// both requests.
test('a postal code fills in the address, an unknown one clears it', async () => {
  app.dispatch(changeField(FORM.ADDRESS, 'complement', 'Casa'));
  app.dispatch(fetchAddressByZipCode(FORM.ADDRESS, '01001000'));
  await idle();
  expect(form(FORM.ADDRESS)).toMatchObject({ street: 'Praça da Sé', neighborhood: 'Sé', state: { key: 'SP' } });
  // Entered after the first lookup, so that the second one has a number to clear.
  app.dispatch(changeField(FORM.ADDRESS, 'number', '12'));
  app.dispatch(fetchAddressByZipCode(FORM.ADDRESS, '99999999'));
  await idle();
  const { street, city, neighborhood, state, number, complement } = form(FORM.ADDRESS);
  // An unknown postal code empties the number along with the looked-up fields; only the complement
  // "Casa" remains.
  expect([street, city, neighborhood, state, number, complement]).toEqual(['', '', '', '', '', 'Casa']);
});
