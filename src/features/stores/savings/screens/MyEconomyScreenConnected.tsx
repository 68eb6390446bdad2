import { Button, View } from 'react-native';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { pushToConsumptionDetail } from '@/core/navigation/fidelityStack';
import { sheet } from '@/theme/sheet';

/** Will tell what the customer has saved. */
const MyEconomyScreen = () => (
  <View style={styles.page}>
    <Button title="Detalhe do consumo" onPress={pushToConsumptionDetail} />
  </View>
);

export const MyEconomyScreenConnected = withBaseScreen(MyEconomyScreen, {
  topBar: { title: { text: 'consumption-habit:my-economy:title' } },
});

const styles = sheet({ page: { flex: 1 } });
