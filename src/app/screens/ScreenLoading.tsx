import { View } from 'react-native';

import { ZOVLoader } from '@/components/loaders/ZOVLoader';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { Motion } from '@/platform/modal/Motion';
import { sheet } from '@/theme/sheet';

interface ScreenLoadingProps {
  /** Given when the screen's code did not arrive. */
  readonly onRetry?: (() => void) | undefined;
}

/** Stands in for a screen whose code is on its way. */
export const ScreenLoading = ({ onRetry }: ScreenLoadingProps) => (
  <View style={styles.page}>
    {onRetry ? (
      <LoadFailed onRetry={onRetry} />
    ) : (
      // Most screens are there before the spinner can be seen.
      <Motion play="fadeIn" durationMs={1000}>
        <ZOVLoader />
      </Motion>
    )}
  </View>
);

const styles = sheet({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: '$pearlV2Colors' },
});
