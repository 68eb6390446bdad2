import { StyleSheet, View } from 'react-native';

import { NewPrice, OldPrice, type ProductPrices } from './ProductPrices';

/** Old and new price of a product in one line. */
export const ZOVHorizontalProductPricePromotion = ({ from, to }: ProductPrices) => (
  <View style={styles.line}>
    {!!from && <OldPrice from={from} />}
    <NewPrice from={from} to={to} />
  </View>
);

const styles = StyleSheet.create({
  // In a narrow card the new price wraps to a line of its own.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 5 },
});
