import { ZOVFloatedFormInput } from '@/components/forms/ZOVFloatedFormInput';
import { ZOVTextFormInput, type ZOVTextFormInputProps } from '@/components/forms/ZOVTextFormInput';
import { useForm } from '@/core/form/Form';
import { selectFieldValue } from '@/core/form/selectors';
import { useAppSelector } from '@/core/state';
import { sheet, styleText } from '@/theme/sheet';

/** A text field of the customer's forms, whose longest label fits a narrow phone. */
export const FormField = (props: ZOVTextFormInputProps) => (
  <ZOVTextFormInput v4 labelStyle={styles.label} focusedLabelStyle={styles.raised} {...props} />
);

/** The same with a mark once the customer has put in a good value. */
export function MarkedField(props: ZOVTextFormInputProps) {
  const { name: form } = useForm();
  const isEmpty = useAppSelector((state) => !selectFieldValue(state, form, props.name));
  return (
    <ZOVFloatedFormInput
      v4
      iconColor={styleText('$supportColorPositiveV2Colors')}
      onBlurColor={styleText('$primaryFontColor')}
      labelStyle={styles.label}
      focusedLabelStyle={styles.raised}
      {...(isEmpty && { rightIconIfValid: null })}
      {...props}
    />
  );
}

const styles = sheet({ label: { fontSize: 17 }, raised: { fontSize: 14 } });
