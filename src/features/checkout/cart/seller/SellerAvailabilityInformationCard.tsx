/*
 * Warning row with an icon and a text about unavailable products, worded by whether the basket
 * belongs to another seller. One text feeds both the visible block and the label for screen
 * readers.
 */
import { View } from 'react-native';

import { ZOVHTMLTextBlock } from '@/components/text/ZOVHTMLTextBlock';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { getText } from '@/core/getText';
import type { Basket } from '@/core/models/Basket';
import { IS_RU } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import { normalizeHtmlText } from '@/utils/texts';

import { withSellerContext } from '../contexts';

/**
 * A missing basket, or one without `sellerId`, counts as the store's own and gets the `1p` text.
 */
const select = (basket: Basket | undefined) => ({ isOther: !!basket?.sellerId });

/** Shown when none of the basket's products can be bought. */
export const SellerAvailabilityInformationCard = withSellerContext<ReturnType<typeof select>>(function Availability({
  isOther,
}) {
  // The text is rendered as HTML, so the label takes it through `normalizeHtmlText` first.
  const text = getText(isOther ? 'cart:unavailable-products:alert:3p' : 'cart:unavailable-products:alert:1p');
  return (
    <View accessible accessibilityLabel={normalizeHtmlText(text)} style={styles.row}>
      <ZOVIcon name="alert" size={24} style={styles.icon} />
      <View style={styles.texts}>
        <ZOVHTMLTextBlock elements={[`<p>${text}</p>`]} style={{ p: styles.text, b: styles.bold }} />
      </View>
    </View>
  );
}, select);

/**
 * `texts` takes the width beside the icon, so a long text wraps there.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { color: '$warningDefaultColor' },
  texts: { flex: 1 },
  text: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  bold: { fontSize: 12, lineHeight: 16, fontWeight: IS_RU ? '600' : '500', color: '$graphiteV2Colors' },
});
