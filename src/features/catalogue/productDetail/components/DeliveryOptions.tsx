import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVContainedInput } from '@/components/forms/ZOVContainedInput';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVSellTypeEnum } from '@/core/enums/ZOVSellTypeEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectAddress } from '@/features/checkout/address/selectors';
import { ZOVDeliveryOnlyLabel } from '@/features/checkout/deliveryOptions/components/ZOVDeliveryOnlyLabel';
import { useIsDriveThruDelivery } from '@/features/checkout/deliveryOptions/useIsDriveThruDelivery';
import {
  fetchProductScheduleOption1P,
  fetchProductScheduleOption3P,
  fetchProductScheduleOptionCDNal,
} from '@/features/checkout/schedule/actions';
import { selectIsQuotingProduct, selectProductQuotes } from '@/features/checkout/schedule/selectors';
import type { SellInfo } from '@/models/CategoryProduct';
import { sheet } from '@/theme/sheet';
import { cepMask } from '@/utils/masks';

import { DeliveryOptionsResult } from './DeliveryOptionsResult';

const FIELD_LENGTH = 9;
const ZIP_CODE_LENGTH = 8;

interface Props {
  readonly sellType: SellInfo['sellType'];
  readonly sellerId: SellInfo['sellerId'];
  readonly sellerName: SellInfo['name'];
  readonly storeId: SellInfo['storeId'];
  readonly productId: number;
  readonly productIsNal: boolean;
  readonly productFromCDNal?: boolean;
  readonly productQuantityInCart: number;
  readonly isLoading?: boolean | undefined;
  /** Marketplace sellers are asked before the customer does. */
  readonly deliveryOptions3PCallAPIWhenOpenScreen?: boolean | undefined;
}

/** What it costs and how long it takes to bring one seller's offer to a postal code. */
export function DeliveryOptions({
  sellType,
  sellerId,
  sellerName,
  storeId,
  productId,
  productIsNal,
  productFromCDNal = false,
  productQuantityInCart,
  isLoading = false,
  deliveryOptions3PCallAPIWhenOpenScreen = false,
}: Props) {
  const dispatch = useAppDispatch();
  const isPickUp = useIsDriveThruDelivery();
  const addressZipCode = useAppSelector(selectAddress)?.zipCode;
  const quotes = useAppSelector(selectProductQuotes);
  const isQuoting = useAppSelector(selectIsQuotingProduct);
  /** Nothing until the customer types: then the address's counts. */
  const [typed, setTyped] = useState<string>();
  const cepText = typed ?? addressZipCode ?? '';
  const isOwn = sellType?.toUpperCase() === ZOVSellTypeEnum.ZOV;
  const [isConfirmed, setIsConfirmed] = useState(false);
  const [isAsked, setIsAsked] = useState(false);
  // The quote that runs may be that of the seller who was open before.
  const mayBeAsked = isOwn || deliveryOptions3PCallAPIWhenOpenScreen || isConfirmed;
  if (isQuoting && mayBeAsked && !isAsked) setIsAsked(true);

  const quoteId = isOwn ? storeId : sellerId;
  const quote = quotes.find(({ id }) => id != null && String(id) === String(quoteId));

  function ask(cep: string, isAutomatic: boolean) {
    const zipCode = cep.replace('-', '');
    if (zipCode.length !== ZIP_CODE_LENGTH) return;
    const products = (quantity: number) => [{ id: productId, quantity }];
    if (isOwn && productFromCDNal) {
      const quantity = productQuantityInCart || 1;
      dispatch(fetchProductScheduleOptionCDNal({ zipCode, storeId: storeId ?? '', products: products(quantity) }));
    } else if (isOwn) {
      dispatch(fetchProductScheduleOption1P({ zipCode, storeId: storeId ?? undefined, isNal: productIsNal }));
    } else {
      if (isAutomatic && !deliveryOptions3PCallAPIWhenOpenScreen) return;
      dispatch(
        fetchProductScheduleOption3P({ zipCode, sellerId: sellerId ?? '', products: products(productQuantityInCart) }),
      );
    }
  }

  const confirm = () => {
    setIsConfirmed(true);
    ask(cepMask(cepText), false);
  };

  const askForAddress = useEffectEvent(() => {
    if (typed === undefined) ask(cepText, true);
  });
  // The store brings any quantity for the same price: its freight counts for the whole purchase.
  const quotedQuantity = isOwn && !productFromCDNal ? 0 : productQuantityInCart;
  useEffect(
    () => askForAddress(),
    [
      addressZipCode,
      sellType,
      sellerId,
      storeId,
      productId,
      productIsNal,
      productFromCDNal,
      deliveryOptions3PCallAPIWhenOpenScreen,
      quotedQuantity,
    ],
  );

  // A change of the delivery forgets all quotes, also the one that is shown.
  const isAnswered = useRef(false);
  const askAgain = useEffectEvent(() => {
    isAnswered.current = false;
    ask(cepMask(cepText), false);
  });
  useEffect(() => {
    if (quote) isAnswered.current = true;
    else if (isAnswered.current && !isLoading) askAgain();
  }, [quote, isLoading]);

  return (
    <View style={styles.section}>
      <ZOVText
        v4
        semiBold
        accessibilityRole="header"
        textKey="delivery-options:cep-input-header:calculate-freight"
        style={styles.title}
      />
      <View style={styles.row}>
        <ZOVContainedInput
          value={cepMask(cepText)}
          onChangeText={setTyped}
          onSubmitEditing={confirm}
          accessibilityLabel="CEP"
          inputMode="numeric"
          maxLength={FIELD_LENGTH}
          containerStyle={styles.field}
          inputStyle={styles.input}
        />
        <ZOVButton
          secondary
          large
          text="alert:confimation"
          onPress={confirm}
          containerStyle={styles.button}
          textStyle={styles.buttonText}
        />
      </View>
      {isPickUp && productFromCDNal && (
        <View style={styles.deliveryOnly}>
          <ZOVIcon name="truck" size={20} style={styles.truck} />
          <ZOVDeliveryOnlyLabel />
        </View>
      )}
      {isAsked && (
        <DeliveryOptionsResult
          options={quote?.optionsSchedule}
          sellerName={sellerName}
          isLoading={isLoading}
          isOwn={isOwn}
          isNal={productIsNal}
        />
      )}
    </View>
  );
}

const styles = sheet({
  section: { marginTop: 16, paddingTop: 16, borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  row: { height: 64, flexDirection: 'row', alignItems: 'center' },
  field: {
    flex: 1,
    height: 48,
    paddingHorizontal: 16,
    borderRadius: 0,
    borderTopLeftRadius: '$defaultBorderRadiusMediumV2Borders',
    borderBottomLeftRadius: '$defaultBorderRadiusMediumV2Borders',
    borderColor: '$lightGrayV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  input: { fontSize: 16, fontFamily: '$primaryFontRegularV2Fonts', fontVariant: ['tabular-nums'] },
  button: { width: 80, margin: 0, marginLeft: -1, borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  buttonText: { fontSize: 14 },
  deliveryOnly: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  truck: { color: '$leadV2Colors' },
});
