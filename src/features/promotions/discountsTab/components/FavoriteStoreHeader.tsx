/*
 * Frames the favourite store section in a bar, and as a memo component skips renders of its parent
 * that leave `isStoreNeeded` unchanged.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { TABS_HEIGHT } from '@/features/promotions/personalOffers/categories/categoryLayout';
import { createStyles } from '@/theme/createStyles';

import { FavoriteStoreSectionConnected } from './FavoriteStoreSectionConnected';

interface Props {
  readonly isStoreNeeded?: boolean;
}

/** Bar with the favourite store. It hides on scroll, and the category tabs take its place. */
export const FavoriteStoreHeader = memo(function FavoriteStoreHeader({ isStoreNeeded = false }: Props) {
  return (
    <View style={styles.band}>
      <FavoriteStoreSectionConnected showLeftIcon isStoreNeeded={isStoreNeeded} />
    </View>
  );
});

/**
 * The height is shared with the category tabs, so the bar can give way to them without a change of
 * size.
 */
const styles = createStyles({
  band: {
    height: TABS_HEIGHT,
    paddingHorizontal: 16,
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.12)',
  },
});
