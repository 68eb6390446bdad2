import { useEffect, useEffectEvent, useReducer, useState } from 'react';

import { ZOVSellTypeEnum } from '@/core/enums/ZOVSellTypeEnum';
import type { SellInfo } from '@/core/models/CategoryProduct';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectAddress } from '@/features/checkout/address/selectors';
import {
  fetchProductScheduleOption1P,
  fetchProductScheduleOption3P,
  fetchProductScheduleOptionCDNal,
} from '@/features/checkout/schedule/actions';
import { selectIsQuotingProduct, selectProductQuotes } from '@/features/checkout/schedule/selectors';
import { cepMask } from '@/utils/masks';

const ZIP_CODE_LENGTH = 8;

/** Status of this seller's quote. `isLoading` may belong to the seller selected before. */
type Status = 'idle' | 'loading' | 'loaded';

export interface QuotedOffer {
  readonly sellType: SellInfo['sellType'];
  readonly sellerId: SellInfo['sellerId'];
  readonly sellerName: SellInfo['name'];
  readonly storeId: SellInfo['storeId'];
  readonly productId: number;
  readonly productIsNal: boolean;
  readonly productFromCDNal?: boolean;
  readonly productQuantityInCart: number;
  /** Whether to request a marketplace seller's freight before the customer does. */
  readonly deliveryOptions3PCallAPIWhenOpenScreen?: boolean | undefined;
}

/** Freight of one seller's offer, for the customer's address or the entered postal code. */
export function useFreightQuote({
  sellType,
  sellerId,
  storeId,
  productId,
  productIsNal,
  productFromCDNal = false,
  productQuantityInCart,
  deliveryOptions3PCallAPIWhenOpenScreen = false,
}: QuotedOffer) {
  const dispatch = useAppDispatch();
  const addressZipCode = useAppSelector(selectAddress)?.zipCode;
  const quotes = useAppSelector(selectProductQuotes);
  const isLoading = useAppSelector(selectIsQuotingProduct);
  /** Entered postal code; undefined while that of the address applies. */
  const [entered, setEntered] = useState<string>();
  const [status, setStatus] = useReducer((_: Status, next: Status) => next, 'idle');
  const cep = entered ?? addressZipCode ?? '';
  const isOwn = sellType?.toUpperCase() === ZOVSellTypeEnum.ZOV;
  const quoteId = isOwn ? storeId : sellerId;
  const quote = quotes.find(({ id }) => id != null && String(id) === String(quoteId));

  function requestQuote() {
    const zipCode = cepMask(cep).replace('-', '');
    if (zipCode.length !== ZIP_CODE_LENGTH) return;
    setStatus('loading');
    const products = (quantity: number) => [{ id: productId, quantity }];
    if (isOwn && productFromCDNal) {
      const quantity = productQuantityInCart || 1;
      dispatch(fetchProductScheduleOptionCDNal({ zipCode, storeId: storeId ?? '', products: products(quantity) }));
    } else if (isOwn) {
      dispatch(fetchProductScheduleOption1P({ zipCode, storeId: storeId ?? undefined, isNal: productIsNal }));
    } else {
      dispatch(
        fetchProductScheduleOption3P({ zipCode, sellerId: sellerId ?? '', products: products(productQuantityInCart) }),
      );
    }
  }

  const requestForAddress = useEffectEvent(() => {
    if (entered === undefined && (isOwn || deliveryOptions3PCallAPIWhenOpenScreen)) requestQuote();
  });
  // The store delivers any quantity at the same price, since its freight covers the whole purchase.
  const quotedQuantity = isOwn && !productFromCDNal ? 0 : productQuantityInCart;
  useEffect(
    () => requestForAddress(),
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

  // A new delivery option clears all quotes, so the one on the page is requested again.
  const follow = useEffectEvent(() => {
    if (status === 'loading' && quote) setStatus('loaded');
    if (status === 'loaded' && !quote && !isLoading) requestQuote();
  });
  useEffect(() => follow(), [quote, isLoading]);

  return {
    cep,
    setCep: setEntered,
    requestQuote,
    isLoading,
    isOwn,
    options: quote?.optionsSchedule,
    isRequested: status !== 'idle',
  };
}
