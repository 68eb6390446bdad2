/*
 * Draws a box with a warning icon beside an optional heading and a text. It holds no state; the
 * caller decides whether it appears.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /**
   * Without a title the text stands alone, with no gap above it.
   */
  readonly title: string | undefined;
  readonly text: string;
}

/** Help for when no code arrives. */
export const InfoBox = ({ title, text }: Props) => (
  <View style={styles.box}>
    <ZOVIcon name="error-triangle" size={24} style={styles.icon} />
    <View style={styles.words}>
      {title && <ZOVText v4 semiBold textKey={title} style={styles.title} />}
      <ZOVText v4 textKey={text} style={styles.text} />
    </View>
  </View>
);

/**
 * `flex: 1` gives the words the width left beside the icon, so that long texts wrap.
 */
const styles = createStyles({
  box: { flexDirection: 'row', marginTop: 24, padding: 16, borderRadius: 12, backgroundColor: '$pearlV2Colors' },
  icon: { color: '$primaryColorV2Colors' },
  words: { flex: 1, marginLeft: 12 },
  title: { marginBottom: 4, fontSize: 14, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
