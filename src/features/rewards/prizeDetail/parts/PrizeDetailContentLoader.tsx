/*
 * Draws placeholders for the picture, two rows and a warning box while a prize loads. The real
 * header lies on top of them, without an image.
 */
import { View } from 'react-native';

import { Bone } from '@/components/layout/Skeleton';
import { createStyles } from '@/theme/createStyles';

import { ZOVPrizeDetailHeader } from '../../wallet/prizes/ZOVPrizeDetailHeader';

/** Skeleton of a prize's page. Its close button works already. */
export const PrizeDetailContentLoader = () => (
  <View style={styles.page}>
    <Bone style={styles.picture} />
    <Bone style={styles.line} />
    <Bone style={styles.line} />
    <Bone style={styles.warning} />
    <View style={styles.head}>
      <ZOVPrizeDetailHeader />
    </View>
  </View>
);

/**
 * The head style takes the header out of the flow and pins it to the top edge, so it covers the
 * picture's bone instead of pushing the bones down.
 */
const styles = createStyles({
  page: { flex: 1 },
  head: { position: 'absolute', top: 0, right: 0, left: 0 },
  picture: { height: 250, marginBottom: 50 },
  line: {
    height: 50,
    marginBottom: 10,
    marginHorizontal: 20,
    width: 'auto',
    borderRadius: '$defaultBorderRadiusV2Borders',
  },
  warning: {
    height: 80,
    marginTop: 100,
    marginHorizontal: 20,
    width: 'auto',
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
  },
});
