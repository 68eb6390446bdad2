/*
 * Bundles a press handler, a picture and its accessibility label. All three are required
 * constructor arguments assigned directly, so the fields need no defaults and bind isn't called.
 */
import type { ImageSourcePropType } from 'react-native';

import { BaseModel } from './BaseModel';

/** Picture button on a home screen. */
export class HomeImageButtonModel extends BaseModel {
  onPress: () => void;
  imageButton: ImageSourcePropType;
  accessibilityLabel: string;

  constructor(onPress: () => void, imageButton: ImageSourcePropType, accessibilityLabel: string) {
    super();
    this.onPress = onPress;
    this.imageButton = imageButton;
    this.accessibilityLabel = accessibilityLabel;
  }
}
