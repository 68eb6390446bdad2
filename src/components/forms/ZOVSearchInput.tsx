/*
 * Sets up the text input for searching and turns its submit event into a call with the plain text;
 * the defaults for placeholder, focus and return key give way to the caller's props.
 */
import { createStyles, styleText } from '@/theme/createStyles';

import { ZOVTextInput, type ZOVTextInputProps } from './ZOVTextInput';

export interface ZOVSearchInputProps extends ZOVTextInputProps {
  onSubmit: (text: string) => void;
}

/** Search input without a border. */
export const ZOVSearchInput = ({
  placeholder = 'Digite aqui sua busca',
  placeholderTextColor = styleText('$tertiaryFontColor'),
  autoFocus = true,
  returnKeyType = 'search',
  onSubmit,
  sectionStyle,
  ...others
}: ZOVSearchInputProps) => (
  <ZOVTextInput
    {...others}
    placeholder={placeholder}
    placeholderTextColor={placeholderTextColor}
    autoFocus={autoFocus}
    returnKeyType={returnKeyType}
    onSubmitEditing={({ nativeEvent }) => onSubmit(nativeEvent.text)}
    sectionStyle={[styles.section, sectionStyle]}
  />
);

/**
 * Applied before the caller's `sectionStyle`, which can bring the border back.
 */
const styles = createStyles({ section: { borderBottomWidth: 0 } });
