/*
 * Lists the bag's items below a heading and converts each one to the props of ProductItem. An
 * empty bag leaves just the heading.
 */
import { StyleSheet, View } from 'react-native';

import { ProductItem } from '../components/ProductItem';
import { variantSummary } from '../components/variantSummary';
import { Text } from '../design-system/Text';
import { useApiConfig } from '../providers/ApiConfigProvider';
import type { BagItem } from '../store/bag';

export function BagSummary({ items }: { readonly items: readonly BagItem[] }) {
  const { productsUrl } = useApiConfig().config;
  // The image address is productsUrl joined directly to the item's path, and undefined if the item
  // has no image, so that the prefix is never passed alone. Number turns a quantity of "2" into 2.
  // The last of three items is the one at index 2.
  return (
    <View style={styles.section}>
      <Text bold type="h4" colorName="secondary" role="heading" style={styles.title}>
        Resumo da sacola
      </Text>
      {items.map((item, index) => (
        <ProductItem
          key={item.commerceItemId}
          imgUrl={item.primaryThumbImageURL ? productsUrl + item.primaryThumbImageURL : undefined}
          seller={item.partnerName}
          displayName={item.displayName}
          variantText={variantSummary(item.variant)}
          quantity={Number(item.quantity)}
          amount={item.amount}
          lastItem={index === items.length - 1}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 24 },
  title: { marginHorizontal: 16, marginBottom: 8 },
});
