/*
 * Runs the address part of the checkout inside the whole app, with a sandbox answering the
 * requests. A test signs a customer in, starts the app and jumps to the shop, then dispatches
 * actions or submits an address and checks the store, the visible screen and the toasts. Requests
 * are answered later, so most results are awaited with waitFor. Failures and delays must be set on
 * the sandbox before the step that sends the request, and they last until heal is called or their
 * number of times is used up.
 */
import { screen } from '@testing-library/react';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { changeField } from '@/core/form/actions';
import { submitTo } from '@/core/form/submitTo';
import type { Hub } from '@/core/hub';
import { StoreDeliveryModel } from '@/core/models/StoreDeliveryModel';
import { ECOM_STACK, jumpToEcom, pushToAddEditAddress, pushToMyAddresses } from '@/core/navigation/ecomStack';
import { goBack } from '@/core/navigation/navigate';
import { setCurrentEcom } from '@/core/shop/actions';
import { setDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { fetchAvailableStoreSuccess } from '@/features/stores/storeFinder/actions';
import type { PickUpStore } from '@/features/stores/storeFinder/PickUpStore';

import { chooseDelivery } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { loadLatest, setStoreAddress } from './actions';
import { leaveAddressForm } from './myAddressesRoutes';
import {
  confirm,
  fetchAddresses,
  fetchAddressesSuccess,
  onNameAddressFailed,
  onZipCodeComplete,
  SAVE_ADDRESS,
  updateActualAddress,
} from './saved/actions';
import { ADDRESS_FORM } from './saved/addressForm';
import { fetchUserAddresses } from './shopGo/actions';

const sandbox = useSandbox();
/**
 * Its reducer ignores state and action, so shopStore holds store 101 for the whole test, and it
 * adds no sagas.
 */
const inStore: Hub = { reducers: { shopStore: () => ({ storeInfo: { storeId: '101' } }) }, runSagas() {} };
const app = testApp(sandbox);
const gabi = '28625587887';
const ana = '52998224725';

/**
 * The lazy pattern removes everything up to the first separator: "A - B - C" would become "B - C",
 * and a name without a separator stays whole. The cast is needed because map returns string[] and
 * not a tuple.
 */
const [DELIVERY, FORM, MY_ADDRESSES] = [
  ECOM_STACK.SCREEN.DELIVERY,
  ECOM_STACK.SCREEN.ADD_EDIT_ADDRESS,
  ECOM_STACK.SCREEN.MY_ADDRESSES,
].map((name) => name.replace(/^.*? - /, '')) as [string, string, string];

/**
 * Has no id, so saving it adds an address. The name differs from both of Ana's, which keeps it
 * from being refused as a repetition.
 */
const mother = {
  name: 'Mãe',
  zipCode: '80020310',
  street: 'Rua XV de Novembro',
  number: '12',
  neighborhood: 'Centro',
  city: 'Curitiba',
  state: 'PR',
  addressee: 'Lúcia',
};
/**
 * Submits as the form does but without the field validators, so refusals come from the back-end.
 * Resolves to the errors by field name, with "default" for those that belong to no field.
 */
const save = (address: object) => submitTo(app.dispatch, SAVE_ADDRESS, address);
const names = () => app.state().addresses.addresses.map(({ name }) => name);

/**
 * The sign-in has to come before the start, and the jump to the shop only after the home screen is
 * up.
 */
async function enter(cpf: string) {
  await app.signIn(cpf);
  await app.start([inStore]);
  await app.shown('Início');
  jumpToEcom();
}

/** Signs Ana in and opens the delivery screen, with her address and its options loaded. */
async function openShop() {
  await enter(ana);
  // Compares just the number of options and the loading flag; toMatchObject ignores the other
  // fields.
  const settled = { isLoading: false, options: { length: 4 } };
  await vi.waitFor(() => expect(app.state().deliveryOptionsSelect).toMatchObject(settled));
}

test('a customer without an address is led to the form and, after saving, back to the delivery screen', async () => {
  await enter(gabi);
  await app.shown(FORM);
  // Also after she left the form without an address.
  leaveAddressForm();
  await app.shown('Início');
  jumpToEcom();
  await app.shown(FORM);
  await save(mother);
  await app.shown(DELIVERY);
  // The first address serves both for the shop's own goods and for those of marketplace sellers.
  await vi.waitFor(() => expect(app.state().address).toMatchObject({ address: mother, deliveryAddress3P: mother }));
  await vi.waitFor(() => expect(names()).toEqual(['Mãe']));
});

test('an address added from the list becomes the current one and closes the list', async () => {
  await openShop();
  // The back-end returns the newest address last. Ana hasn't ordered yet.
  expect(app.state().address.address?.name).toBe('Trabalho');
  // The list is the reverse of the back-end's order. Without an earlier order, findAddress takes
  // its first usable entry, which is why Trabalho is the current address.
  expect(names()).toEqual(['Trabalho', 'Cadastral']);
  pushToMyAddresses();
  await app.shown(MY_ADDRESSES);
  // The wine store's form has refused a name before.
  app.dispatch(onNameAddressFailed());
  pushToAddEditAddress(false);
  await app.shown(FORM);
  // The form clears old errors when it mounts, so the refusal dispatched above must not show up
  // here.
  await vi.waitFor(() => expect(app.state().addresses.alertNameAddressError).toBe(false));
  await save(mother);
  await app.shown(DELIVERY);
  expect(app.state().addresses.selected?.name).toBe('Mãe');
});

test('after a restart the shop opens with the address of its cart', async () => {
  await openShop();
  await vi.waitFor(() => expect(app.state().stomp.settings.isClientConnected).toBe(true));
  // Takes the second entry, Cadastral. The first one is the fallback of findAddress and would
  // prove nothing about the cart.
  const [, home] = app.state().addresses.addresses;
  app.dispatch(confirm(home!));
  await chooseDelivery(app, 4);
  // Lost on a restart.
  app.dispatch(fetchAddressesSuccess([]));
  // With an empty list findAddress doesn't settle for the address in the state: it requests the
  // list and the last address again and prefers the latter.
  app.dispatch(loadLatest());
  await vi.waitFor(() => expect(app.state().address).toMatchObject({ isLoading: false, address: { id: home!.id } }));
});

// The columns are the title, the fields that replace those of mother, the expected errors and the
// expected toasts. "trabalho" is refused beside "Trabalho", so the back-end ignores case. With two
// wrong fields only the postal code is reported. Errors that belong to a field raise no toast.
test.each<[string, object, object, string[]]>([
  ['an unknown postal code', { zipCode: '00000000' }, { zipCode: 'Cep inválido' }, []],
  ['a name given twice', { name: 'trabalho' }, { name: 'Nome do endereço inválido' }, []],
  ['both', { zipCode: '00000000', name: 'Trabalho' }, { zipCode: 'Cep inválido' }, []],
  [
    'anything else',
    { id: 99 },
    { default: 'Ocorreu um erro ao salvar o endereço' },
    ['addressaddeditscreen:error-saving-address'],
  ],
])('the form shows why the back-end refused an address: %s', async (_, wrong, errors, toasts) => {
  await openShop();
  expect(await save({ ...mother, ...wrong })).toEqual(errors);
  expect(app.toasts).toEqual(toasts);
  // The name flag follows the reported errors, so it stays false in the row "both" although that
  // name is taken too.
  expect(app.state().addresses).toMatchObject({ isSaving: false, alertNameAddressError: 'name' in errors });
});

test('an address can be saved again after its response was lost', async () => {
  await openShop();
  // The back-end stores the address, but its answer is lost, so the app can only report a general
  // failure.
  sandbox.fail('POST /api/ecommerce/:brand/client/addresses/saveAddress', { drop: true, times: 1 });
  expect(await save(mother)).toEqual({ default: 'Ocorreu um erro ao salvar o endereço' });
  // The same name with number 13 counts as another address and is refused. The unchanged address
  // below is accepted as the one already stored, and the list shows Mãe only once.
  expect(await save({ ...mother, number: '13' })).toEqual({ name: 'Nome do endereço inválido' });
  await save(mother);
  await vi.waitFor(() => expect(app.state().address.address).toMatchObject(mother));
  await vi.waitFor(() => expect(names()).toEqual(['Mãe', 'Trabalho', 'Cadastral']));
});

test('a response without the address keeps the current one', async () => {
  await openShop();
  // A status of 200 is not enough: without an address in the content the save counts as failed.
  sandbox.fail('POST /api/ecommerce/:brand/client/addresses/saveAddress', { status: 200, body: { content: {} } });
  expect(await save(mother)).toEqual({ default: 'Ocorreu um erro ao salvar o endereço' });
  expect([app.state().address.address?.name, app.state().deliveryOptionsSelect.isLoading]).toEqual(['Trabalho', false]);
});

test('a postal code fills the form unless it was changed meanwhile', async () => {
  await openShop();
  const values = () => app.state().form[ADDRESS_FORM]?.values;
  // Does what the postal code field does on a complete entry: the form keeps the hyphen, the
  // lookup gets digits only.
  const type = (zipCode: string) => {
    app.dispatch(changeField(ADDRESS_FORM, 'zipCode', zipCode));
    app.dispatch(onZipCodeComplete(zipCode.replace('-', '')));
  };
  // Delays only the first lookup, so the answer for 01310-100 arrives after the one for 37470-000.
  sandbox.fail('GET /api/ecommerce/:brand/addressByZipCode/:cep', { delayMs: 1500, times: 1 });
  type('01310-100');
  type('37470-000');
  await vi.waitFor(() => expect(values()).toMatchObject({ city: 'São Lourenço', state: { value: 'MG' } }), 3000);
  // Without this wait the next check could pass before the late answer had a chance to overwrite
  // the fields.
  await sandbox.answered();
  expect(values()).toMatchObject({ city: 'São Lourenço', street: '' });
  // This postal code determines the city but neither street nor neighborhood, so those two fields
  // stay editable.
  expect(app.state().addresses).toMatchObject({ hasCep: true, hasStreet: false, hasNeighborhood: false });

  type('99999-999');
  await vi.waitFor(() => expect(app.state().addresses.alertCepError).toBe(true), 3000);
  expect(app.state().addresses).toMatchObject({ hasCep: false, isCepUnknown: true });

  // A failed request is kept apart from an unknown code. It fails once, so repeating the same code
  // succeeds and clears the flag.
  sandbox.fail('GET /api/ecommerce/:brand/addressByZipCode/:cep', { status: 503, times: 1 });
  type('01310-100');
  await vi.waitFor(() => expect(app.state().addresses.hasLookUpFailed).toBe(true), 3000);
  type('01310-100');
  await vi.waitFor(() => expect(app.state().addresses).toMatchObject({ hasCep: true, hasLookUpFailed: false }), 3000);
});

test('a list that failed to load can be requested again, and no form opens', async () => {
  await app.signIn(ana);
  await app.start([inStore]);
  await app.shown('Início');
  // Set before the jump, because entering the shop already requests the list. For that reason
  // openShop can't be used here.
  sandbox.fail('GET /api/ecommerce/:brand/client/addresses');
  jumpToEcom();
  await vi.waitFor(() => expect(app.toasts).toEqual(['home:addresses:connection-error']));
  // The list is empty here too, but hasFailed tells this apart from a customer without addresses,
  // who would be led to the form.
  expect([app.state().address.isLoading, app.state().addresses.hasFailed, app.screen()]).toEqual([
    false,
    true,
    DELIVERY,
  ]);
  sandbox.heal();
  app.dispatch(fetchAddresses());
  await vi.waitFor(() => expect(names()).toHaveLength(2));
});

test('a list that could not be refreshed does not block the shop', async () => {
  await openShop();
  sandbox.fail('GET /api/ecommerce/:brand/client/addresses');
  pushToMyAddresses();
  await vi.waitFor(() => expect(app.toasts).toEqual(['home:addresses:connection-error']));
  goBack();
  await app.shown(DELIVERY);
  await screen.findByRole('radio', { name: /^Agendada/ });
  // The delivery options loaded earlier remain usable, so no retry is offered.
  expect(screen.queryByRole('button', { name: 'Tente novamente' })).toBeNull();
});

/**
 * The address of the store is known by addressId 57; the id 3 is that of the store itself.
 */
const store = { id: 3, addressId: 57, zipCode: '01310100', street: 'Avenida Paulista' } as PickUpStore;

test('a picked-up order can have another address for marketplace sellers', async () => {
  await openShop();
  const [work, home] = app.state().addresses.addresses;
  app.dispatch(setDeliveryOption(new StoreDeliveryModel()));
  app.dispatch(setStoreAddress(store));
  expect(app.state().address.deliveryAddress).toEqual({ id: 57, zipCode: '01310100', street: 'Avenida Paulista' });

  // For a picked-up order the second argument limits the change to the sellers' address: the main
  // address and that of the store stay.
  app.dispatch(confirm(home!, true));
  expect(app.state().address).toMatchObject({ address: work, deliveryAddress3P: home, deliveryAddress: { id: 57 } });
  // In this shop the same call replaces the main address and drops that of the store.
  app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.ADEGA));
  app.dispatch(confirm(home!, true));
  expect(app.state().address).toMatchObject({ address: home, deliveryAddress: null });
});

