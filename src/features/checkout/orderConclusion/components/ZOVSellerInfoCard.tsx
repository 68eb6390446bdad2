/*
 * Draws the card for one delivery. It first decides whether the delivery has an estimate in days
 * or a named delivery method, then gets the matching texts from two hooks, and finally chooses
 * between the department's name and the seller's name for the heading. The running store and the
 * brand settings are used only for the department's name.
 */
import { View } from 'react-native';

import settings from '#settings';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVEcomTypesEnum } from '@/core/enums/ZOVEcomTypesEnum';
import { ZOVEcomTypeTranslation } from '@/core/enums/ZOVEcomTypeTranslation';
import { getText } from '@/core/getText';
import { isOrderDeliveryTypeDriveThru } from '@/core/models/delivery';
import { StoreDeliveryModel } from '@/core/models/StoreDeliveryModel';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';
import { NALToggleService } from '@/core/toggles/NALToggleService';
import { useDeliveryEstimateTextProps } from '@/features/checkout/cart/useDeliveryEstimateTextProps';
import { useDeliveryCustomName } from '@/features/checkout/deliveryOptions/useDeliveryCustomName';
import { createStyles, styleText } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';

/**
 * The order data may lack a field or hold null, and the card accepts both.
 */
type Maybe<T> = T | null | undefined;

interface Props {
  /** Zero-based. */
  readonly index: number;
  readonly creationType: Maybe<string>;
  /** A text key or a name. */
  readonly sellerName: Maybe<string>;
  readonly orderNumber: string | number;
  /** True or the seller's id for another seller's order. */
  readonly isBasket3P: Maybe<boolean | string | number>;
  /** "DD/MM/YYYY" */
  readonly dayChoosed: Maybe<string>;
  readonly deliveryMethodName: Maybe<string>;
  readonly storeColor: StyleVariable;
  /** "HH:mm" */
  readonly initialHour?: Maybe<string>;
  readonly endHour?: Maybe<string>;
  /** In business days. */
  readonly intelipostDays?: Maybe<number>;
  /**
   * Its number of days takes precedence over intelipostDays unless it is zero or missing.
   */
  readonly sellerFreight?: Maybe<{ readonly sellerDeliveryEstimateDays?: Maybe<number> }>;
}

/**
 * Read once when the module loads, so a later change of the toggle doesn't alter the title.
 */
const arrivalTitle = NALToggleService.isActive()
  ? 'cart:delivery:new-delivery-estimate'
  : 'cart:delivery:delivery-estimate-with-colon';

/** One delivery of a placed purchase: seller, order number and delivery time. */
export function ZOVSellerInfoCard(props: Props) {
  const { index, sellerName, orderNumber, isBasket3P, dayChoosed, initialHour, endHour } = props;
  // The cast checks nothing. A value that the translations don't list finds no department, and the
  // heading falls back to sellerName.
  const creationType = props.creationType as ZOVEcomTypesEnum;
  const running = useAppSelector(selectCurrentRunning);
  // True for another seller's order, such as isBasket3P "casa", and also for CHECKOUT_CD_NAL,
  // where isBasket3P may be null.
  const isDynamicDelivery = !!isBasket3P || creationType === ZOVEcomTypesEnum.CHECKOUT_CD_NAL;
  const name = props.deliveryMethodName ?? '';
  // A drive-thru method is replaced by a store delivery model, so the card shows the title for
  // store pickup instead of the raw method name. The hook runs for dynamic deliveries too,
  // although their title doesn't use the result, because hooks can't be called conditionally.
  const deliveryName = useDeliveryCustomName(isOrderDeliveryTypeDriveThru(name) ? new StoreDeliveryModel() : { name });
  // The days are chosen with || and not ??, so an estimate of 0 counts as missing: 0 from the
  // seller and 5 in intelipostDays give 5.
  const when = useDeliveryEstimateTextProps({
    isDynamicDelivery,
    freightEstimateDays: props.sellerFreight?.sellerDeliveryEstimateDays || props.intelipostDays,
    selectedDeliveryDay: dayChoosed,
    selectedInitialHour: initialHour,
    selectedEndHour: endHour,
  });
  // Gives no name when no store is running or when the brand doesn't list the store, which lets
  // the ?? chain below go on to the next source.
  const nameIn = (brand: 'ru' | 'ke') => running && ZOVEcomTypeTranslation[brand][running]?.[creationType];
  // The smaller stores have the same names in both brands, but only "ru" lists them.
  const department = nameIn(settings.BRAND) ?? nameIn('ru');
  const color = { color: styleText(props.storeColor) };
  // Another seller's order is headed by the seller, an own order by the department: "Supermercado"
  // above "Vendido e entregue por Ruvena". The last line is left out when there is no delivery
  // time to show.
  return (
    <ZOVCard base style={styles.card}>
      <ZOVText
        v4
        textKey="payment:order-summary:delivery-number"
        textParams={{ deliveryNumber: index + 1 }}
        style={styles.small}
      />
      <ZOVTextBlock
        v4
        commonTextStyle={styles.text}
        texts={[
          { bold: true, textKey: isBasket3P ? sellerName : (department ?? sellerName) },
          { textKey: '  ' },
          {
            semiBold: true,
            textKey: 'payment:order-summary:order-number',
            textParams: { orderNumber },
            style: color,
          },
        ]}
      />
      <ZOVTextBlock
        v4
        commonTextStyle={styles.small}
        texts={[
          { textKey: 'cart:seller-card:sold-and-delivered-by' },
          { textKey: ' ' },
          { semiBold: true, textKey: sellerName, style: styles.name },
        ]}
      />
      <View style={styles.line} />
      <ZOVText v4 bold textKey={isDynamicDelivery ? arrivalTitle : deliveryName} style={styles.text} />
      {when && (
        <ZOVText v4 semiBold textKey={getText(when.textKey, when.textParams).trim()} style={[styles.text, color]} />
      )}
    </ZOVCard>
  );
}

const styles = createStyles({
  card: { padding: 16, gap: 4 },
  small: { fontSize: 13, lineHeight: 20, color: '$leadV2Colors' },
  text: { fontSize: 15, lineHeight: 22, color: '$graphiteV2Colors' },
  name: { color: '$graphiteV2Colors' },
  line: { height: 1, marginVertical: 8, backgroundColor: '$aluminumV2Colors' },
});
