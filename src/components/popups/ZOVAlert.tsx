import type { ComponentType } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { TextParams } from '@/core/getText';

import { AlertBox } from './AlertBox';
import type { DefaultButtonProps } from './DefaultButton';

export interface ZOVAlertProps extends Omit<DefaultButtonProps, 'styles'> {
  isVisible?: boolean | undefined;
  title?: string | undefined;
  text?: string | undefined;
  /** For the text; the title takes none. */
  textParams?: TextParams | undefined;
  /** Stands between the text and the actions. */
  CustomComponent?: ComponentType | undefined;
  alertStyle?: StyleProp<ViewStyle> | undefined;
  alertBodyStyle?: StyleProp<TextStyle> | undefined;
  alertDescriptionStyle?: StyleProp<TextStyle> | undefined;
  /** Shows also over the modals that are open. */
  isAboveAll?: boolean | undefined;
}

/** A question or a message that waits for one of its actions. Most are never asked: until then nothing of them loads. */
export const ZOVAlert = ({ isVisible = false, ...alert }: ZOVAlertProps) =>
  isVisible ? <AlertBox {...alert} /> : null;
