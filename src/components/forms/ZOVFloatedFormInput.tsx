import type { ColorValue } from 'react-native';

import { styleText } from '@/theme/createStyles';

import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVTextFormInput, type ZOVTextFormInputProps } from './ZOVTextFormInput';

export interface ZOVFloatedFormInputProps extends ZOVTextFormInputProps {
  /** Colour of the icon for a valid value. */
  iconColor?: ColorValue;
  marginRightIcon?: number;
}

/** Text field of a form, with an icon for a valid value. */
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
