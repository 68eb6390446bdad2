/*
 * Frames a block of order details: an icon on the left, and on the right a heading with the given
 * children below it. The detail blocks of this folder use it to get the same spacing and
 * separator.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles, styleText } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import type { StyleVariable } from '@/theme/styleVariables';

interface Props {
  readonly title: TextKey;
  readonly icon: IconName;
  readonly children: ReactNode;
  /**
   * Colours the icon and the heading; the children keep their own colours.
   */
  readonly mainColor: StyleVariable;
  /**
   * Applied after the row's own style, so it can override it: `OrderGeneralInfo` uses this to
   * remove the bottom border.
   */
  readonly containerStyle?: StyleProp<ViewStyle>;
}

export const InfoContainer = ({ title, icon, children, mainColor, containerStyle }: Props) => (
  <View style={[styles.row, containerStyle]}>
    <ZOVIcon name={icon} size={24} color={styleText(mainColor)} />
    <View style={styles.words}>
      <ZOVText
        v4
        semiBold
        accessibilityRole="header"
        textKey={title}
        style={[styles.title, { color: styleText(mainColor) }]}
      />
      {children}
    </View>
  </View>
);

/**
 * The line below belongs to the block itself, so neighbouring blocks need no separator between
 * them.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    gap: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: '$aluminumV2Colors',
  },
  words: { flex: 1 },
  title: { fontSize: 14, lineHeight: 24 },
});
