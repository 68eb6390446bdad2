import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { IconName } from '@/theme/icons/iconList';

import type { ZOVSafeAreaViewProps } from '../layout/ZOVSafeAreaView';

export type TopBarButton =
  | { component: () => ReactNode }
  | {
      icon: IconName;
      iconSize?: number;
      color?: ColorValue;
      onPress: () => void;
      /** Text key or text that describes the button's action. */
      accessibilityLabel?: string;
      testID?: string;
    };

/** Route param `topBar`, which configures the screen's top bar. */
export interface TopBarParams {
  visible?: boolean;
  /** Shop whose colours the bar uses. */
  type?: ZOVEcomTypeEnum;
  title?: { text?: string; accessibilityLabel?: string; component?: () => ReactNode };
  height?: number;
  /** Hides the bar when the customer scrolls down, and shows it when they scroll up. */
  hideOnScroll?: boolean;
  hideBackButton?: boolean;
  /** Replaces the default, which goes back. */
  onBackButtonPress?: () => void;
  backButtonAccessibilityText?: string;
  backButtonIcon?: IconName;
  backButtonIconSize?: number;
  backButtonIconColor?: Pick<TextStyle, 'color'>;
  rightButtons?: readonly TopBarButton[];
  overlayStyle?: StyleProp<ViewStyle>;
  hideShadow?: boolean;
  /** Panel that the customer opens with the tab below the bar. */
  collapse?: { component: () => ReactNode; onToggle?: (isOpen: boolean) => void };
}

/** Route param `layout`, which configures the screen's edges and background. */
export interface LayoutParams {
  hasTabBar?: boolean;
  forceSafeAreaViewInset?: ZOVSafeAreaViewProps['forceInset'];
  backgroundColor?: string;
  statusBar?: { color?: string; barStyle?: 'dark-content' | 'light-content'; translucent?: boolean };
  /** Rendered below the content; only together with `hideOnScroll`. */
  renderFooter?: () => ReactNode;
}

export interface ScreenParams {
  topBar?: TopBarParams;
  layout?: LayoutParams;
}

/** Part of the route that the frame reads. */
export interface FramedRoute {
  readonly name: string;
  readonly params?: ScreenParams | undefined;
}

export const TOP_BAR_HEIGHT = 55;
