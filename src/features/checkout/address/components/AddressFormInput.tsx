import { ZOVFloatedFormInput, type ZOVFloatedFormInputProps } from '@/components/forms/ZOVFloatedFormInput';
import { selectFieldValue } from '@/core/form/selectors';
import { useAppSelector } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';

import { ADDRESS_FORM } from '../saved/addressForm';

/** Text field of the address form. Valid fields get a check mark; those that the postal code fills are grey. */
export function AddressFormInput({ editable = true, ...others }: ZOVFloatedFormInputProps) {
  const isEmpty = useAppSelector((state) => !selectFieldValue(state, ADDRESS_FORM, others.name));
  return (
    <ZOVFloatedFormInput
      v4
      autoCapitalize="words"
      editable={editable}
      onFocusColor={styleText('$primaryFontColor')}
      onBlurColor={styleText('$primaryFontColor')}
      labelStyle={styles.label}
      focusedLabelStyle={styles.raised}
      {...((isEmpty || !editable) && { rightIconIfValid: null })}
      {...others}
    />
  );
}

const styles = createStyles({ label: { fontSize: 18 }, raised: { fontSize: 14 } });
