/*
 * Shows stores as markers on a map, with a search on top and a card for the selected store at the
 * bottom. When the map has moved, its new centre goes to fetchMapNearestStores, and the parent
 * answers through mapStores. A marker and a search result both end in show, which moves the map
 * and fills the card, while a press on the map empties it. The parent hears of the selection when
 * the button in the card is pressed. The selected store is kept in state as an object, so its card
 * stays even if the next mapStores no longer include it.
 */
import { useRef, useState } from 'react';
import { type TextInputInstance, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { useAutocomplete } from '@/components/forms/useAutocomplete';
import { ZOVAutocomplete } from '@/components/forms/ZOVAutocomplete';
import { checkIfInitialRegionIsInvalid, ZOVMap } from '@/components/media/ZOVMap';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { Store } from '@/core/models/Store';
import type { Coordinate, MapHandle } from '@/platform/map/map';
import { createStyles } from '@/theme/createStyles';
import { DEFAULT_STORE_LOCATION } from '@/utils/defaultStoreLocation';

import { StoreFace } from './StoreFace';
import { StoreField } from './StoreField';
import type { StoreListProps } from './StoreList';

export interface StoreMapProps extends Pick<StoreListProps, 'onSelectStore' | 'handleStoresFilter'> {
  /** The customer's position; 0 and 0 while it is unknown. */
  position: Coordinate;
  /**
   * Tells whether the list has stores. The search looks through that list and not through
   * mapStores, so it is left out when the list is empty.
   */
  hasStores: boolean;
  /**
   * May include stores that the list lacks, which is why a marker's store is looked up in the list
   * before it is shown.
   */
  mapStores: readonly Store[];
  /**
   * Returns nothing: the stores around the given centre are expected back as new mapStores.
   */
  fetchMapNearestStores: (latitude: number, longitude: number) => void;
}

/**
 * Degrees shown around a centre; 0.03 of latitude is about 3.3 km from top to bottom. The start, a
 * selected store and the way back to the customer share it, so each of them also sets the zoom.
 */
const SPANS = { latitudeDelta: 0.03, longitudeDelta: 0.03 };
const MOVE_MS = 300;

/**
 * Picks out the two coordinates, so a whole store can be passed without its other fields ending up
 * in the region.
 */
const around = ({ latitude, longitude }: Coordinate) => ({ latitude, longitude, ...SPANS });

/** Markers only carry a name, which several stores may share: returns the one closest to the marker. */
function findStoreByMarker(stores: readonly Store[], name: string, { latitude, longitude }: Coordinate) {
  // Measured in degrees, not metres, which is enough to rank stores of the same name. For a marker
  // at -23.50, -46.60, the store at that very point gets 0, and a namesake at -23.53, -46.64 gets
  // 0.05.
  const distanceTo = (store: Store) => Math.hypot(store.latitude - latitude, store.longitude - longitude);
  // Gives undefined when no store has the name, so the caller has to test the result.
  return stores.filter((store) => store.name === name).toSorted((a, b) => distanceTo(a) - distanceTo(b))[0];
}

/** A map of the stores around its centre. */
export function StoreMap(props: StoreMapProps) {
  const { onSelectStore, position, hasStores, mapStores, fetchMapNearestStores } = props;
  const map = useRef<MapHandle>(null);
  // Lost when the map is unmounted, so a map that is opened again starts without a card.
  const [selected, setSelected] = useState<Store>();
  // A 0 in either coordinate counts as unknown and leads to the default location. The button for
  // the customer's location uses the same region, so it goes to that default too until the
  // position is known.
  const here = around(position.latitude && position.longitude ? position : DEFAULT_STORE_LOCATION);

  /** The map's stores come with their distance from its centre, those of the list with that from the customer. */
  const withOwnDistance = (store: Store) =>
    props.handleStoresFilter('').find(({ id }) => id === store.id) ??
    Object.assign(new Store(), store, { distance: undefined });

  // Shared by markers and search results. The card is filled even when the map cannot move to the
  // store, so a store without a position can still be selected.
  const show = (store: Store) => {
    const region = around(store);
    // The search also finds stores without a position.
    if (!checkIfInitialRegionIsInvalid(region)) map.current?.animateToRegion(region, MOVE_MS);
    setSelected(store);
  };

  return (
    <View style={styles.page}>
      <ZOVMap
        mapRef={map}
        initialRegion={here}
        markers={mapStores}
        showsUserLocation
        showsMyLocationButton={false}
        onPress={() => setSelected(undefined)}
        onMarkerPress={({ nativeEvent: { id, coordinate } }) => {
          // The id of a pressed marker holds the store's name, hence the search by name and
          // coordinate.
          const store = findStoreByMarker(mapStores, id, coordinate);
          // The list's copy is preferred for its distance from the customer. A store that is not
          // in the list is copied before its distance is removed, so the object in mapStores stays
          // as it was.
          if (store) show(withOwnDistance(store));
        }}
        onRegionChangeComplete={({ latitude, longitude }) => fetchMapNearestStores(latitude, longitude)}
      />
      {hasStores && <Search handleStoresFilter={props.handleStoresFilter} onSelect={show} />}
      <View style={styles.foot}>
        <ZOVTouchable
          onPress={() => map.current?.animateToRegion(here, MOVE_MS)}
          accessibilityLabel="store-map:my-location"
          style={styles.locate}
        >
          <ZOVIcon name="my-location" size={24} style={styles.locateIcon} />
        </ZOVTouchable>
        {selected && (
          <View style={styles.card}>
            <StoreFace store={selected} size={40} />
            <ZOVTouchable
              onPress={() => onSelectStore(selected)}
              accessibilityLabel="commons:select-store"
              style={styles.select}
            >
              <ZOVText v4 semiBold accessible={false} textKey="commons:select-store" style={styles.selectText} />
              <ZOVIcon name="chevron-right" size={18} style={styles.selectIcon} />
            </ZOVTouchable>
          </View>
        )}
      </View>
    </View>
  );
}

interface SearchProps extends Pick<StoreMapProps, 'handleStoresFilter'> {
  /**
   * Gets a store from the list, so its distance is already the one from the customer and needs no
   * lookup.
   */
  onSelect: (store: Store) => void;
}

/** Search by a part of a store's name or address; moves the map to the selected store. */
function Search({ handleStoresFilter, onSelect }: SearchProps) {
  const input = useRef<TextInputInstance>(null);
  // Kept here and not in StoreMap, so typing does not render the whole map again.
  const [text, setText] = useState('');
  // Ties the suggestions to the field: the hook gets the input and the layout of the view around
  // it, and its own layout value goes on to the options.
  const { setAutocompleteLayout, showAutocomplete, closeAutocomplete, onSelectOption, autocompleteLayout } =
    useAutocomplete(input);
  // Lets the autocomplete handle the choice before the map moves and the card appears.
  const choose = (store: Store) => {
    onSelectOption();
    onSelect(store);
  };
  return (
    <View style={styles.search}>
      <View onLayout={setAutocompleteLayout} style={styles.field}>
        <StoreField
          inputRef={input}
          value={text}
          onChangeText={setText}
          onFocus={showAutocomplete}
          onBlur={closeAutocomplete}
          containerStyle={styles.input}
        />
      </View>
      <ZOVAutocomplete
        options={handleStoresFilter(text)}
        getOptionKey={({ id }) => String(id)}
        autocompleteLayout={autocompleteLayout}
        renderOption={(store) => (
          <ZOVTouchable
            onPress={() => choose(store)}
            accessibilityLabel={`${store.type} ${store.address}`}
            style={styles.option}
          >
            <ZOVTextBlock
              v4
              accessible={false}
              textContainerProps={{ numberOfLines: 1 }}
              commonTextStyle={styles.optionText}
              texts={[{ textKey: `${store.type} `, semiBold: true }, { textKey: store.address }]}
            />
          </ZOVTouchable>
        )}
      />
    </View>
  );
}

/**
 * The search and foot layers let touches on their empty parts through with box-none; without it
 * they would block the map beneath them. The right and left edges of the foot are both set, so the
 * card takes the full width while the round button aligns itself to the end.
 */
const styles = createStyles({
  page: { flex: 1 },
  // Covers the map, since the suggestions reach down to the selected store on small phones.
  search: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 1, pointerEvents: 'box-none' },
  field: { flexDirection: 'row', margin: 16 },
  input: { backgroundColor: '$secondaryBackgroundColor', boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)' },
  option: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  optionText: { fontSize: 14, color: '$leadV2Colors' },
  foot: { position: 'absolute', right: 16, bottom: 16, left: 16, gap: 16, pointerEvents: 'box-none' },
  locate: {
    width: 48,
    height: 48,
    alignItems: 'center',
    alignSelf: 'flex-end',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  locateIcon: { color: '$leadV2Colors' },
  card: {
    gap: 16,
    padding: 16,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.16)',
  },
  select: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
    borderWidth: 1,
    borderColor: '$primaryColorV2Colors',
  },
  selectText: { fontSize: 14, color: '$primaryColorV2Colors' },
  selectIcon: { color: '$primaryColorV2Colors' },
});
