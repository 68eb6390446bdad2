import { StyleSheet } from 'react-native';

import { NewPrice, OldPrice, type ProductPrices } from './ProductPrices';

/** A product's prices before and after a promotion, for a column. */
export const ZOVVerticalProductPricePromotion = ({ from, to }: ProductPrices) => (
  <>
    {!!from && !!to && from !== to && <OldPrice from={from} />}
    <NewPrice from={from} to={to} style={styles.last} />
  </>
);

const styles = StyleSheet.create({ last: { marginTop: 'auto' } });
