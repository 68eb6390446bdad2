import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { Motion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

interface ScreenLoadingProps {
  /** Set if the screen's code failed to load. */
  readonly onRetry?: (() => void) | undefined;
}

/** Delays the spinner: most screens load faster. */
const PATIENCE_MS = 250;

function Spinner() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!isLate) return null;
  return (
    <Motion play="fadeIn" durationMs={750}>
      <ZOVLoader />
    </Motion>
  );
}

/** Shown while a screen's code is loading. */
export const ScreenLoading = ({ onRetry }: ScreenLoadingProps) => (
  <View style={styles.page}>{onRetry ? <LoadFailed onRetry={onRetry} /> : <Spinner />}</View>
);

const styles = createStyles({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: '$pearlV2Colors' },
});
