import { ZOVStoreButtonFooter } from '@/components/buttons/ZOVStoreButtonFooter';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import type { GroupedLines } from '@/features/scan/scanCart/CartReducer';

import { EmptyCartFinish } from './EmptyCartFinish';
import { Products } from './Products';

interface Props {
  readonly orderedCurrentCart: GroupedLines;
  readonly isEmpty: boolean;
  readonly isLoading: boolean;
  /** Hears whether there is something from the coffee counter. */
  readonly handleFinishNextScreen: (hasCoffee: boolean) => void;
}

/** The cart before it is paid. */
export const CartFinish = ({ orderedCurrentCart, isEmpty, isLoading, handleFinishNextScreen }: Props) => (
  <>
    {isEmpty ? (
      <EmptyCartFinish />
    ) : (
      <ZOVScrollView>
        <Products products={orderedCurrentCart} />
      </ZOVScrollView>
    )}
    <ZOVStoreButtonFooter
      title="scan:finish"
      disabled={isEmpty}
      isLoading={isLoading}
      onPress={() => handleFinishNextScreen(!!orderedCurrentCart.Café?.length)}
    />
  </>
);
