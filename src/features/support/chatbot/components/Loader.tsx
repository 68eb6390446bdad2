/*
 * Draws the avatar with a waiting text, or `false`, which React renders as nothing. The polite
 * live region lets a screen reader finish its current sentence before it announces the text.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

import { BotAvatar } from './Bubble';

/** Shown while the assistant's answer is loading. */
export const Loader = ({ loading }: { readonly loading: boolean }) =>
  loading && (
    <View accessibilityLiveRegion="polite" style={styles.row}>
      <BotAvatar />
      <ZOVText v4 medium textKey="chatbot:loading-send-message:text" style={styles.text} />
    </View>
  );

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { fontSize: 14, lineHeight: 20, color: '$lightGreyFontColor' },
});
