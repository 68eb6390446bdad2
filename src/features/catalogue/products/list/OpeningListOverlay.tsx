import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import type { Action } from 'redux';

import { type RootState, useAppSelector } from '@/core/state';
import { cleanPagedProductsData } from '@/features/catalogue/search/actions';
import { selectSearch } from '@/features/catalogue/search/selectors';
import { createStyles } from '@/theme/createStyles';

import { SkeletonListPage } from './SkeletonProducts';

export const OpeningListSkeleton = () => (
  <View style={styles.veil}>
    <SkeletonListPage />
  </View>
);

/** Cancels the request when the customer leaves before the list has opened. Both functions must be stable. */
export function useCancelOnLeave(isOpening: (state: RootState) => boolean, giveUp: () => Action) {
  const store = useStore<RootState>();
  useEffect(
    () => () => {
      if (isOpening(store.getState())) store.dispatch(giveUp());
    },
    [giveUp, isOpening, store],
  );
}

const selectIsOpening = (state: RootState) => selectSearch(state).isFetchingMoreProducts;

/** Covers a screen after a press on a category, until the category's list has its first page and opens. */
export function OpeningListOverlay() {
  const isOpening = useAppSelector(selectIsOpening);
  useCancelOnLeave(selectIsOpening, cleanPagedProductsData);
  if (!useIsFocused() || !isOpening) return null;
  return <OpeningListSkeleton />;
}

const styles = createStyles({
  veil: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 1001,
    paddingTop: '$topBar.height',
    backgroundColor: '$pearlV2Colors',
  },
});
