import { ZOVIcon } from '@/components/text/ZOVIcon';
import { styleText } from '@/theme/sheet';

/** Marks the screens of the payment as a safe place. */
export const ZOVPaymentSecurityHeaderIcon = () => (
  <ZOVIcon name="safe_environment_outline" size={24} color={styleText('$leadV2Colors')} />
);
