import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Loading } from '../design-system/Loading';
import { Text } from '../design-system/Text';

interface LoadingSticksProps {
  readonly label?: string | undefined;
}

/** Loading indicator centred in the available space. */
export const LoadingSticks = ({ label }: LoadingSticksProps) => (
  <View style={styles.room}>
    <Loading />
    {label ? (
      <Text align="center" style={styles.label}>
        {label}
      </Text>
    ) : null}
  </View>
);

/** Loading indicator within scrolling content. Half as high as the window, so that what follows doesn't jump far. */
export const ContentLoading = (props: LoadingSticksProps) => (
  <View style={{ height: useWindowDimensions().height / 2 }}>
    <LoadingSticks {...props} />
  </View>
);

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: 16 },
});
