/*
 * Brings the two record layouts of an exchange, with and without the bag, to one shape. The page
 * displays the result, useCancelItem builds its request from it, and its `reported` part becomes
 * the params of the success page.
 */
import type { ExchangedItem, Order, SkuDetails } from '../../vouchers/records';
import type { SuccessCancelItemParams } from './SuccessCancelItemPage';

/** Params from the page of an exchange. */
export interface CancelItemParams {
  /** An item of an order, or a voucher that was exchanged without the bag. */
  readonly data: ExchangedItem;
  readonly productDetails: {
    readonly item?: ExchangedItem;
    readonly done?: boolean;
    readonly order?: Order | undefined;
  };
}

/** Converts both kinds of exchange to one shape. */
export function cancelledItem(params: CancelItemParams, hasBag: boolean, voucherSku: SkuDetails) {
  const { data, productDetails } = params;
  // A missing item or order becomes an empty object, so the lookups below give undefined instead
  // of throwing.
  const { item = {}, order = {} } = productDetails;
  const voucherNumber = data.VoucherNumber ?? '';
  // `sku` is split off because it is needed only in `reported`; the rest is spread into the
  // result. The tracking id is the order number with the bag and the voucher number without it.
  const { sku, partner, ...kind } = hasBag
    ? {
        sku: data.SkuId,
        partner: data.PartnerName,
        productNumber: data.SkuId,
        transactionPartnerId: data.TransactionPartnerID,
        trackingId: order.OrderNumber ?? '',
        image: data.VoucherImage,
      }
    : {
        sku: voucherSku.repositoryId,
        partner: voucherSku.seller,
        productNumber: item.ProductNumber,
        transactionPartnerId: item.TransactionPartnerID_c,
        trackingId: voucherNumber,
        image: data.VoucherImage_c,
      };
  const reported: SuccessCancelItemParams = {
    id: voucherNumber,
    valueOrby: item.CurrencyAmount,
    orderNumber: kind.trackingId,
    skuId: sku,
    itemName: data.Description,
    brand: partner,
    dimension4: data.StatusCode,
  };
  // `params` is kept so that useCancelItem can reopen the page with what it was opened with.
  return { ...kind, params, voucherNumber, partner, name: data.Description, reported };
}

export type CancelledItem = ReturnType<typeof cancelledItem>;
