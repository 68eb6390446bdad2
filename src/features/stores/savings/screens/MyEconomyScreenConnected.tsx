/*
 * Shows one button that opens the consumption details, below a titled top bar.
 */
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { pushToConsumptionDetail } from '@/core/navigation/fidelityStack';
import { createStyles } from '@/theme/createStyles';

/**
 * `styles` is defined further down, which works because it is read at rendering, after the module
 * has run.
 */
const MyEconomyScreen = () => (
  <ZOVButton
    large
    text="consumption-habit:open-detail"
    onPress={pushToConsumptionDetail}
    containerStyle={styles.button}
  />
);

export const MyEconomyScreenConnected = withBaseScreen(MyEconomyScreen, {
  topBar: { title: { text: 'consumption-habit:my-economy:title' } },
});

const styles = createStyles({ button: { margin: 16 } });
