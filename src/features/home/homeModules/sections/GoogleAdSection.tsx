/*
 * Places an inline ad banner in the middle of the home's width. The wrapper has no height or
 * margin of its own, so it takes up no space once the ad is gone.
 */
import { View } from 'react-native';

import { ZOVGoogleBanner } from '@/components/lists/ZOVGoogleBanner';
import { ZOVAdPlacementEnum } from '@/core/enums/ZOVAdPlacementEnum';
import { createStyles } from '@/theme/createStyles';

export const GoogleAdSection = () => (
  <View style={styles.section}>
    <ZOVGoogleBanner
      unitId="opening/opening/opening"
      size="320x100"
      placement={ZOVAdPlacementEnum.INLINE}
      customStyle={styles.ad}
    />
  </View>
);

const styles = createStyles({
  section: { alignItems: 'center' },
  // Margins belong to the ad, so that they disappear with it.
  ad: { marginTop: 18, marginBottom: 20 },
});
