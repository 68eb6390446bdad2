import type { ReactElement, ReactNode } from 'react';
import type { AccessibilityRole, ScrollViewProps, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { IconName } from '@/theme/icons/iconList';

import type { IconStyle } from '../text/ZOVIcon';
import type { FloatingModalButtonProps } from './FloatingModalButton';
import { FloatingSheet } from './FloatingSheet';

export interface ZOVFloatingModalProps extends Omit<FloatingModalButtonProps, 'textButton' | 'onPress'> {
  isFloatingModalVisible: boolean;
  /** Default for all close callbacks that aren't set. */
  hideFloatingModal: () => void;
  children: ReactNode;
  /** Text key or text. Without it there is no header, and so no close button. */
  title?: string | null | undefined;
  onClickIcon?: (() => void) | null | undefined;
  onBackPress?: (() => void) | null | undefined;
  onBackdropPress?: (() => void) | null | undefined;
  disabledBackdrop?: boolean | undefined;
  backOpacity?: number | undefined;
  padding?: number | undefined;
  innerScrollEnabled?: boolean | undefined;
  /** Stretches the content to the height of the body. */
  fixedHeight?: boolean | undefined;
  darkMode?: boolean | undefined;
  customModalBoxStyle?: StyleProp<ViewStyle> | undefined;
  headerIcon?: IconName | undefined;
  headerStyle?: StyleProp<ViewStyle> | undefined;
  headerIconStyle?: StyleProp<IconStyle> | undefined;
  headerTitleStyle?: StyleProp<TextStyle> | undefined;
  headerRight?: ReactElement | null | undefined;
  backButtonAccessibilityProps?: { accessibilityLabel?: string; accessibilityRole?: AccessibilityRole } | undefined;
  /** Text key or text of the footer's button. Without it, `footer` is shown. */
  textButton?: string | null | undefined;
  footer?: ReactNode;
  onPressButton?: (() => void) | null | undefined;
  scrollViewProps?: ScrollViewProps | undefined;
}

/**
 * Sheet at the bottom of the screen with header, scrollable body and footer. Its content mounts when it first opens.
 */
export const ZOVFloatingModal = ({ isFloatingModalVisible, ...sheet }: ZOVFloatingModalProps) =>
  isFloatingModalVisible ? <FloatingSheet {...sheet} /> : null;
