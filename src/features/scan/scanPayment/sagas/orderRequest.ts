import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { demand } from '@/core/http/demand';
import type { TypedCard } from '@/core/navigation/scanAndGoStack';
import type { RootState } from '@/core/state';

/** The chosen payment. Fields without a value are left out. */
function formOf({ scanPayment, scanMyCards }: RootState, typed: TypedCard['attributes'] | undefined, value: number) {
  const { paymentOptionCode, paymentOptionId, cardTypeId } = scanPayment;
  const whole = { sequence: 1, value };
  if (paymentOptionCode === ZOVPaymentMethodTypeEnum.PIX) return { attributes: [], id: paymentOptionId, ...whole };
  if (paymentOptionCode !== ZOVPaymentMethodTypeEnum.CREDIT_CARD) throw new Error('no payment is chosen');
  if (typed) return { saveCard: false, attributes: typed, id: cardTypeId, ...whole };
  const { card, securityCode } = scanMyCards;
  const attributes = [{ code: 'securityCode', value: securityCode }];
  return { attributes, ...whole, tokenId: demand(card, 'card').tokenId };
}

/** The order as the back-end takes it: billed to the store, in which the goods are already. */
export function buildOrder(state: RootState, typed: TypedCard['attributes'] | undefined) {
  const { storeId, addressId, day, barrelRegionId, freightId } = state.scanStore.storeInfo;
  const { basketGroupId, totalPricePromotion } = demand(state.scanCart.actual, 'cart');
  return {
    storeId,
    basketId: basketGroupId,
    billingAddressId: addressId,
    invoiceAddressId: addressId,
    dayChosen: day,
    barrelRegionChosenId: barrelRegionId,
    freightValueId: freightId,
    isConfort: false,
    paymentFormList: [formOf(state, typed, totalPricePromotion)],
  };
}
