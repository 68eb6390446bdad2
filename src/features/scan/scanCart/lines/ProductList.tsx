/*
 * Draws a heading and a card for each group of lines, with a rule between neighbours. The order is
 * that of the keys in `products`, so it is decided where the groups are built. The group's key is
 * also the heading's text, and a `sku` must be unique within its group.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

import type { GroupedLines } from '../CartReducer';
import { ZOVScanCardProduct } from './ZOVScanCardProduct';

/** The cart's lines, those of the coffee counter first. */
export const ProductList = ({ products }: { readonly products: GroupedLines }) =>
  Object.entries(products).map(([group, lines]) => (
    <View key={group}>
      <ZOVText v4 semiBold uppercase accessibilityRole="header" textKey={group} style={styles.heading} />
      <ZOVCard base style={styles.card}>
        {lines.map((line, at) => (
          <Fragment key={line.sku}>
            {at > 0 && <View style={styles.rule} />}
            <ZOVScanCardProduct product={line} />
          </Fragment>
        ))}
      </ZOVCard>
    </View>
  ));

/**
 * The card has no vertical padding because the lines bring their own.
 */
const styles = createStyles({
  heading: { marginTop: 8, marginBottom: 8, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  card: { marginBottom: 16, paddingVertical: 0 },
  rule: { height: 1, marginHorizontal: 16, backgroundColor: '$aluminumV2Colors' },
});
