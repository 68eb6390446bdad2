/*
 * Lists the stores near the customer where they can identify at the till. The screen starts no
 * search itself: it reads the stores from the mobilePayment state and the progress of the search
 * from the store state. Depending on these it shows a loader, a text for an empty list, or the
 * rows. Pressing a row hands the store to the state and then opens its details.
 */
import { View } from 'react-native';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToStoreDetail } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { checkDetailedStore } from '@/features/store/actions';
import { ZOVStoreListItem } from '@/features/store/locator/ZOVStoreListItem';
import type { Store } from '@/models/Store';
import { sheet } from '@/theme/sheet';

/** Where near the customer one can identify at the till, as the last search for stores left it. */
function IdAvailableStoresScreen() {
  const dispatch = useAppDispatch();
  const stores = useAppSelector(({ mobilePayment }) => mobilePayment.stores);
  // Either flag ends the waiting, so a failed search doesn't leave the loader turning for good.
  const isLoaded = useAppSelector(({ store }) => store.storesFidelityLoaded);
  const hasFailed = useAppSelector(({ store }) => store.storesFidelityFailed);

  // The push carries no store, so the dispatched action is what tells which one was chosen. It
  // goes first, so that the choice is on its way before the detail screen opens.
  const open = (store: Store) => {
    dispatch(checkDetailedStore(store));
    pushToStoreDetail();
  };

  if (!isLoaded && !hasFailed) return <ZOVLoader color="$primaryColorV2Colors" style={styles.loader} />;
  // Checked after the loader, since the list may also be empty while the search is still running.
  if (stores.length === 0) return <ZOVText v4 semiBold center textKey="fidelity:store:empty" style={styles.empty} />;
  // The line belongs to the top of each row but the first: three stores give two lines, both
  // between rows.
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

const styles = sheet({
  loader: { marginTop: 160 },
  empty: { margin: 32, marginTop: 120, lineHeight: 24, color: '$leadV2Colors' },
  band: { paddingVertical: 12, paddingHorizontal: 16 },
  subtitle: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  line: { borderTopWidth: 1, borderTopColor: '$aluminumV2Colors' },
});
