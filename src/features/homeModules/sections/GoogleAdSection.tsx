/*
 * Shows one inline Google banner of 320x100, centred, with its own margins above and below; it
 * takes no props and reads no state.
 */
import { View } from 'react-native';

import { ZOVGoogleBanner } from '@/components/lists/ZOVGoogleBanner';
import { ZOVAdPlacementEnum } from '@/core/enums/ZOVAdPlacementEnum';
import { sheet } from '@/theme/sheet';

export const GoogleAdSection = () => (
  <View style={styles.section}>
    <ZOVGoogleBanner unitId="opening/opening/opening" size="320x100" placement={ZOVAdPlacementEnum.INLINE} />
  </View>
);

const styles = sheet({ section: { alignItems: 'center', marginTop: 18, marginBottom: 20 } });
