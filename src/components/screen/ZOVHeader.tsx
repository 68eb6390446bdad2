/*
 * Lays out a header bar as a left zone, a centre and a right zone. Each side zone becomes a button
 * only if it has content, and otherwise remains as an empty box, so the centre doesn't move when
 * an icon comes or goes.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';
import { IS_IOS } from '@/utils/platform';

import { ZOVTouchable } from '../buttons/ZOVTouchable';

type OnPress = (event: GestureResponderEvent) => void;

export interface ZOVHeaderProps {
  children: ReactNode;
  left?: ReactNode;
  /**
   * Has no effect while `left` is empty, since the zone is then a plain view.
   */
  onLeftPress?: OnPress | undefined;
  /** Text keys or texts for screen readers, needed for content without text. */
  leftLabel?: string | undefined;
  right?: ReactNode;
  onRightPress?: OnPress | undefined;
  rightLabel?: string | undefined;
  containerStyle?: StyleProp<ViewStyle> | undefined;
  /**
   * Applied to the box inside the pressable zone, after the default style, so it can change the
   * width and padding.
   */
  leftStyle?: StyleProp<ViewStyle> | undefined;
  rightStyle?: StyleProp<ViewStyle> | undefined;
}

export const ZOVHeader = ({
  children,
  left,
  onLeftPress,
  leftLabel,
  right,
  onRightPress,
  rightLabel,
  containerStyle,
  leftStyle,
  rightStyle,
}: ZOVHeaderProps) => (
  <View style={[styles.bar, containerStyle]}>
    <Zone onPress={onLeftPress} label={leftLabel} style={styles.left} boxStyle={[styles.leftBox, leftStyle]}>
      {left}
    </Zone>
    <View style={styles.centre}>{children}</View>
    <Zone onPress={onRightPress} label={rightLabel} style={styles.right} boxStyle={[styles.rightBox, rightStyle]}>
      {right}
    </Zone>
  </View>
);

interface ZoneProps {
  children: ReactNode;
  onPress: OnPress | undefined;
  label: string | undefined;
  /**
   * Style of the outer element, whether it is pressable or not. `boxStyle` belongs to the inner
   * view, which sets the width.
   */
  style: ViewStyle;
  boxStyle: StyleProp<ViewStyle>;
}

/** Side of the header. Keeps its width without content, but can't be pressed. */
function Zone({ children, onPress, label, style, boxStyle }: ZoneProps) {
  const box = <View style={boxStyle}>{children}</View>;
  // Any falsy content counts as empty, so a caller can pass `condition && <Icon />` without
  // leaving a button that has nothing in it.
  return children ? (
    <ZOVTouchable onPress={onPress} accessibilityLabel={label} style={style}>
      {box}
    </ZOVTouchable>
  ) : (
    <View style={style}>{box}</View>
  );
}

/**
 * The padding is part of the width, so both sides leave 50 points for content: 60 − 10 on the left
 * and 70 − 20 on the right. The centre takes the rest, which is 360 − 60 − 70 = 230 in a bar 360
 * wide.
 */
const styles = createStyles({
  bar: {
    width: '100%',
    height: 70,
    marginTop: IS_IOS ? 20 : 0,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '$primaryColor',
  },
  left: { height: '100%', alignItems: 'flex-start' },
  leftBox: { width: 60, height: '100%', paddingLeft: 10, alignItems: 'flex-start', justifyContent: 'center' },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  right: { height: '100%', alignItems: 'flex-end' },
  rightBox: { width: 70, height: '100%', paddingRight: 20, alignItems: 'flex-end', justifyContent: 'center' },
});
