import { ZOVFloatedFormInput } from '@/components/fields/ZOVFloatedFormInput';
import { ZOVTextFormInput, type ZOVTextFormInputProps } from '@/components/fields/ZOVTextFormInput';
import { sheet, styleText } from '@/theme/sheet';

/** A text field of the customer's forms, whose longest label fits a narrow phone. */
export const FormField = (props: ZOVTextFormInputProps) => (
  <ZOVTextFormInput v4 labelStyle={styles.label} focusedLabelStyle={styles.raised} {...props} />
);

/** The same with a mark once the customer has put in a good value. */
export const MarkedField = (props: ZOVTextFormInputProps) => (
  <ZOVFloatedFormInput
    v4
    iconColor={styleText('$supportColorPositiveV2Colors')}
    onBlurColor={styleText('$primaryFontColor')}
    labelStyle={styles.label}
    focusedLabelStyle={styles.raised}
    {...props}
  />
);

const styles = sheet({ label: { fontSize: 17 }, raised: { fontSize: 14 } });
