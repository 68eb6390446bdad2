import { ZOVIcon } from '@/components/text/ZOVIcon';
import { styleText } from '@/theme/createStyles';

/** Shows that the payment screens are secure. */
export const ZOVPaymentSecurityHeaderIcon = () => (
  <ZOVIcon name="safe_environment_outline" size={24} color={styleText('$leadV2Colors')} />
);
