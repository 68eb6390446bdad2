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
      /** Text key of what the button does. */
      accessibilityLabel?: string;
      testID?: string;
    };

/** The route parameter `topBar`: how the bar of its screen looks. */
export interface TopBarParams {
  visible?: boolean;
  /** The store whose colours the bar wears. */
  type?: ZOVEcomTypeEnum;
  title?: { text?: string; accessibilityLabel?: string; component?: () => ReactNode };
  height?: number;
  /** The bar leaves with the content as it is scrolled, and comes back. */
  hideOnScroll?: boolean;
  hideBackButton?: boolean;
  /** Replaces the going back. */
  onBackButtonPress?: () => void;
  backButtonAccessibilityText?: string;
  backButtonIcon?: IconName;
  backButtonIconSize?: number;
  backButtonIconColor?: Pick<TextStyle, 'color'>;
  rightButtons?: readonly TopBarButton[];
  overlayStyle?: StyleProp<ViewStyle>;
  hideShadow?: boolean;
  /** A panel that the customer opens with the tab under the bar. */
  collapse?: { component: () => ReactNode; onToggle?: (isOpen: boolean) => void };
}

/** The route parameter `layout`: how its screen lies between the edges of the display. */
export interface LayoutParams {
  hasTabBar?: boolean;
  forceSafeAreaViewInset?: ZOVSafeAreaViewProps['forceInset'];
  backgroundColor?: string;
  statusBar?: { color?: string; barStyle?: 'dark-content' | 'light-content'; translucent?: boolean };
  /** Stands under the content, only where the top bar hides on scroll. */
  renderFooter?: () => ReactNode;
}

export interface ScreenParams {
  topBar?: TopBarParams;
  layout?: LayoutParams;
}

/** What the frame reads of a route. */
export interface FramedRoute {
  readonly name: string;
  readonly params?: ScreenParams | undefined;
}

export const TOP_BAR_HEIGHT = 55;
