/*
 * Shows a titled top bar, while the screen's own content is null.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';

const ConsumptionDetailScreen = () => null;

export const ConsumptionDetailScreenConnected = withBaseScreen(ConsumptionDetailScreen, {
  topBar: { title: { text: 'consumption-habit:consumption-detail:title' } },
});
