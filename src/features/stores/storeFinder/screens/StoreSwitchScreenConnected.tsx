/*
 * Refreshes the location permission, starts the first page of the pick-up store search and only
 * then shows the search. Until that point a loader takes its place.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { updateLocationAccess } from '@/core/location/locationAccess';
import { useAppDispatch } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';

import { cleanStoresWithoutSchedule, firstFetchAvailableStores } from '../actions';
import { PickUpStoreSearch } from '../pickUp/PickUpStoreSearch';

/** Changes the store where a grocery order is picked up. */
function StoreSwitchScreen() {
  const dispatch = useAppDispatch();
  // The callback must stay the same between renders, or the focus effect would run again after
  // each one. The void keeps it from returning the dispatch result, since an effect may only
  // return a cleanup function.
  useFocusEffect(useCallback(() => void dispatch(cleanStoresWithoutSchedule()), [dispatch]));

  const [isSearchStarted, setSearchStarted] = useState(false);
  useEffect(() => {
    let isShown = true;
    // Updates the permission first, since the search only uses the position with it.
    void updateLocationAccess(dispatch).then(() => {
      // The customer may leave before the permission is settled, and then no search is started.
      if (!isShown) return;
      // Dispatched before the search is shown, so that its first render already sees the state
      // this action leaves.
      dispatch(firstFetchAvailableStores({ page: 0 }));
      setSearchStarted(true);
    });
    return () => {
      isShown = false;
    };
  }, [dispatch]);

  // Hides the results of the previous visit.
  return isSearchStarted ? <PickUpStoreSearch /> : <ZOVLoader style={styles.loader} />;
}

export const StoreSwitchScreenConnected = withBaseScreen(StoreSwitchScreen, () => ({
  topBar: { hideOnScroll: false, title: { text: 'store:select:title' } },
  layout: { hasTabBar: false, backgroundColor: styleText('$cardBoxBackground') },
}));

const styles = createStyles({ loader: { marginTop: 160 } });
