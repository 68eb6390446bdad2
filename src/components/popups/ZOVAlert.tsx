import type { ComponentType } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { TextParams } from '@/core/getText';

import { AlertBox } from './AlertBox';
import type { DefaultButtonProps } from './DefaultButton';

export interface ZOVAlertProps extends Omit<DefaultButtonProps, 'styles'> {
  isVisible?: boolean | undefined;
  title?: string | undefined;
  text?: string | undefined;
  /** Params of the text; the title has none. */
  textParams?: TextParams | undefined;
  /** Stands between the text and the actions. */
  CustomComponent?: ComponentType | undefined;
  alertStyle?: StyleProp<ViewStyle> | undefined;
  alertBodyStyle?: StyleProp<TextStyle> | undefined;
  alertDescriptionStyle?: StyleProp<TextStyle> | undefined;
  /** Shows also over the modals that are open. */
  isAboveAll?: boolean | undefined;
}

/** An alert with actions. Its content loads when it is first shown. */
export const ZOVAlert = ({ isVisible = false, ...alert }: ZOVAlertProps) =>
  isVisible ? <AlertBox {...alert} /> : null;
