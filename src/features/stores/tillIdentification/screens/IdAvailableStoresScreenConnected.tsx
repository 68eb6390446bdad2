/*
 * Shows the nearby stores where the customer can identify at the till, and opens a store's details
 * on a press. The outer component settles the access to the location and hands its load function
 * on for retries; the inner one reads the outcome from the state. The list comes from the
 * mobilePayment slice, but the flags for loaded and failed come from the store finder, whose
 * action starts the loading.
 */
import { View } from 'react-native';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { useLocationAccess } from '@/core/location/useLocationAccess';
import type { Store } from '@/core/models/Store';
import { pushToStoreDetail } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { checkDetailedStore, fetchNearestStores } from '@/features/stores/storeFinder/actions';
import { MapNotice } from '@/features/stores/storeFinder/locator/LocatorPage';
import { SkeletonStores } from '@/features/stores/storeFinder/locator/SkeletonStores';
import { ZOVStoreListItem } from '@/features/stores/storeFinder/locator/ZOVStoreListItem';
import { selectStores } from '@/features/stores/storeFinder/selectors';
import { createStyles } from '@/theme/createStyles';

/** Lists nearby stores where customers can identify at the till. */
function IdAvailableStoresScreen() {
  const dispatch = useAppDispatch();
  // The help page may open this screen before any other has loaded the stores.
  const load = () => dispatch(fetchNearestStores());
  const access = useLocationAccess(load);
  // Undefined means that the access isn't known yet, so the skeleton is shown rather than a notice
  // that might prove wrong a moment later. A known value other than 'granted' leads to the notice.
  if (access === undefined) return <SkeletonStores style={styles.opening} />;
  return access === 'granted' ? <Stores onRetry={load} /> : <MapNotice text="permision:localization" />;
}

/**
 * Mounted only when access is granted, so it has no case for a refused location.
 */
function Stores({ onRetry }: { onRetry: () => void }) {
  const dispatch = useAppDispatch();
  const stores = useAppSelector(({ mobilePayment }) => mobilePayment.stores);
  const { storesFidelityLoaded, storesFidelityFailed } = useAppSelector(selectStores);
  // Only picks the reason given for a failed load. A list that has loaded stays visible even when
  // this is set.
  const hasNoPosition = useAppSelector(({ location }) => location.error);

  // The detail screen is opened without a parameter, so the chosen store travels through the
  // action dispatched first.
  const open = (store: Store) => {
    dispatch(checkDetailedStore(store));
    pushToStoreDetail();
  };

  // Checked before the loading state, because a failed load may leave storesFidelityLoaded false,
  // and the skeleton would then hide the retry button.
  if (storesFidelityFailed) {
    return <LoadFailed reason={hasNoPosition ? 'error:location' : 'error:connection'} onRetry={onRetry} />;
  }
  if (!storesFidelityLoaded) return <SkeletonStores style={styles.opening} />;
  // The slice starts with an empty list, so its length says something only after loading. Tested
  // earlier, it would announce that there are no stores while they are still on their way.
  if (stores.length === 0) return <ZOVText v4 semiBold center textKey="fidelity:store:empty" style={styles.empty} />;
  return (
    <ZOVScrollView>
      <View style={styles.band}>
        <ZOVText v4 textKey="fidelity:stores:subtitle" style={styles.subtitle} />
      </View>
      {stores.map((store, i) => (
        <View key={store.id} style={i > 0 && styles.line}>
          <ZOVStoreListItem
            name={store.name}
            address={store.address}
            city={store.city}
            distance={store.distance}
            onPress={() => open(store)}
          />
        </View>
      ))}
    </ZOVScrollView>
  );
}

export const IdAvailableStoresScreenConnected = withBaseScreen(IdAvailableStoresScreen, {
  reportsOpening: true,
  topBar: { title: { text: 'store:qrcodescreen:title' } },
});

const styles = createStyles({
  // Leaves room for the line of instructions.
  opening: { paddingTop: 44 },
  empty: { margin: 32, marginTop: 120, lineHeight: 24, color: '$leadV2Colors' },
  band: { paddingVertical: 12, paddingHorizontal: 16 },
  subtitle: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  line: { borderTopWidth: 1, borderTopColor: '$aluminumV2Colors' },
});
