import { EmptyState } from '@/components/notices/EmptyState';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { goBack } from '@/core/navigation/navigate';

const ConsumptionDetailScreen = () => (
  <EmptyState text="consumption-habit:none" button="common:goback" onPress={() => goBack()} />
);

export const ConsumptionDetailScreenConnected = withBaseScreen(ConsumptionDetailScreen, {
  topBar: { title: { text: 'consumption-habit:consumption-detail:title' } },
});
