/*
 * Shows a search field above a list of stores and hands the pressed store to the parent. The typed
 * text lives here, while the parent supplies the matching through handleStoresFilter. Below the
 * field one state shows at a time, checked in this order: no location permission, failed loading,
 * loading, then the list. The field stays mounted through all of them, so a typed search survives
 * a retry.
 */
import { memo, useState } from 'react';
import { FlatList, Platform, View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { useSpokenChange } from '@/components/hooks/useSpokenChange';
import { countText } from '@/components/hooks/useSpokenCount';
import { SkeletonCards } from '@/components/layout/Skeleton';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { goToSettings } from '@/core/device/permissions';
import { requestLocationPermission } from '@/core/location/locationAccess';
import type { Store } from '@/core/models/Store';
import { createStyles } from '@/theme/createStyles';

import { StoreFace } from './StoreFace';
import { StoreField } from './StoreField';

export interface StoreListProps {
  onSelectStore: (store: Store) => void;
  /** Returns the stores that match a text. */
  handleStoresFilter: (text: string) => readonly Store[];
  /**
   * False puts a hint about the location in place of the list, even when stores are at hand.
   */
  hasLocationPermission: boolean;
  /** The stores are being loaded. */
  isFetchingStores?: boolean | undefined;
  /** Retries loading the stores; only set after a failure. */
  onFetchAgain?: (() => void) | undefined;
}

/**
 * Shared by the skeleton cards and the rows, so the page hardly moves when the stores arrive. For
 * rows it is a minimum, as a long address or large text needs more.
 */
const ROW_HEIGHT = 95;

/**
 * onFetchAgain doubles as the sign of a failure and is checked before isFetchingStores, so the
 * parent has to unset it during a retry for the skeleton to show.
 */
export function StoreList({ hasLocationPermission, isFetchingStores = false, onFetchAgain, ...list }: StoreListProps) {
  const [text, setText] = useState('');
  // Runs before the states are told apart, because the hook below needs the count and has to be
  // called on every render.
  const stores = list.handleStoresFilter(text);
  // An empty field passes its empty text instead of a count, so the size of the whole list is not
  // reported as a search result.
  useSpokenChange(text && countText(stores.length));
  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <StoreField value={text} onChangeText={setText} />
      </View>
      {!hasLocationPermission ? (
        <LocationOff />
      ) : onFetchAgain ? (
        <LoadFailed reason="error:connection" onRetry={onFetchAgain} />
      ) : isFetchingStores ? (
        <SkeletonCards isFlat isRound count={8} picture={45} lines={['50%', '80%']} cardStyle={styles.opening} />
      ) : (
        <FlatList
          data={stores}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <Row store={item} onSelectStore={list.onSelectStore} />}
          ListEmptyComponent={<ZOVText v4 center textKey="common:stores-found:none" style={styles.none} />}
          keyboardShouldPersistTaps="handled"
        />
      )}
    </View>
  );
}

/**
 * Typing renders StoreList again with the same callback, and a filter that returns the same store
 * objects lets memo skip the rows that stay. A parent that passes a new onSelectStore makes them
 * all render again.
 */
const Row = memo(function Row({ store, onSelectStore }: { store: Store } & Pick<StoreListProps, 'onSelectStore'>) {
  const { name, address, distance } = store;
  return (
    <View style={styles.line}>
      <ZOVTouchable
        onPress={() => onSelectStore(store)}
        activeOpacity={0.6}
        avoidOpacityOnScroll
        accessibilityLabel="fidelity:guided-purchase:accessibility:select-store"
        accessibilityLabelParams={{ name, address, distance }}
        style={styles.row}
      >
        <StoreFace store={store} size={45} />
      </ZOVTouchable>
    </View>
  );
});

// A browser has no app settings to open, but can ask for the permission again.
const allowLocation = Platform.OS === 'web' ? requestLocationPermission : goToSettings;

/**
 * Nothing here waits for the outcome of the link; the list comes back once the parent passes
 * hasLocationPermission as true.
 */
const LocationOff = () => (
  <View style={styles.off}>
    <ZOVIcon name="alert" size={40} style={styles.alert} />
    <ZOVText v4 semiBold center textKey="common:location-disabled" style={styles.offTitle} />
    <ZOVText v4 center textKey="store-list:location-off:text" style={styles.offText} />
    <ZOVLink
      v4
      semiBold
      text="store-list:location-off:action"
      onPress={() => void allowLocation()}
      style={styles.link}
    />
  </View>
);

/**
 * The side margin is on the line around the touchable, so the separator is inset by 16 like the
 * row's content.
 */
const styles = createStyles({
  page: { flex: 1 },
  search: { flexDirection: 'row', padding: 16, paddingBottom: 8 },
  opening: { height: ROW_HEIGHT },
  line: { marginHorizontal: 16, borderBottomWidth: 1, borderBottomColor: '$lightLineSeparator' },
  row: { minHeight: ROW_HEIGHT, justifyContent: 'center', paddingVertical: 8 },
  none: { padding: 32, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  off: { alignItems: 'center', gap: 8, padding: 32 },
  alert: { color: '$supportColorCategoryMedium' },
  offTitle: { fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  offText: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  link: { marginTop: 8, fontSize: 14, color: '$primaryColorV2Colors' },
});
