import { View } from 'react-native';

import { ZOVNoPromotions } from '@/components/notices/ZOVNoPromotions';
import { sheet } from '@/theme/sheet';

export const NoPromotions = () => (
  <View style={styles.notice}>
    <ZOVNoPromotions
      icon="offer"
      title="fidelity:guided-purchase:no-promotions:none:title"
      subtitle="fidelity:guided-purchase:no-promotions:none:subtitle"
    />
  </View>
);

const styles = sheet({ notice: { marginTop: 45 } });
