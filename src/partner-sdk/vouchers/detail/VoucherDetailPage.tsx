/*
 * Chooses between the two detail pages by a setting in the store, not by looking at the item. The
 * route's parameters are spread into the chosen page, and the item is passed again after them with
 * its narrower type.
 */
import type { PageProps } from '../../services/navigation';
import { selectMultItens } from '../../store/configFeature';
import { useOrbySelector } from '../../store/hooks';
import type { MemberVoucher, Order, OrderItem } from '../records';
import { VoucherDetailMultiItems } from './VoucherDetailMultiItems';
import { VoucherDetailNoCart } from './VoucherDetailNoCart';

/**
 * Merges this route into the navigation service's types, which lets PageProps look up its
 * parameters by name.
 */
declare module '../../services/navigation' {
  interface RouteParams {
    VoucherDetail: VoucherDetailParams;
  }
}

/** Items of an order are passed complete; a single voucher is loaded by its number. */
export interface VoucherDetailParams {
  /**
   * Must fit the setting in the store: the casts below aren't checked at run time, so the wrong
   * kind would reach a page that reads other fields.
   */
  readonly item: OrderItem | MemberVoucher;
  readonly done: boolean;
  readonly order?: Order | undefined;
}

export function VoucherDetailPage({ route: { params } }: PageProps<'VoucherDetail'>) {
  const hasBag = useOrbySelector(selectMultItens);
  return hasBag ? (
    <VoucherDetailMultiItems {...params} item={params.item as OrderItem} />
  ) : (
    <VoucherDetailNoCart {...params} item={params.item as MemberVoucher} />
  );
}
