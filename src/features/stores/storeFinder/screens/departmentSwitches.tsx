import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { SkeletonCards } from '@/components/layout/Skeleton';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { updateLocationAccess } from '@/core/location/locationAccess';
import { goBack } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { cleanStoresWithoutSchedule, fetchAvailableStore } from '../actions';
import { PickUpStoreList } from '../pickUp/PickUpStoreList';
import { selectStores } from '../selectors';

/** Changes the store where a department's order is picked up, then closes. */
export function StoreSwitch() {
  const dispatch = useAppDispatch();
  const { storesDriveThru, storesDriveThruFailed, isLoading, currentStore } = useAppSelector(selectStores);
  const pressed = useRef<number>(undefined);
  const load = () => dispatch(fetchAvailableStore());

  useFocusEffect(useCallback(() => void dispatch(cleanStoresWithoutSchedule()), [dispatch]));

  // The delivery screen has already loaded the stores, unless that failed.
  const [isMissing] = useState(storesDriveThru.length === 0);
  useLayoutEffect(() => {
    if (isMissing) dispatch(fetchAvailableStore());
  }, [dispatch, isMissing]);

  // The slice holds a new object after each selection, even of the same store.
  useEffect(() => {
    if (currentStore && currentStore.id === pressed.current) goBack();
  }, [currentStore]);

  if (isLoading) return <SkeletonCards count={4} lines={['30%', '60%', '90%', '45%']} style={styles.opening} />;
  if (storesDriveThruFailed) return <LoadFailed reason="error:connection" onRetry={load} />;
  return (
    <PickUpStoreList
      stores={storesDriveThru}
      onPress={({ id }) => {
        pressed.current = id;
      }}
      empty={<ZOVText v4 center textKey="fidelity:store:empty" style={styles.empty} />}
    />
  );
}

/** In the meal-kit store this is the first screen that may need the position. */
function StoreSwitchWithLocation() {
  const dispatch = useAppDispatch();
  useEffect(() => void updateLocationAccess(dispatch), [dispatch]);
  return <StoreSwitch />;
}

const frame = {
  topBar: { hideOnScroll: false, title: { text: 'store:select:title' } },
  layout: { hasTabBar: false },
};
export const AdegaStoreSwitchScreenConnected = withBaseScreen(StoreSwitch, frame);
export const DepartamentStoreSwitch = withBaseScreen(StoreSwitchWithLocation, frame);

const styles = createStyles({
  opening: { gap: 24 },
  empty: { padding: 32, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
