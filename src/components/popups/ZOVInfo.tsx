/*
 * Lays out an icon next to a title and description, or next to custom children. With large text it
 * switches from a row to a column, and both areas drop their flex shares along with it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { type IconStyle, ZOVIcon } from '../text/ZOVIcon';
import { ZOVTextBlock } from '../text/ZOVTextBlock';

export interface ZOVInfoProps {
  icon: IconName;
  /**
   * Required even when `children` replaces it.
   */
  description: string;
  title?: string | undefined;
  /** Replaces title and description. */
  children?: ReactNode;
  v4?: boolean | undefined;
  wrapperStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<IconStyle>;
  textWrapperStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Goes to the built-in text block, so it has no effect when `children` is given.
   */
  testID?: string | undefined;
}

/** Icon beside a short note or warning. */
export const ZOVInfo = ({
  icon,
  description,
  title = '',
  children,
  v4 = false,
  wrapperStyle,
  iconStyle,
  textWrapperStyle,
  titleStyle,
  textStyle,
  testID,
}: ZOVInfoProps) => {
  // Below the icon, long words fit on narrow phones.
  const isStacked = useHasLargeText();
  // `stacked` comes after `wrapperStyle` and so wins over a caller's direction, alignment and gap.
  // `??` means that null or undefined children bring back the built-in text, while `false` leaves
  // the area empty.
  return (
    <View style={[styles.box, wrapperStyle, isStacked && styles.stacked]}>
      <View style={!isStacked && styles.iconArea}>
        <ZOVIcon name={icon} size={30} style={iconStyle} />
      </View>
      <View style={[!isStacked && styles.textArea, textWrapperStyle]}>
        {children ?? (
          <ZOVTextBlock
            v4={v4}
            commonTextStyle={styles.text}
            texts={[
              !!title && { bold: true, textKey: title, style: titleStyle },
              { textKey: description, style: textStyle },
            ]}
            textContainerProps={{ testID }}
          />
        )}
      </View>
    </View>
  );
};

/**
 * The flex shares split the row 1 to 5: of 330 inside the padding, the icon gets 55 and the text
 * 275.
 */
const styles = createStyles({
  box: {
    minHeight: 65,
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    borderRadius: '$defaultBorderRadius',
    backgroundColor: '$backgroundColor',
  },
  stacked: { flexDirection: 'column', alignItems: 'flex-start', gap: 8 },
  iconArea: { flex: 1 },
  textArea: { flex: 5 },
  text: { fontSize: 12, color: '$primaryFontColor' },
});
