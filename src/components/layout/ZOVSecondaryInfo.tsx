/*
 * Shows a card with an icon and a bold title in one row, and a text or the caller's own content
 * below. It sets no shadow flag on `ZOVCard`, so it starts from the classic look. The caller's
 * style for a part comes after the built-in one and overrides it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { type IconStyle, ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { ZOVCard } from './ZOVCard';

export interface ZOVSecondaryInfoProps {
  icon: IconName;
  title?: string | undefined;
  /**
   * Shown only if `children` is null or undefined. A `false` from a condition in the caller also
   * replaces it, and leaves the space empty.
   */
  description?: string | undefined;
  /** Replaces the description. */
  children?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle> | undefined;
  titleWrapperStyle?: StyleProp<ViewStyle> | undefined;
  iconStyle?: StyleProp<IconStyle> | undefined;
  titleStyle?: StyleProp<TextStyle> | undefined;
  textWrapperStyle?: StyleProp<ViewStyle> | undefined;
  /**
   * Applies to the description only; `children` must bring their own text style.
   */
  textStyle?: StyleProp<TextStyle> | undefined;
}

export const ZOVSecondaryInfo = ({
  icon,
  title,
  description,
  children,
  wrapperStyle,
  titleWrapperStyle,
  iconStyle,
  titleStyle,
  textWrapperStyle,
  textStyle,
}: ZOVSecondaryInfoProps) => (
  <ZOVCard style={[styles.card, wrapperStyle]}>
    <View style={[styles.titleRow, titleWrapperStyle]}>
      <ZOVIcon name={icon} size={20} style={[styles.icon, iconStyle]} />
      <ZOVText bold textKey={title} style={[styles.title, titleStyle]} />
    </View>
    <View style={textWrapperStyle}>
      {children ?? <ZOVText textKey={description} style={[styles.text, textStyle]} />}
    </View>
  </ZOVCard>
);

/**
 * The classic card has no padding, so it is set here. `flexShrink` lets a long title wrap beside
 * the icon instead of running out of the row.
 */
const styles = createStyles({
  card: {
    minHeight: 65,
    padding: 12,
    backgroundColor: '$secondaryBackgroundColor',
    borderRadius: '$defaultBorderRadius',
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  icon: { marginRight: 6, color: '$primaryColor' },
  title: { flexShrink: 1, fontSize: 16, color: '$primaryColor' },
  text: { fontSize: 12, color: '$primaryFontColor' },
});
