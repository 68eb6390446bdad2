/*
 * Draws a small cart icon with a caption beside it, as one pressable row. The row is announced as
 * a link, which also gives it the link's press opacity. Label and caption share one text key, so
 * both must change together.
 */
import type { GestureResponderEvent } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { ZOVTouchable } from './ZOVTouchable';

export const ZOVBuyOnline = ({ onPress }: { onPress: (event: GestureResponderEvent) => void }) => (
  <ZOVTouchable onPress={onPress} accessibilityLabel="common:to-buy-online" accessibilityRole="link" style={styles.row}>
    <ZOVIcon name="cart-add" size={22} style={styles.icon} />
    <ZOVText
      v4
      semiBold
      maxFontSizeMultiplier={maxFontScale.label}
      textKey="common:to-buy-online"
      style={styles.text}
    />
  </ZOVTouchable>
);

/**
 * The caption's width is fixed, so a longer translation wraps.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$primaryColorV2Colors' },
  text: { width: 45, marginLeft: 5, fontSize: 10, lineHeight: 12, color: '$primaryColorV2Colors' },
});
