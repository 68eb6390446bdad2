/*
 * Shows the cart before payment, with a finish button that is disabled while the cart is empty. A
 * press turns the length of the Café group into a boolean, so a missing group and an empty one
 * both give false.
 */
import { ZOVStoreButtonFooter } from '@/components/buttons/ZOVStoreButtonFooter';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import type { GroupedLines } from '@/features/scan/scanCart/CartReducer';

import { EmptyCartFinish } from './EmptyCartFinish';
import { Products } from './Products';

interface Props {
  readonly orderedCurrentCart: GroupedLines;
  readonly isEmpty: boolean;
  readonly isLoading: boolean;
  /** Called with whether the cart holds products of the coffee counter. */
  readonly handleFinishNextScreen: (hasCoffee: boolean) => void;
}

/**
 * EmptyCartFinish gets no mode here, so its default applies and it shows the basket.
 */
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
