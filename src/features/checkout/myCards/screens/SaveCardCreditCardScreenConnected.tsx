/*
 * Connects the shared credit card form to the saving of a card. Submitting dispatches an action
 * without values, since the saga reads them from the state.
 */
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppDispatch } from '@/core/state';
import { BaseCreditCardFormScreenConnected } from '@/features/checkout/payment/cardForm/BaseCreditCardFormScreenConnected';

import { saveCardToSafe } from '../actions';

/**
 * Defined outside the component so that the form gets the same object on each render.
 */
const staticInputs = { securityCode: true, expirationDate: true };

/** Form that saves a new card. */
function SaveCardCreditCardScreen({ route }: ScreenProps<{ isMyCardScreen: boolean }>) {
  const dispatch = useAppDispatch();
  return (
    <BaseCreditCardFormScreenConnected
      storeColor="$primaryColor"
      handleSubmit={() => dispatch(saveCardToSafe())}
      staticInputs={staticInputs}
      isMyCardScreen={route.params?.isMyCardScreen}
    />
  );
}

export const SaveCardCreditCardScreenConnected = withBaseScreen(SaveCardCreditCardScreen, {
  reportsOpening: true,
  hasFlagSecure: true,
  layout: { hasTabBar: false, backgroundColor: 'white' },
});
