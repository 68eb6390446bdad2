import {
  ZOVFooterButtonWithIcon,
  type ZOVFooterButtonWithIconProps,
} from '@/components/screen/ZOVFooterButtonWithIcon';
import { sheet } from '@/theme/sheet';

/** Leads to the next step of the review. */
export const ReviewButton = (props: ZOVFooterButtonWithIconProps) => (
  <ZOVFooterButtonWithIcon
    {...props}
    rightIcon="chevron-right"
    wrapperStyle={styles.band}
    containerStyle={styles.button}
    textProps={{ v4: true, semiBold: true }}
  />
);

const styles = sheet({
  band: { paddingHorizontal: 24 },
  button: { backgroundColor: '$primaryColorV2Colors' },
});
