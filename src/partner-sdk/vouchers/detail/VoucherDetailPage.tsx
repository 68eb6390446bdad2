import { selectMultItens } from '../../store/configFeature';
import { useOrbySelector } from '../../store/hooks';
import type { MemberVoucher, Order, OrderItem } from '../records';
import { VoucherDetailMultiItems } from './VoucherDetailMultiItems';
import { VoucherDetailNoCart } from './VoucherDetailNoCart';

/** Items of an order are passed complete; a single voucher is loaded by its number. */
export interface VoucherDetailParams {
  readonly item: OrderItem & MemberVoucher;
  readonly done: boolean;
  readonly order?: Order;
}

export function VoucherDetailPage({ route: { params } }: { readonly route: { readonly params: VoucherDetailParams } }) {
  const hasBag = useOrbySelector(selectMultItens);
  return hasBag ? <VoucherDetailMultiItems {...params} /> : <VoucherDetailNoCart {...params} />;
}
