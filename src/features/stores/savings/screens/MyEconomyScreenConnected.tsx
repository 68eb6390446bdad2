import { EmptyState } from '@/components/notices/EmptyState';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { pushToConsumptionDetail } from '@/core/navigation/fidelityStack';

const MyEconomyScreen = () => (
  <EmptyState text="consumption-habit:none" button="consumption-habit:open-detail" onPress={pushToConsumptionDetail} />
);

export const MyEconomyScreenConnected = withBaseScreen(MyEconomyScreen, {
  topBar: { title: { text: 'consumption-habit:my-economy:title' } },
});
