/*
 * Shows a picture, a message and one button in the middle of the page, and leaves the action
 * behind the button to the parent. The container has the alert role, so that screen readers can
 * announce the message.
 */
import { View } from 'react-native';

import { images } from '#images';
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly text: TextKey;
  readonly button: TextKey;
  readonly onPress: () => void;
}

/** Tells why no store can be offered, with a button to solve that. */
export const StoreNotice = ({ text, button, onPress }: Props) => (
  <View style={styles.page} accessibilityRole="alert">
    <ZOVImage source={images.LOCALIZATION} style={styles.picture} />
    <ZOVText v4 semiBold center textKey={text} style={styles.text} />
    <ZOVButton large text={button} onPress={onPress} containerStyle={styles.button} />
  </View>
);

/**
 * The page grows to fill a larger parent, which is what centres the content vertically. The button
 * takes the full width up to 240 points.
 */
const styles = createStyles({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  picture: { width: 135, height: 135 },
  text: { maxWidth: 300, marginTop: 16, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  button: { width: '100%', maxWidth: 240, margin: 0, marginTop: 24 },
});
