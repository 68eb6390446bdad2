import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { Bone, Skeleton } from '@/components/screen/Skeleton';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { sheet } from '@/theme/sheet';

/** Placeholders in the layout of the product cards. */
export const SkeletonProducts = ({ count = 5 }: { readonly count?: number }) => (
  <Skeleton style={styles.list}>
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

const styles = sheet({
  list: { flexShrink: 1, gap: 20, padding: PAGE_MARGIN, paddingTop: 20, overflow: 'hidden' },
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
