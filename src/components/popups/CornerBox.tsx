/*
 * Places its children in a rounded box at the top right of a modal layer. The caller owns the
 * visibility: a press outside the box just calls `onClose`, and the box stays until `isVisible`
 * turns false.
 */
import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';

import { getText } from '@/core/getText';
import { ModalLayer } from '@/platform/modal/ModalLayer';
import { screenEdges } from '@/platform/screen/screenEdges';
import { createStyles } from '@/theme/createStyles';
import { IS_IOS } from '@/utils/platform';

interface CornerBoxProps {
  isVisible: boolean;
  onClose: () => void;
  /** Text key or text. */
  label: string;
  backdropColor?: ColorValue;
  /**
   * Defaults to 0, so a `backdropColor` needs an opacity beside it to be seen.
   */
  backdropOpacity?: number;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Box that opens in the corner below a header's icon, without animation or backdrop. */
export const CornerBox = ({
  isVisible,
  onClose,
  label,
  backdropColor,
  backdropOpacity = 0,
  style,
  children,
}: CornerBoxProps) => (
  <ModalLayer
    isVisible={isVisible}
    animationIn="fadeIn"
    animationInTiming={0.1}
    backdropColor={backdropColor}
    backdropOpacity={backdropOpacity}
    onBackdropPress={onClose}
    accessibilityLabel={getText(label)}
    style={styles.layer}
  >
    <View style={[styles.box, style]}>{children}</View>
  </ModalLayer>
);

/**
 * In a column `flex-start` means top and `flex-end` means right. `screenEdges.top` is read once,
 * when the module loads: an edge of 24 gives a margin of 39 outside iOS.
 */
const styles = createStyles({
  layer: { margin: 0, justifyContent: 'flex-start', alignItems: 'flex-end' },
  box: {
    marginTop: IS_IOS ? 35 : 15 + screenEdges.top,
    marginRight: 15,
    borderRadius: 10,
    backgroundColor: '$secondaryBackgroundColor',
    shadowColor: '$shadowColor',
    shadowOffset: { width: 0, height: 0 },
    shadowRadius: 5,
    shadowOpacity: 0.5,
    elevation: 8,
  },
});
