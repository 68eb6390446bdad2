/*
 * Wraps the shared notice for an empty list of offers with the texts of this screen and a margin
 * of 45 points above it.
 */
import { View } from 'react-native';

import { ZOVNoPromotions } from '@/components/notices/ZOVNoPromotions';
import { createStyles } from '@/theme/createStyles';

export const NoPromotions = () => (
  <View style={styles.notice}>
    <ZOVNoPromotions
      icon="offer"
      title="fidelity:guided-purchase:no-promotions:none:title"
      subtitle="fidelity:guided-purchase:no-promotions:none:subtitle"
    />
  </View>
);

const styles = createStyles({ notice: { marginTop: 45 } });
