/*
 * Shows the offers of a product in one of three forms, chosen by the number of sellers: a sold-out
 * card for none, a plain card for one, and a radio group for several. In the last two forms
 * `SellerBuyBox` renders the offer itself, with the props shared by all sellers passed through
 * unchanged. The selection isn't kept here: the parent owns the index and hears of a press through
 * `setCheckedSeller`.
 */
import { View } from 'react-native';

import { ZOVRadioButtonGroup } from '@/components/forms/ZOVRadioButtonGroup';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import type { SellInfo } from '@/core/models/CategoryProduct';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { type BuyBoxProps, SellerBuyBox } from './SellerBuyBox';

interface Props extends BuyBoxProps {
  /**
   * Undefined counts as an empty list and so shows the sold-out card.
   */
  readonly sellInfos: readonly SellInfo[] | undefined;
  /**
   * Index into `sellInfos`, not a seller's id. The options are mapped one to one in the same
   * order, so filtering or sorting them here would select the wrong seller.
   */
  readonly checkedSeller?: number;
  readonly setCheckedSeller?: (index: number) => void;
}

/** Offers of all sellers. With several sellers, only the selected one is expanded. */
export function BuyBox({ sellInfos = [], checkedSeller = 0, setCheckedSeller, ...common }: Props) {
  // Taking the first element also narrows its type, so the single-seller branch needs no further
  // check.
  const [first] = sellInfos;
  if (!first) {
    return (
      <ZOVCard base style={styles.box}>
        <ZOVText v4 semiBold center uppercase textKey="common:out-of-stock" style={styles.soldOut} />
      </ZOVCard>
    );
  }
  // A lone seller has nothing to be chosen from, so there is no radio row, and `isOneSeller` tells
  // the offer that no row above it shows the name and price.
  if (sellInfos.length === 1) {
    return (
      <ZOVCard base style={styles.box}>
        <SellerBuyBox {...common} seller={first} isOneSeller />
      </ZOVCard>
    );
  }
  // The row of a closed seller carries name and price; the open one hides the price there because
  // its own offer follows.
  return (
    <ZOVRadioButtonGroup
      options={sellInfos.map((seller) => ({
        title: seller.name ?? '',
        secondTitle: Money.reais(seller.sellPrice),
        children: (
          <View style={styles.hanging}>
            <SellerBuyBox {...common} seller={seller} isOneSeller={false} />
          </View>
        ),
      }))}
      checkedIndex={checkedSeller}
      accessibilityLabel="accessibility:sellers"
      onOptionPressed={setCheckedSeller}
      showOnlyChildrenActive
      hideSecondTitleOnActive
      containerStyle={styles.sellers}
      ItemContainerComponentStyle={styles.seller}
      itemActiveContainerStyle={styles.openSeller}
      optionTextStyle={styles.sellerName}
      secondOptionTextStyle={styles.sellerPrice}
    />
  );
}

/**
 * The open row and the offer hanging below it look like one card: the row loses its bottom corners
 * and shadow, and the offer rounds only its bottom corners.
 */
const styles = createStyles({
  box: { padding: 16 },
  soldOut: { fontSize: 18, lineHeight: 24, color: '$leadV2Colors' },
  // Takes back the first seller's margin.
  sellers: { marginTop: -8 },
  seller: {
    minHeight: 73,
    marginTop: 8,
    paddingLeft: 16,
    paddingRight: 6,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.06)',
  },
  openSeller: { minHeight: 44, borderBottomLeftRadius: 0, borderBottomRightRadius: 0, boxShadow: 'none' },
  hanging: {
    // Keeps the price where it was while the product loaded, which is its place with a single seller.
    marginTop: -8,
    padding: 16,
    paddingTop: 0,
    borderBottomLeftRadius: '$defaultBorderRadiusV2Borders',
    borderBottomRightRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
    // No shadow at the top edge, which joins the seller's row.
    boxShadow: '0 4px 4px -3px rgba(0, 0, 0, 0.1)',
  },
  sellerName: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  sellerPrice: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
});
