import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Bone, Skeleton } from '@/components/layout/Skeleton';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

interface Props {
  readonly count?: number;
  readonly style?: StyleProp<ViewStyle>;
}

/** Placeholders in the layout of the product cards. */
export const SkeletonProducts = ({ count = 5, style }: Props) => (
  <Skeleton style={[styles.list, style]}>
    {Array.from({ length: count }, (_, at) => (
      <ZOVCard base key={at} style={styles.card}>
        <Bone width={80} height={80} style={styles.picture} />
        <View style={styles.texts}>
          <Bone width="90%" />
          <Bone width="60%" />
          <Bone width="40%" height={20} style={styles.price} />
        </View>
        <View style={styles.counter}>
          <Bone width={36} height={36} style={styles.button} />
          <Bone width={36} height={36} style={styles.button} />
        </View>
      </ZOVCard>
    ))}
  </Skeleton>
);

/** Placeholders at the end of a product list that is loading its first or next page. */
export const SkeletonNextProducts = ({ isFirstPage }: { readonly isFirstPage: boolean }) => (
  <SkeletonProducts count={isFirstPage ? 5 : 1} style={styles.nextPage} />
);

/** Placeholder for a product list that is about to open, with its bar for breadcrumbs and filters. */
export const SkeletonListPage = () => (
  <>
    <View style={styles.bar} />
    <SkeletonProducts count={6} />
  </>
);

const styles = createStyles({
  bar: { height: 48, backgroundColor: '$secondaryBackgroundColor', boxShadow: '0 1px 5px rgba(0, 0, 0, 0.08)' },
  list: { flexShrink: 1, gap: 20, padding: PAGE_MARGIN, paddingTop: 20, overflow: 'hidden' },
  // The list or its last card already has the rest of the gap.
  nextPage: { paddingTop: 5 },
  card: { flexDirection: 'row', gap: 12, minHeight: 130, padding: 0, paddingLeft: 12 },
  picture: { marginTop: 12 },
  texts: { flex: 1, gap: 12, paddingVertical: 12 },
  price: { alignSelf: 'flex-end' },
  counter: {
    width: 70,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderLeftWidth: 1,
    borderColor: '$silverV2Colors',
  },
  button: { borderRadius: 18 },
});
