/*
 * Shows a welcome picture with a text below it and, if the caller has something to offer, a
 * button. It keeps no state.
 */
import { Image, StyleSheet, View } from 'react-native';

import { images } from '#images';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { ZOVButton } from '../buttons/ZOVButton';
import { ZOVText } from '../text/ZOVText';

interface Props {
  readonly text: TextKey;
  /**
   * Drawn only together with `onPress`: a text without a callback, or a callback without a text,
   * gives no button.
   */
  readonly button?: TextKey;
  readonly onPress?: () => void;
  /**
   * Goes to the button, not to the page, so nothing carries it when there is no button.
   */
  readonly testID?: string;
}

/** Empty state, for customers who have no entries yet. */
export const EmptyState = ({ text, button, onPress, testID }: Props) => (
  <View style={styles.page}>
    <Image source={images.WELCOME} resizeMode="contain" style={layout.picture} />
    <ZOVText v4 center textKey={text} style={styles.text} />
    {button && onPress && (
      <ZOVButton large text={button} onPress={onPress} containerStyle={layout.button} testID={testID} />
    )}
  </View>
);

const layout = StyleSheet.create({
  picture: { width: 220, height: 180 },
  button: { width: '100%', maxWidth: 280, margin: 0, marginTop: 24 },
});

const styles = createStyles({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  text: { maxWidth: 280, marginTop: 24, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});
