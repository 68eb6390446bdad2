/*
 * Shows the number, size, total and date of an order, followed by cards for its remaining items.
 * Everything comes from the route parameters, so the page sends no request and has no loading or
 * error state. Pressing a card opens the detail of that item and hands the same order on, from
 * which this page can be opened again.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Header } from '../../design-system/Header';
import { Separator } from '../../design-system/Separator';
import { Text } from '../../design-system/Text';
import { OrbyThemeDefault } from '../../design-system/theme';
import { goBackOrHome, type PageProps, push } from '../../services/navigation';
import { fortmatedDateDDMMAA } from '../../utils/dates';
import { formatToThousand } from '../../utils/formatToThousand';
import { VoucherCard } from '../list/VoucherCard';
import type { Order } from '../records';

/**
 * Merges the route into the shared parameter map, which is what lets `PageProps<'OrderInfo'>` type
 * the parameters below.
 */
declare module '../../services/navigation' {
  interface RouteParams {
    OrderInfo: OrderInfoParams;
  }
}

interface OrderInfoParams {
  readonly order: Order;
  /** Id of the item from which the page was opened. */
  readonly TransactionPartnerID?: string;
}

/** Details of an order, and its other items. */
export function OrderInfoPage({ route: { params } }: PageProps<'OrderInfo'>) {
  const { order, TransactionPartnerID } = params;
  const { occOrderId, OrderNumber, totalItems, totalCurrencyAmount, CreationDate, Items } = order;
  // Leaves out the item the member came from. With ids A, B and C and the parameter B, cards for A
  // and C remain; without the parameter, each item that has an id is listed. A missing `Items`
  // gives an empty list, which also hides the heading.
  const others = (Items ?? []).filter((item) => item.TransactionPartnerID !== TransactionPartnerID);
  // `as const` keeps each row a pair of label and value, so the label can serve as the key; labels
  // therefore have to be unique.
  const details = [
    ['Nº do pedido', `#${occOrderId || OrderNumber}`],
    ['Quantidade de itens', totalItems],
    ['Valor total do pedido', `${formatToThousand(totalCurrencyAmount)} orby`],
    ['Data de realização', fortmatedDateDDMMAA(CreationDate)],
  ] as const;
  return (
    <View style={styles.page}>
      <Header titleCenter="Informações do pedido" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      <ScrollView>
        <View style={styles.details}>
          {details.map(([label, value]) => (
            <View key={label} accessible>
              <Text bold type="body2" colorName="grey5">
                {label}
              </Text>
              <Text>{value}</Text>
            </View>
          ))}
        </View>
        <Separator big />
        {others.length > 0 && (
          <Text bold type="h4" role="heading" colorName="secondary" style={styles.title}>
            Zure itens desse pedido
          </Text>
        )}
        {others.map((item, at) => (
          <VoucherCard
            key={item.TransactionPartnerID}
            description={item.Description ?? ''}
            imgUrl={item.VoucherImage}
            partner={item.PartnerName}
            lastItem={at === others.length - 1}
            // Pushed, so that "back" returns to the first item.
            onPress={() => push('VoucherDetail', { item, done: false, order })}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  details: { gap: 16, paddingHorizontal: 16, paddingVertical: 24 },
  title: { marginHorizontal: 16, marginTop: 24 },
});
