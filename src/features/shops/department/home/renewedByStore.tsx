import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';

import { useAppSelector } from '@/core/state';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';

/** The store that serves the customer here. Meanwhile the shop of another tab may be served by another one. */
function useServingStore() {
  const isFocused = useIsFocused();
  const current = useAppSelector(selectSalesStoreId);
  const [shown, setShown] = useState(current);
  if (isFocused && shown !== current) setShown(current);
  return shown;
}

/**
 * A home that begins anew when another store comes to serve the customer, such as after a change of the delivery in the
 * cart: its products, prices and offers were those of the store before.
 */
export const renewedByStore = <Props extends object>(Home: ComponentType<Props>) =>
  function HomeOfStore(props: Props) {
    return <Home key={useServingStore()} {...props} />;
  };
