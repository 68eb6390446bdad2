/*
 * Loads the stores on opening and lists them below a map, with a skeleton during the first load
 * and a retry notice if it fails. The list depends on `state.taxCoupon`, the map on the location
 * permission and `state.location`, so a location problem replaces the map but leaves the list
 * usable.
 */
import { useEffect } from 'react';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { getCurrentLocation } from '@/core/location/actions';
import type { LocationAccess } from '@/core/location/locationAccess';
import { useLocationAccess } from '@/core/location/useLocationAccess';
import type { Store } from '@/core/models/Store';
import { pushToStoreAvailableDetail } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { LocatorMap } from '@/features/stores/storeFinder/locator/LocatorMap';
import { LocatorPage, MapNotice } from '@/features/stores/storeFinder/locator/LocatorPage';
import { SkeletonStores } from '@/features/stores/storeFinder/locator/SkeletonStores';
import { StoreRows } from '@/features/stores/storeFinder/locator/StoreRows';
import { createStyles } from '@/theme/createStyles';

import { fetchAvailableStores, goToDetailedStore } from '../actions';

/** Lists the stores that issue digital receipts, also without permission to use the location. */
function AvailableStoresScreen({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const access = useLocationAccess(() => dispatch(getCurrentLocation()));
  const { availableStores, ...request } = useAppSelector((state) => state.taxCoupon);
  const isEmpty = availableStores.length === 0;
  // `availableStoresLoaded` covers the first render, before the effect has requested anything;
  // without it an empty list would show briefly. Stores that are already loaded stay visible
  // during a reload.
  const isWaiting = isEmpty && (request.isLoadingStores || !request.availableStoresLoaded);
  const load = () => dispatch(fetchAvailableStores());

  useEffect(() => {
    dispatch(fetchAvailableStores());
    sendToAnalytics();
  }, [dispatch, sendToAnalytics]);

  // The detail screen reads the store from the state, so it must be stored before the navigation.
  const open = (store: Store) => {
    dispatch(goToDetailedStore(store));
    pushToStoreAvailableDetail();
  };

  const content = () => {
    if (isWaiting) return <SkeletonStores hasMap />;
    // An error counts only while there is nothing to list.
    if (isEmpty && request.availableStoresError) return <LoadFailed reason="error:connection" onRetry={load} />;
    return (
      <>
        <MapSection access={access} stores={availableStores} />
        <StoreRows stores={availableStores} onPress={open} />
      </>
    );
  };
  return <LocatorPage subtitle="fidelity:available-store:subtitle">{content()}</LocatorPage>;
}

interface MapProps {
  access: LocationAccess | undefined;
  stores: readonly Store[];
}

/**
 * Picks what stands in the map's place: the permission is checked first, then a location error,
 * and a loader fills the space until the location is known. While `access` is undefined, the
 * permission notice is not shown.
 */
function MapSection({ access, stores }: MapProps) {
  const { error, locationLoaded } = useAppSelector((state) => state.location);
  if (access === 'refused' || access === 'undecided') return <MapNotice text="permision:localization" />;
  if (error) return <MapNotice text="error:location" />;
  return locationLoaded ? <LocatorMap stores={stores} /> : <ZOVLoader style={styles.map} />;
}

export const AvailableStoresScreenConnected = withBaseScreen(AvailableStoresScreen, {
  topBar: { visible: true, title: { text: 'fidelity:available-store:title' } },
  layout: { hasTabBar: false },
});

const styles = createStyles({ map: { height: 190 } });
