/*
 * Shows a picture, a fixed title, a reason and a button that calls `onRetry`. The whole is an
 * alert for screen readers. It keeps no state, so it stays until the caller draws something else.
 */
import { Image, StyleSheet, View } from 'react-native';

import { images } from '#images';
import { createStyles } from '@/theme/createStyles';

import { ZOVButton } from '../buttons/ZOVButton';
import { ZOVText } from '../text/ZOVText';

interface Props {
  /**
   * Called on each press; nothing here disables the button while a new attempt runs, so the caller
   * has to cope with repeated calls.
   */
  onRetry: () => void;
  /** Text key or text. */
  reason?: string;
}

/** Error state with a retry button. */
export const LoadFailed = ({ onRetry, reason = 'screen-loading:failed:description' }: Props) => (
  <View style={styles.page} accessibilityRole="alert">
    <Image source={images.LOAD_FAILED} style={layout.picture} />
    <ZOVText v4 semiBold center accessibilityRole="header" textKey="screen-loading:failed:title" style={styles.title} />
    <ZOVText v4 center textKey={reason} style={styles.text} />
    <ZOVButton large text="common:try-again" onPress={onRetry} containerStyle={layout.button} />
  </View>
);

/**
 * The specific `marginTop` wins over `margin: 0`, which clears the other sides.
 */
const layout = StyleSheet.create({
  picture: { width: 240, height: 183, marginBottom: 24 },
  button: { width: '100%', maxWidth: 240, margin: 0, marginTop: 24 },
});

const styles = createStyles({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 16, paddingHorizontal: 32 },
  title: { fontSize: 20, color: '$graphiteV2Colors' },
  text: { maxWidth: 280, fontSize: 14, lineHeight: 20, marginTop: 8, color: '$leadV2Colors' },
});
