/*
 * Draws a warning icon, a fixed title and the caller's description in a centred column; it keeps
 * no state and offers no action.
 */
import { View } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

/** Notice about a service that is temporarily unavailable. */
export const ZOVErrorFeedback = ({ description = '' }: { description?: string | undefined }) => (
  <View style={styles.box}>
    <ZOVIcon name="warning" size={104} />
    <ZOVText
      semiBold
      center
      maxFontSizeMultiplier={maxFontScale.word}
      textKey="app-under-maintenance:title"
      style={styles.title}
    />
    <ZOVText center textKey={description} style={styles.description} />
  </View>
);

/**
 * Only the title has a limit for its growth with the system's font size, `maxFontScale.word`; the
 * description sets none.
 */
const styles = createStyles({
  box: { width: '100%', alignItems: 'center' },
  title: { fontSize: 18, marginTop: 8, marginBottom: 16 },
  description: { fontSize: 12 },
});
