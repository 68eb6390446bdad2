import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';

import { useAppSelector } from '@/core/state';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';

/**
 * Returns the store that serves the customer in this shop. Ignores changes while another tab has the focus, since its
 * shop may have another store.
 */
function useServingStore() {
  const isFocused = useIsFocused();
  const current = useAppSelector(selectSalesStoreId);
  const [shown, setShown] = useState(current);
  if (isFocused && shown !== current) setShown(current);
  return shown;
}

/**
 * Remounts a home when another store starts to serve the customer, for example after a new delivery option in the cart:
 * products, prices and offers depend on the store.
 */
export const remountOnStoreChange = <Props extends object>(Home: ComponentType<Props>) =>
  function HomeOfStore(props: Props) {
    return <Home key={useServingStore()} {...props} />;
  };
