import { StyleSheet } from 'react-native';

import { NewPrice, OldPrice, type ProductPrices } from './ProductPrices';

/** Old and new price of a product below each other. */
export const ZOVVerticalProductPricePromotion = ({ from, to }: ProductPrices) => (
  <>
    {!!from && !!to && from !== to && <OldPrice from={from} />}
    <NewPrice from={from} to={to} style={styles.last} />
  </>
);

const styles = StyleSheet.create({ last: { marginTop: 'auto' } });
