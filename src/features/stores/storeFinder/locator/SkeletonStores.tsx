import { type StyleProp, View, type ViewStyle } from 'react-native';

import { SkeletonCards } from '@/components/layout/Skeleton';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** Leaves room for the map above the stores. */
  readonly hasMap?: boolean;
  readonly style?: StyleProp<ViewStyle>;
}

/** Skeleton of a list of stores. */
export const SkeletonStores = ({ hasMap = false, style }: Props) => (
  <View style={[styles.page, style]}>
    {hasMap && <View style={styles.map} />}
    <SkeletonCards isFlat isRound count={8} picture={32} lines={['50%', '80%', '30%']} />
  </View>
);

const styles = createStyles({
  page: { flex: 1, overflow: 'hidden' },
  map: { height: 190, backgroundColor: '$silverV2Colors' },
});
