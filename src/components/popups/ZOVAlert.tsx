import type { ComponentType } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { TextParams } from '@/core/getText';

import { AlertBox } from './AlertBox';
import type { DefaultButtonProps } from './DefaultButton';

export interface ZOVAlertProps extends Omit<DefaultButtonProps, 'styles'> {
  isVisible?: boolean | undefined;
  title?: string | undefined;
  text?: string | undefined;
  /** Params of `text`; `title` has none. */
  textParams?: TextParams | undefined;
  /** Shown between the text and the buttons. */
  CustomComponent?: ComponentType | undefined;
  alertStyle?: StyleProp<ViewStyle> | undefined;
  alertBodyStyle?: StyleProp<TextStyle> | undefined;
  alertDescriptionStyle?: StyleProp<TextStyle> | undefined;
  /** Shows the alert above open modals, too. */
  isAboveAll?: boolean | undefined;
}

/** Alert with buttons. Its content mounts when it is first shown. */
export const ZOVAlert = ({ isVisible = false, ...alert }: ZOVAlertProps) =>
  isVisible ? <AlertBox {...alert} /> : null;
