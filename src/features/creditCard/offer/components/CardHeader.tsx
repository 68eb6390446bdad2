/*
 * Draws the row that heads both the campaign banner and its closing dialog. `cardTitle` is
 * exported because the dialog also uses it as its accessibility label, so that both give the same
 * name.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { titleLabel } from '@/components/text/titleLabel';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

/**
 * A function, so that both texts are looked up on each call and not once when the module loads.
 */
export const cardTitle = () => getText('nur-card:pre-approved:select-card:title', { brand: getText('nur-card:name') });

/** Icon and name of the card, with a close button if there is `onClose`. */
export const CardHeader = ({ onClose }: { readonly onClose?: () => void }) => (
  <View style={styles.header}>
    <ZOVIcon name="nur" size={32} style={styles.sign} />
    <ZOVText
      v4
      semiBold
      accessibilityRole="header"
      textKey={cardTitle()}
      accessibilityLabel={titleLabel(cardTitle(), ',')}
      style={styles.title}
    />
    {onClose && (
      <ZOVTouchable accessibilityLabel="accessibility:close-button" onPress={onClose} style={styles.close}>
        <ZOVIcon name="close" size={16} style={styles.cross} />
      </ZOVTouchable>
    )}
  </View>
);

/**
 * The close button is 44 wide and its icon 16, which leaves (44 - 16) / 2 = 14 on each side. The
 * margin of -14 takes back just that, so change the three together.
 */
const styles = createStyles({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  sign: { color: '$primaryColorV2Colors' },
  title: { flex: 1, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  // Aligns the icon, not its larger touch area, with the page's margin.
  close: { width: 44, height: 44, marginRight: -14, alignItems: 'center', justifyContent: 'center' },
  cross: { color: '$leadV2Colors' },
});
