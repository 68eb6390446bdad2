import { View } from 'react-native';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { sheet } from '@/theme/sheet';

/** Will tell what the customer buys. */
const ConsumptionDetailScreen = () => <View style={styles.page} />;

export const ConsumptionDetailScreenConnected = withBaseScreen(ConsumptionDetailScreen, {
  topBar: { title: { text: 'consumption-habit:consumption-detail:title' } },
});

const styles = sheet({ page: { flex: 1 } });
