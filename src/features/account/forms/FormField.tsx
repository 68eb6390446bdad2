import { useWindowDimensions } from 'react-native';

import { ZOVFloatedFormInput } from '@/components/forms/ZOVFloatedFormInput';
import { ZOVTextFormInput, type ZOVTextFormInputProps } from '@/components/forms/ZOVTextFormInput';
import { useForm } from '@/core/form/Form';
import { selectFieldValue } from '@/core/form/selectors';
import { useAppSelector } from '@/core/state';
import { choiceColor } from '@/theme/choiceColor';
import { createStyles, styleText } from '@/theme/createStyles';

const NARROW = 360;

/** Returns smaller label styles on narrow phones, so that the longest label fits. */
const useLabelStyles = () =>
  useWindowDimensions().width < NARROW
    ? { labelStyle: styles.narrow, focusedLabelStyle: styles.narrowRaised }
    : { labelStyle: styles.label, focusedLabelStyle: styles.raised };

/** Text field of the account's forms. */
export const FormField = (props: ZOVTextFormInputProps) => <ZOVTextFormInput v4 {...useLabelStyles()} {...props} />;

/** Text field with a check mark once its value is valid. */
export function MarkedField(props: ZOVTextFormInputProps) {
  const { name: form } = useForm();
  const labelStyles = useLabelStyles();
  const isEmpty = useAppSelector((state) => !selectFieldValue(state, form, props.name));
  return (
    <ZOVFloatedFormInput
      v4
      iconColor={styleText(choiceColor)}
      onBlurColor={styleText('$primaryFontColor')}
      {...labelStyles}
      {...(isEmpty && { rightIconIfValid: null })}
      {...props}
    />
  );
}

const styles = createStyles({
  label: { fontSize: 17 },
  raised: { fontSize: 14 },
  narrow: { fontSize: 15 },
  narrowRaised: { fontSize: 13 },
});
