/*
 * Runs the account feature's customer actions against a sandboxed back-end and checks the
 * resulting state, toasts and screens. Each test begins with a signed-in, loaded customer.
 * Failures are injected per endpoint, mostly to prove that the former data survives.
 */
import { getText } from '@/core/getText';
import { account } from '@/features/account';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  connectGoogleAccount,
  fetchCustomerInfo,
  fetchLoggedUser,
  removeSocialAccount,
  updateAllPhones,
  updateFavoriteStore,
  updateLoggedUser,
} from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox, [account]);
/**
 * A function, because the state object is replaced by each change and must be read anew.
 */
const slice = () => app.state().user;

beforeEach(async () => {
  await app.signIn('52998224725');
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(slice().user?.firstName).toBe('Ana'));
});

test('a social account is linked and unlinked', async () => {
  const providerOf = () => [slice().user?.firebaseProvider, slice().isLoading];
  app.dispatch(removeSocialAccount());
  await vi.waitFor(() => expect(app.toasts).toEqual(['my-account:social:account-desconnected']));
  expect(providerOf()).toEqual(['', false]);

  app.consentAs('marcos');
  app.dispatch(connectGoogleAccount());
  await vi.waitFor(() => expect(app.toasts.at(-1)).toBe('my-account:social:account-connected'));
  expect(providerOf()).toEqual(['google.com', false]);

  // Without a consenting account the linking fails, and only a toast tells of it.
  app.consentAs();
  app.dispatch(connectGoogleAccount());
  await vi.waitFor(() => expect(getText(app.toasts.at(-1))).toBe('Não foi possível entrar com Google'));
  sandbox.fail('/api/ecommerce/:brand/v3/customer/social');
  app.dispatch(removeSocialAccount());
  await vi.waitFor(() => expect(app.toasts.at(-1)).toBe('my-account:social:account-desconnection-error'));
  // Waits for running work to end, so that a late change of the provider would be noticed.
  await app.idle();
  expect(providerOf()).toEqual(['google.com', false]);
});

test('phones and the favourite store are saved, or stay unchanged after a failure', async () => {
  const phones = (phoneNumber: string) => [{ id: 0, prefix: '11', phoneNumber, type: 'cell' }];
  app.dispatch(updateAllPhones(phones('912345678')));
  await vi.waitFor(() => expect(slice().user?.phones[0]?.phoneNumber).toBe('912345678'));
  expect(slice().updatedAllPhones).toBe(true);

  app.dispatch(updateFavoriteStore({ number: 201, name: 'Copacabana' }));
  await vi.waitFor(() => expect(slice().favoriteStore.name).toBe('Copacabana'));
  // Without the phone's position the store must be found as well.
  app.dispatch(fetchCustomerInfo());
  expect(app.busy()).toBe(true);
  // The dispatched store had no city, so finding one proves that the record was loaded from the
  // back-end.
  await vi.waitFor(() => expect(slice().favoriteStore).toMatchObject({ number: 201, city: 'Rio de Janeiro' }));

  sandbox.fail('/api/ecommerce/:brand/v3/customer/save');
  sandbox.fail('/api/client/:brand/clients/favorite-store');
  app.dispatch(updateAllPhones(phones('999999999')));
  app.dispatch(updateFavoriteStore({ number: 101 }));
  await app.idle();
  // Sorted, because the two updates run side by side and their toasts may come in either order.
  expect(app.toasts.toSorted()).toEqual(['error:connection', 'toastr:cellphone-update:failed']);
  expect(slice().favoriteStore.number).toBe(201);
});

test('a postal code that is sent as a number keeps its leading zero', async () => {
  // 1310100 has seven digits, since a number can't hold the leading zero; the expected text has
  // eight.
  const address = { id: 3001, cep: 1310100, active: true, initialAddress: true };
  // With a status of 200 this replaces the answer rather than making the request fail.
  sandbox.fail('GET /api/ecommerce/:brand/client/addresses', { status: 200, body: { content: [address] } });
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(slice().user?.address?.cep).toBe('01310100'));
});

test('a failed reload keeps the customer, and opens the registration', async () => {
  // Only the address request fails. The customer's record still loads, so the name must remain.
  sandbox.fail('GET /api/ecommerce/:brand/client/addresses');
  app.dispatch(updateLoggedUser(true));
  await app.shown('Ruvix - Cadastro de dados do usuario');
  expect(slice().user?.firstName).toBe('Ana');
});
