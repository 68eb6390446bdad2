/*
 * Lays out a warning icon beside an HTML message and hands this row to ZOVStripeCard as a
 * function. The card calls it only while it is shown, and it alone handles storage and closing.
 */
import { View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { HtmlText } from '../media/HtmlText';
import { ZOVIcon } from '../text/ZOVIcon';
import { type StripeColor, styleOf, ZOVStripeCard } from './ZOVStripeCard';

export interface ZOVSpecialEventStripeCardProps {
  /** HTML. */
  text: string;
  color?: StripeColor;
  /**
   * Give each notice its own key: notices that share one are closed together as soon as the key is
   * read again.
   */
  stringStorage: string;
}

/** Notice that stays until the customer closes it. */
export const ZOVSpecialEventStripeCard = ({ text, color, stringStorage }: ZOVSpecialEventStripeCardProps) => (
  <ZOVStripeCard
    stringStorage={stringStorage}
    color={color}
    content={() => (
      <View style={[styles.row, styleOf(color)]}>
        <ZOVIcon name="error-triangle" size={20} style={styles.icon} />
        <View style={styles.text}>
          <HtmlText html={text} style={styles.message} />
        </View>
      </View>
    )}
  />
);

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 45 },
  icon: { marginHorizontal: 10, color: '$iconWarningColor' },
  text: { flex: 1 },
  message: { fontSize: 12, color: '$tertiaryFontColor' },
});
