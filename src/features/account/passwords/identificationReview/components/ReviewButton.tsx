import {
  ZOVFooterButtonWithIcon,
  type ZOVFooterButtonWithIconProps,
} from '@/components/screen/ZOVFooterButtonWithIcon';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

/** Button to the next step. */
export const ReviewButton = (props: ZOVFooterButtonWithIconProps) => (
  <ZOVFooterButtonWithIcon
    {...props}
    rightIcon="chevron-right"
    wrapperStyle={styles.band}
    containerStyle={styles.button}
    styleButtonDisabled={props.isLoading ? styles.button : styles.disabled}
    textStyle={props.disabled && styles.disabledText}
    iconStyle={props.disabled && styles.disabledText}
    textProps={{ v4: true, semiBold: true }}
  />
);

const styles = createStyles({
  // Same height and grey as the buttons of the previous steps.
  band: { minHeight: 80, paddingHorizontal: PAGE_MARGIN },
  button: { paddingVertical: 0, backgroundColor: '$primaryColorV2Colors' },
  disabled: { backgroundColor: brandSelect({ ru: '$quartzColorV2Colors', ke: '$silverV2Colors' }) },
  disabledText: { color: brandSelect({ ru: '$ghostColorV2Colors', ke: '$lightGrayV2Colors' }) },
});