test('the app follows a cart whose delivery was changed elsewhere', async () => {
  await openShop();
  // The store has to be known first, since 57 is not one of Ana's addresses but that of the store.
  app.dispatch(fetchAvailableStoreSuccess([store]));
  app.dispatch(updateActualAddress({ addressId: 3001 }));
  await vi.waitFor(() => expect(app.state().address.deliveryAddress?.id).toBe(3001));
  // The two ids are resolved separately: addressId for the delivery, dynamicAddressId for
  // marketplace sellers.
  app.dispatch(updateActualAddress({ addressId: 57, dynamicAddressId: 3002 }));
  await vi.waitFor(() => expect(app.state().address.deliveryAddress3P?.id).toBe(3002));
  expect(app.state().address.deliveryAddress?.id).toBe(57);
  app.dispatch(updateActualAddress({ addressId: 4 }));
  await vi.waitFor(() => expect(app.toasts).toEqual(['cart:error:unavailable']));
});

test('a purchase in a store can be sent to addresses that the store delivers to', async () => {
  await openShop();
  // The sandbox's own records are changed in place, so later requests return them.
  const { addresses } = sandbox.world.accounts.byCpf(ana)!.account;
  addresses.unshift({ ...addresses[0]!, id: 3000, name: 'Mãe', cep: '80020310' });
  addresses.push({ ...addresses[0]!, id: 3009, name: 'Antigo', active: false });
  // Neither record hides the others.
  addresses.push({ ...addresses[0]!, id: 3010, name: 'Sítio', cep: '' }, null!);
  const slice = () => app.state().userAddresses;
  const known = () => slice().userAddresses.map(({ name, deliveryAvailable }) => [name, deliveryAvailable]);
  app.dispatch(fetchUserAddresses());
  // Addresses with delivery come first, each group in the order of the records: Mãe was put at the
  // front but ends up third. The inactive Antigo and the null record are left out, while Sítio,
  // without a postal code, is kept as not deliverable.
  const list = [
    ['Cadastral', true],
    ['Trabalho', true],
    ['Mãe', false],
    ['Sítio', false],
  ];
  await vi.waitFor(() => expect(known()).toEqual(list));
  expect(slice().selected?.name).toBe('Cadastral');

  // Keeps the known list when one of the requests fails.
  addresses.shift();
  // Mãe is gone from the records by now, so finding her in the list afterwards shows that the old
  // list was kept.
  sandbox.fail('GET /api/ecommerce/:brand/delivery/shopgo/:cep', { status: 503, times: 1 });
  app.dispatch(fetchUserAddresses());
  // Checked right after the dispatch; otherwise the wait below could end before loading had begun.
  expect(slice().isLoading).toBe(true);
  await vi.waitFor(() => expect(slice().isLoading).toBe(false));
  expect(known()).toEqual(list);
});
