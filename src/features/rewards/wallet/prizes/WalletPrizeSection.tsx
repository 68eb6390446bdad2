/*
 * Lists redeemed prizes as rows that open their detail page, or shows a gift icon with a short
 * text when there are none.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { WalletPrizeList } from '@/core/models/WalletPrizeList';
import { pushToWalletPrizeDetail } from '@/core/navigation/walletStack';
import { createStyles } from '@/theme/createStyles';

import { ZOVCardPrize } from './ZOVCardPrize';

export function WalletPrizeSection({ prizes }: { prizes?: readonly WalletPrizeList[] }) {
  // A missing list and an empty one are treated alike.
  if (!prizes?.length) {
    return (
      <View style={styles.empty}>
        <ZOVIcon name="gift" size={40} style={styles.icon} />
        <ZOVText v4 center textKey="wallet:no-prizes" style={styles.text} />
      </View>
    );
  }
  // Returns the rows without a wrapper, so the parent lays them out. The id serves as React key
  // and must be unique within the list; together with the type it also tells the detail page which
  // prize to open.
  return prizes.map(({ id, name, value, image, type, currency }) => (
    <View key={id} style={styles.prize}>
      <ZOVCardPrize
        title={name}
        price={value}
        imageURI={image}
        currency={currency}
        featured={false}
        onPress={() => pushToWalletPrizeDetail(id, type)}
      />
    </View>
  ));
}

const styles = createStyles({
  empty: { alignItems: 'center', gap: 8, padding: 20, borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
  icon: { color: '$lightGrayV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  prize: { borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
});
