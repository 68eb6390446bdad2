/*
 * Tests the store picker that opens from the "Alterar loja" link, with its searchable list and its
 * map. The map component is replaced by a spy that renders nothing and keeps the props it
 * receives, so a test plays the map by calling those callbacks itself. Each test calls open, which
 * renders the picker in a small parent that holds its visibility, then reads the rows or the calls
 * of the shared mocks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { Store } from '@/core/models/Store';
import * as mapView from '@/platform/map/MapView';
import type { MapViewProps } from '@/platform/map/MapView';
import { configureTheme } from '@/theme/configureTheme';

import { ZOVFavoriteStore } from './ZOVFavoriteStore';

/**
 * Holds the props of the latest map render, and is undefined until a map has been rendered.
 */
let map: MapViewProps;
const animateToRegion = vi.fn();
beforeAll(configureTheme);
beforeEach(() => {
  vi.spyOn(mapView, 'MapView').mockImplementation((props) => {
    map = props;
    // Fills the ref as a mounted map would, so that the picker's call to animateToRegion reaches
    // the mock.
    Object.assign(props.mapRef ?? {}, { current: { animateToRegion } });
    return <></>;
  });
});

const store = (id: number, name: string, city: string, latitude: number) =>
  new Store({
    id,
    number: id,
    name,
    type: 'Bairro',
    address: `Rua ${id}`,
    city,
    latitude,
    longitude: -46,
    distance: 1,
  });
/**
 * Two stores share the name Centro and differ only in id, address, city and latitude, so a
 * selection made by name alone could pick the wrong one.
 */
const stores = [
  store(101, 'Paulista', 'São Paulo', -23),
  store(102, 'Centro', 'Osasco', -24),
  store(103, 'Centro', 'Santos', -25),
];
const chosen = vi.fn<(store: Store) => void>();
const fetchMapNearestStores = vi.fn();

type Props = Partial<Parameters<typeof ZOVFavoriteStore>[0]>;

/**
 * The given props are spread last in Caller and so replace the defaults, even stores or position.
 */
function open(props: Props = {}, isAccessibilityActive = false) {
  function Caller() {
    const [visible, setVisible] = useState(false);
    return (
      <ZOVFavoriteStore
        store={{ name: 'Paulista', address: 'Rua 101' }}
        stores={stores}
        mapStores={stores}
        position={{ latitude: -23.5, longitude: -46.6 }}
        hasLocationPermission
        onSelectStore={chosen}
        fetchMapNearestStores={fetchMapNearestStores}
        visible={visible}
        openModal={() => setVisible(true)}
        closeModal={() => setVisible(false)}
        {...props}
      />
    );
  }
  const state = createStore(() => ({ app: { isAccessibilityActive } }));
  render(
    <Provider store={state}>
      <Caller />
    </Provider>,
  );
  fireEvent.click(screen.getByRole('link', { name: 'Alterar loja' }));
}
/**
 * The dot after the space demands at least one more character, so the map's button, named just
 * "Selecionar loja", is not counted as a row.
 */
const rows = () =>
  screen.queryAllByRole('button', { name: /^Selecionar loja ./ }).map((row) => row.getAttribute('aria-label'));
const search = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } });
const isOpen = () => screen.queryByRole('textbox') !== null;

// Clears the recorded calls but keeps the implementations, so the map replacement set up by the
// earlier beforeEach stays in place.
beforeEach(() => void vi.clearAllMocks());

test('the list is searched by name, address, city and number, and a selection closes the sheet', () => {
  open();
  expect(rows()).toHaveLength(3);
  // "CENTRO" finds both stores of that name whatever the case, and "rua 10" finds Rua 101, 102 and
  // 103. "sao" finds nothing, since accents count and the city is written "São Paulo".
  for (const [text, count] of [
    ['CENTRO', 2],
    ['osasco', 1],
    ['rua 10', 3],
    ['103', 1],
    ['sao', 0],
  ] as const) {
    search(text);
    // The text is part of both arrays so that a failure shows which search gave the wrong count.
    expect([text, rows().length]).toEqual([text, count]);
  }
  expect(screen.getByText('Nenhuma loja encontrada.')).toBeTruthy();
  search('santos');
  expect(rows()).toEqual(['Selecionar loja Centro, Rua 103, 1.00 quilômetros de distância']);
  fireEvent.click(screen.getByRole('button', { name: /^Selecionar loja Centro/ }));
  expect([chosen.mock.lastCall?.[0].id, isOpen()]).toEqual([103, false]);
});

test('with a screen reader the sheet stays open after a selection', () => {
  open({}, true);
  fireEvent.click(screen.getByRole('button', { name: /^Selecionar loja Paulista/ }));
  expect([chosen.mock.lastCall?.[0].id, isOpen()]).toEqual([101, true]);
});

test('stores that failed to load can be reloaded', () => {
  const onFetchAgain = vi.fn();
  open({ stores: [], onFetchAgain });
  // An empty list after a failed load must not look like a search without results.
  expect(screen.queryByText('Nenhuma loja encontrada.')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Tente novamente' }));
  expect(onFetchAgain).toHaveBeenCalled();
});

test('without the location there is neither list nor map', () => {
  open({ hasLocationPermission: false });
  expect([rows(), screen.queryByText('Localização desativada')]).toEqual([[], expect.anything()]);
  fireEvent.click(screen.getByText('Mapa'));
  expect(screen.queryByText('Localização desativada')).not.toBeNull();
});

test('a press on a marker selects its store, even if another has the same name', async () => {
  // With zero coordinates the map starts at a fixed region instead of around the customer.
  open({ position: { latitude: 0, longitude: 0 } });
  fireEvent.click(screen.getByText('Mapa'));
  const spans = { latitudeDelta: 0.03, longitudeDelta: 0.03 };
  // The map's code is loaded when it is first shown.
  await vi.waitFor(() => expect(map).toBeDefined());
  // The customer's position is unknown.
  expect(map.initialRegion).toEqual({ latitude: -23.573336, longitude: -46.654993, ...spans });
  // Moving the map requests the stores around its new centre, without the spans.
  map.onRegionChangeComplete?.({ latitude: -24, longitude: -46, ...spans });
  expect(fetchMapNearestStores).toHaveBeenCalledWith(-24, -46);

  // Differs from the latitude of store 103 by 0.0000001 degrees, so the marker's coordinate has to
  // be matched with a tolerance, not by equality.
  const coordinate = { latitude: -25.0000001, longitude: -46 };
  act(() => map.onMarkerPress?.({ nativeEvent: { id: 'Centro', coordinate } }));
  expect(animateToRegion).toHaveBeenCalledWith({ latitude: -25, longitude: -46, ...spans }, 300);
  fireEvent.click(screen.getByRole('button', { name: 'Selecionar loja' }));
  // The marker's id "Centro" fits store 102 too; only the coordinate leads to 103.
  expect(chosen.mock.lastCall?.[0].id).toBe(103);
});
