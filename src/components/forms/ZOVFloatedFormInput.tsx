import type { ColorValue } from 'react-native';

import { styleText } from '@/theme/sheet';

import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVTextFormInput, type ZOVTextFormInputProps } from './ZOVTextFormInput';

export interface ZOVFloatedFormInputProps extends ZOVTextFormInputProps {
  /** Of the mark that shows a good value. */
  iconColor?: ColorValue;
  marginRightIcon?: number;
}

/** A form's text field that marks a good value. */
export const ZOVFloatedFormInput = ({
  iconColor = styleText('$primaryColor'),
  marginRightIcon = 0,
  onBlurColor = styleText('$secondaryFontColor'),
  ...others
}: ZOVFloatedFormInputProps) => (
  <ZOVTextFormInput
    autoCorrect={false}
    onBlurColor={onBlurColor}
    rightIconIfValid={
      <ZOVIcon
        name="check"
        size={30}
        color={iconColor}
        accessibilityLabel="accessibility:input:valid"
        style={{ marginRight: marginRightIcon }}
      />
    }
    {...others}
  />
);
