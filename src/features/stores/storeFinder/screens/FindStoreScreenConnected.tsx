/*
 * Shows the nearest stores on a map and in a list, depending on the customer's access to the
 * location. While the access is undefined a skeleton is shown, and a refused or undecided access
 * gives a notice instead of stores. Once granted, NearestStores reads the result from the slice
 * and shows a failure, a skeleton or the stores.
 */
import { useEffect } from 'react';

import { LoadFailed } from '@/components/notices/LoadFailed';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { useLocationAccess } from '@/core/location/useLocationAccess';
import type { Store } from '@/core/models/Store';
import { pushToStoreDetail } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { checkDetailedStore, fetchNearestStores } from '../actions';
import { LocatorMap } from '../locator/LocatorMap';
import { LocatorPage, MapNotice } from '../locator/LocatorPage';
import { SkeletonStores } from '../locator/SkeletonStores';
import { StoreRows } from '../locator/StoreRows';
import { selectStores } from '../selectors';

/** Lists the stores nearest to the customer, below a map. */
function FindStoreScreen({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const load = () => dispatch(fetchNearestStores());
  // Apart from a retry, the screen does not call load itself, so the first load is left to this
  // hook.
  const access = useLocationAccess(load);
  useEffect(() => sendToAnalytics(), [sendToAnalytics]);

  return (
    <LocatorPage subtitle="fidelity:stores:subtitle">
      {access === undefined && <SkeletonStores hasMap />}
      {access === 'granted' && <NearestStores onRetry={load} />}
      {(access === 'refused' || access === 'undecided') && <MapNotice text="permision:localization" />}
    </LocatorPage>
  );
}

function NearestStores({ onRetry }: { onRetry: () => void }) {
  const dispatch = useAppDispatch();
  const { storesFidelity, storesFidelityLoaded, storesFidelityFailed } = useAppSelector(selectStores);
  const hasNoPosition = useAppSelector((state) => state.location.error);
  const open = (store: Store) => {
    // The detail screen takes its store from the slice and renders nothing without one, so the
    // store is set before that screen is pushed.
    dispatch(checkDetailedStore(store));
    pushToStoreDetail();
  };

  // Checked before the loaded flag, since a failed first load is not loaded either and would
  // otherwise show the skeleton without a way to retry.
  if (storesFidelityFailed) {
    return <LoadFailed reason={hasNoPosition ? 'error:location' : 'error:connection'} onRetry={onRetry} />;
  }
  if (!storesFidelityLoaded) return <SkeletonStores hasMap />;
  return (
    <>
      <LocatorMap stores={storesFidelity} />
      <StoreRows stores={storesFidelity} onPress={open} />
    </>
  );
}

export const FindStoreScreenConnected = withBaseScreen(FindStoreScreen, {
  topBar: { visible: true, title: { text: 'fidelity:stores:title' } },
  layout: { hasTabBar: false },
});
