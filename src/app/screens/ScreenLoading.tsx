import { StyleSheet, View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVLoader } from '@/components/loaders/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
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
      <>
        <ZOVText v4 semiBold center textKey="screen-loading:failed:title" style={styles.title} />
        <ZOVText v4 center textKey="screen-loading:failed:description" style={styles.text} />
        <ZOVButton text="common:try-again" onPress={onRetry} containerStyle={layout.button} />
      </>
    ) : (
      // Most screens are there before the spinner can be seen.
      <Motion play="fadeIn" durationMs={1000}>
        <ZOVLoader />
      </Motion>
    )}
  </View>
);

const layout = StyleSheet.create({ button: { marginTop: 24 } });

const styles = sheet({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: '$pearlV2Colors' },
  title: { fontSize: 20, color: '$graphiteV2Colors' },
  text: { fontSize: 14, marginTop: 8, color: '$leadV2Colors' },
});
