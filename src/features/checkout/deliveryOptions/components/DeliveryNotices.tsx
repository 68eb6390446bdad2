/*
 * Notices for the delivery screen: a warning for an address without deliveries, and a text about a
 * delivery that starts soon. The first is plain output, and its caller decides when it appears.
 * The second reads options, settings and loading state itself and draws nothing until all its
 * conditions hold.
 */
import { View } from 'react-native';

import { ZOVInfo } from '@/components/popups/ZOVInfo';
import { ZOVHTMLTextBlock } from '@/components/text/ZOVHTMLTextBlock';
import { useAppSelector } from '@/core/state';
import { selectIsAddressLoading } from '@/features/checkout/address/selectors';
import { createStyles } from '@/theme/createStyles';

import { FOR_NOW } from '../deliveryNames';
import { selectAreOptionsLoading } from '../selectors';
import { selectDeliverySettings } from '../settings';
import { minutesUntil } from './deliveryTimes';

/**
 * The limit itself is excluded: with 59 minutes left the notice appears, with 60 it doesn't.
 */
const SOON_MINUTES = 60;

const Warning = ({ text }: { readonly text: string }) => (
  <ZOVInfo v4 icon="info" description={text} wrapperStyle={styles.warning} textStyle={styles.text} />
);

/** Shown when nothing is delivered to the customer's address. */
export const OutOfAreaNotice = ({ more }: { readonly more?: string | undefined }) => (
  <View style={styles.warnings}>
    <Warning text="delivery:zip-code-out-of-range:text" />
    {more && <Warning text={more} />}
  </View>
);

/** Information about a delivery that starts within an hour. */
export function ForNowNotice() {
  const option = useAppSelector(({ deliveryOptionsSelect }) =>
    deliveryOptionsSelect.options.find(({ name }) => name === FOR_NOW),
  );
  // The settings may lack this entry; infoText is then undefined and the notice stays away.
  const { infoText } = useAppSelector(selectDeliverySettings).forNow ?? {};
  // Appears together with the options, which it would move otherwise.
  const isWaiting = useAppSelector((state) => selectAreOptionsLoading(state) || selectIsAddressLoading(state));
  // The comparison is negated instead of written as >=, because it then also hides the notice when
  // the minutes are NaN.
  if (isWaiting || !infoText || !(minutesUntil(option?.ini) < SOON_MINUTES)) return null;
  return (
    <View style={styles.notice}>
      <ZOVHTMLTextBlock elements={[infoText]} style={{ p: styles.small, b: [styles.small, styles.bold] }} />
    </View>
  );
}

const styles = createStyles({
  warnings: { padding: 16, gap: 8 },
  warning: { backgroundColor: '$silverV2Colors' },
  text: { fontSize: 14, lineHeight: 20 },
  small: { fontSize: 11, lineHeight: 16 },
  bold: { fontFamily: '$primaryFontBoldV2Fonts' },
  notice: { marginTop: 12, padding: 12, borderRadius: 8, backgroundColor: '$silverV2Colors' },
});
