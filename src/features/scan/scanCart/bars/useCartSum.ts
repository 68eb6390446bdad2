import { getText } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { EcomCartHelper } from '@/utils/EcomCartHelper';

import { selectScanCart } from '../selectors';

/** Returns the cart's number of units and total, for the bars at the bottom. */
export function useCartSum() {
  const cart = useAppSelector(selectScanCart);
  const amount = EcomCartHelper.getTotalItens(cart);
  const total = EcomCartHelper.getTotalPrice(cart);
  const items = getText(amount > 1 ? 'common:amount-items' : 'common:amount-item', { amount });
  return { amount, total, spoken: `${items}, ${total}` };
}
