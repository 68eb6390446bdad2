/*
 * Draws one receipt of the list as a button with its value, day, store, address and whether the
 * digital receipt is available. The texts are put together first, and parts the receipt lacks are
 * left out along with their separators. What a press does is up to the parent.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { getText } from '@/core/getText';
import type { Coupon } from '@/core/models/Coupon';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import { dayjs } from '@/utils/dayjs';

import { amount } from '../amount';

interface Props {
  readonly coupon: Coupon;
  readonly onPress: () => void;
}

export function ReceiptRow({ coupon: { total, date, store, enableReceipt }, onPress }: Props) {
  // Affects only the wording and its colour: a row without a digital receipt can still be pressed.
  const status = enableReceipt ? 'tax-coupon:list:card:status:available' : 'tax-coupon:list:card:status:not-available';
  // Empty parts are dropped before joining: the city "Campinas" with the uf "SP" gives
  // "Campinas/SP", and without the uf just "Campinas".
  const place = [store.city, store.uf].filter(Boolean).join('/');
  // With no street the address is the place alone, without a leading dash. If everything is
  // missing it is "", and the line isn't drawn.
  const address = [store.address, place].filter(Boolean).join(' - ');
  // Already a finished text with the label in front, although it is passed on as a textKey below.
  const day = `${getText('tax-coupon:list:card:date')}${dayjs(date).format(ZOVDateFormatEnum.DATE_DMY)}`;
  return (
    <ZOVTouchable
      onPress={onPress}
      // Without a label, screen readers read the row's texts.
      role="button"
      activeOpacity={0.6}
      style={styles.row}
    >
      <View style={styles.words}>
        <ZOVText
          v4
          semiBold
          textKey="tax-coupon:list:card:value"
          textParams={{ value: amount(total) }}
          style={styles.value}
        />
        <ZOVText v4 textKey={day} style={styles.text} />
        {!!store.name && (
          <ZOVText v4 textKey={`${getText('tax-coupon:list:card:store')}${store.name}`} style={styles.text} />
        )}
        {!!address && <ZOVText v4 textKey={address} style={styles.text} />}
        <ZOVText
          v4
          semiBold
          textKey={status}
          style={[styles.text, enableReceipt ? styles.available : styles.unavailable]}
        />
      </View>
      <ZOVIcon name="chevron-right" size={28} style={styles.chevron} />
    </ZOVTouchable>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    paddingRight: 12,
    paddingLeft: 26,
    borderBottomWidth: 1,
    borderBottomColor: '$aluminumV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  words: { flex: 1 },
  value: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  available: { color: brandSelect({ ru: '$primaryDarkColorV2Colors', ke: '$secondaryColorV2Colors' }) },
  unavailable: { color: '$errorRed' },
  chevron: { color: brandSelect({ ru: '$primaryColorV2Colors', ke: '$secondaryColorV2Colors' }) },
});
