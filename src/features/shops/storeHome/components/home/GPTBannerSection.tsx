/*
 * Centres an inline Google banner of 320x100 between vertical margins of 16. It takes no props and
 * reads no state, so a screen can place it as a finished block.
 */
import { View } from 'react-native';

import { ZOVGoogleBanner } from '@/components/lists/ZOVGoogleBanner';
import { ZOVAdPlacementEnum } from '@/core/enums/ZOVAdPlacementEnum';
import { createStyles } from '@/theme/createStyles';

export const GPTBannerSection = () => (
  <View style={styles.place}>
    <ZOVGoogleBanner
      unitId="Compre_Online/Compre_Online/Compre_Online"
      size="320x100"
      placement={ZOVAdPlacementEnum.INLINE}
    />
  </View>
);

const styles = createStyles({ place: { alignItems: 'center', marginVertical: 16 } });
