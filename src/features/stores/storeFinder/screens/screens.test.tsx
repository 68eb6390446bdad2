/*
 * Runs the store finder's screens inside the whole app, with a sandbox that answers the requests
 * and a phone whose position and permission the test sets. The tests open screens with the app's
 * own navigation functions, then find and press what a customer would see. The sandbox can make a
 * chosen request fail a set number of times, which is how the retry buttons are reached. Queries
 * wait for their element, since screens and their data arrive asynchronously.
 */
import { fireEvent, screen } from '@testing-library/react';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { jumpToAdega, pushToStoreSwitchAdega } from '@/core/navigation/adegaStack';
import { jumpToEcom, pushToStoreSwitch } from '@/core/navigation/ecomStack';
import { pushToAvailableStores, pushToFindStores } from '@/core/navigation/fidelityStack';
import { pushToFindStore } from '@/core/navigation/loginStack';
import { setCurrentEcom } from '@/core/shop/actions';

import { placePhone } from '../../../../../test/placePhone';
import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';

/**
 * The position of the store Paulista itself, which is why that store is listed at 0.00Km.
 */
const PAULISTA = { latitude: -23.5577, longitude: -46.6602 };
const SCHEDULE = 'GET /api/ecommerce/:brand/delivery/:department/schedule';

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * Replaces the default wait of one second, which may be too short when a screen's code is still to
 * be imported.
 */
const longTimeout = { timeout: 5000 };
const text = (shown: string | RegExp) => screen.findByText(shown, {}, longTimeout);
const button = (name: string | RegExp) => screen.findByRole('button', { name }, longTimeout);
const press = async (name: string | RegExp) => fireEvent.click(await button(name));

// The map waits for its font, and without a size it then renders nothing.
beforeAll(() => void Object.defineProperty(document, 'fonts', { value: { load: async () => [] }, configurable: true }));

/**
 * Signs in before the start, so that the app opens at home and not at the guest's screen,
 * "autenticacao:home".
 */
async function startAtHome() {
  await app.signIn();
  await app.start();
  await app.shown('Início');
}

test('a guest allows the location and sees the nearest store', async () => {
  const phone = placePhone(PAULISTA, 'prompt');
  await app.start();
  await app.shown('autenticacao:home');
  pushToFindStore();
  await text(/^É necessário autorizar/);
  // The answer alone must bring up the stores; nothing is pressed between it and the list.
  phone.answer('granted');
  await press('Paulista, 0.00Km, Avenida Paulista, 2064 - Bela Vista, São Paulo');
  await app.shown('Detalhes da Loja');
  await text('0.00Km');
  // Replaced so that no window opens and the requested address can be read. In the expected
  // pattern %2C is the encoded comma between latitude and longitude.
  const opened = vi.spyOn(window, 'open').mockReturnValue(null);
  await press('ABRIR NO MAPA');
  expect(opened.mock.lastCall?.[0]).toMatch(/mapa\?query=-23.5577%2C-46.6602$/);
  opened.mockRestore();
});

test('without the location there is no map, but still the list of stores with digital receipts', async () => {
  placePhone(PAULISTA, 'denied');
  await startAtHome();
  pushToFindStores();
  await text(/^É necessário autorizar/);
  // Without permission the nearest stores must not even be requested.
  expect(sandbox.requests('nearest')).toEqual([]);

  // Fails a single time, so the first load shows the retry button and the press on it succeeds.
  sandbox.fail('GET /api/store/:brand/stores', { status: 500, times: 1 });
  pushToAvailableStores();
  await press('Tente novamente');
  await press(/^Paulista, Avenida Paulista/);
  await app.shown('Detalhes da Loja Disponivel');
  await text('Avenida Paulista, 2064 - Bela Vista, São Paulo');
  // This screen works without a position, so it has no distance to show.
  expect(screen.queryByText('Distância:')).toBeNull();
});

test('a position that was not found can be requested again', async () => {
  placePhone('unavailable');
  await startAtHome();
  pushToFindStores();
  await text(/^Não foi possível buscar sua localização/);
  placePhone(PAULISTA);
  await press('Tente novamente');
  await button(/^Paulista, 0.00Km/);
});

test("the wine store's switch closes only after a store is selected", async () => {
  placePhone(PAULISTA);
  await startAtHome();
  app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.ADEGA));
  const open = async () => {
    jumpToAdega();
    await app.shown('Entrega');
    pushToStoreSwitchAdega();
    await app.shown('Lojas');
  };
  await open();
  // Listed only if all stores are loaded, not just a first page.
  await press(/^0110 - Itaim, Rua João Cachoeira, 899, São Paulo, SP, Retire /);
  await app.shown('Entrega');
  await open();
  // Only the schedule of store 101 fails, and only once; the checks of the other stores are
  // answered as usual.
  sandbox.fail(`${SCHEDULE}?storeId=101`, { status: 500, times: 1 });
  await press(/^0101 - Paulista/);
  // The toast marks the end of the failed check, so the next store is not pressed while that check
  // is still running.
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:connection']));
  await press(/^0108 - Consolação/);
  await button(/^0108 - Consolação.*Loja sem agendamento para retirada no momento\.$/);
  // A failed check and a store without a free slot both leave the switch open and the current
  // store unchanged, so 0110 is still the current one here.
  expect(app.screen()).toBe('Lojas');
  // Selects the current store again.
  await press(/^0110 - Itaim/);
  await app.shown('Entrega');
});

test('the grocery store is searched by name or city, and a failed search can be tried again', async () => {
  placePhone(PAULISTA);
  await startAtHome();
  app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.STORE));
  jumpToEcom();
  await app.shown('ecommerce:modo-entrega');
  pushToStoreSwitch();
  await button(/^0108 - Consolação, 0.7 km/);
  // Changes the field and then presses Enter, which submits the term.
  const search = async (value: string) => {
    const field = await screen.findByPlaceholderText('Busque por nome da loja ou cidade', {}, longTimeout);
    fireEvent.change(field, { target: { value } });
    fireEvent.keyDown(field, { key: 'Enter' });
  };
  // A term that matches no store, to reach the message for an empty result.
  await search('nenhures');
  await text('Opsss!');
  // Only this search fails, since the delivery screen requests its own stores from the same path.
  const path = 'GET /api/ecommerce/:brand/v2/delivery/:department/driveThruAvailableBarrel?filter=Campinas';
  sandbox.fail(path, { status: 500, times: 1 });
  await search('Campinas');
  await press('Tente novamente');
  await button(/^0133 - Cambuí/);
  // The term stays in the field, and the retry has searched for it again: Cambuí is the result for
  // Campinas.
  expect(screen.getByDisplayValue('Campinas')).toBeTruthy();
});
