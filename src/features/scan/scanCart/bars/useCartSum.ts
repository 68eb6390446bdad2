import { getText } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { EcomCartHelper } from '@/utils/EcomCartHelper';

import { selectScanCart } from '../selectors';

/** What the bars at the foot tell of the cart. */
export function useCartSum() {
  const cart = useAppSelector(selectScanCart);
  const amount = EcomCartHelper.getTotalItens(cart);
  const total = EcomCartHelper.getTotalPrice(cart);
  const items = getText(amount > 1 ? 'common:amount-items' : 'common:amount-item', { amount });
  return { amount, total, spoken: `${items}, ${total}` };
}
