/*
 * Shows the details of the saved card passed in the route and puts a delete button in the top bar.
 * The card comes from the route, not the store, and only the customer's CPF is read from the
 * state. Deleting dispatches the request and leaves at once; the saga handles the result.
 */
import { useLayoutEffect } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVPaymentCardCodeEnum } from '@/core/enums/ZOVPaymentCardEnum';
import { goBack } from '@/core/navigation/navigate';
import type { ScanCardDetailParams } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { SavedCardDetails } from '@/features/checkout/myCards/components/SavedCardDetails';

import { deleteCard } from '../actions';

function ScanAndGoCardDetails({ navigation, route }: ScreenProps<ScanCardDetailParams>) {
  const dispatch = useAppDispatch();
  const card = route.params?.card;
  const cpf = useAppSelector(selectUser)?.cpf;
  const tokenId = card?.tokenId;
  // A layout effect sets the bar before the screen is painted. `setParams` merges into the route's
  // parameters, so `card` survives, and the effect depends on the token rather than the
  // parameters, so it doesn't trigger itself.
  useLayoutEffect(() => {
    const onDelete = () => {
      // Without a token nothing is deleted, but the screen still closes.
      if (tokenId) dispatch(deleteCard(tokenId));
      goBack();
    };
    const bin = { icon: 'lixeira', onPress: onDelete, accessibilityLabel: 'my-cards:accessibility:delete' };
    const topBar = { title: { text: 'scan-and-go:card-details:title' }, rightButtons: [bin] };
    navigation.setParams({ topBar, onDelete });
  }, [navigation, dispatch, tokenId]);

  // Without a card the screen stays blank. The check follows the hooks, which must run on every
  // render.
  if (!card) return null;
  const { cardCode, cardBrand, maskedCardNumber: number, validTo: expiry, expired, holderName: name } = card;
  return (
    <SavedCardDetails
      Logo={ZOVPaymentCardCodeEnum[cardCode]?.logo}
      brand={cardBrand}
      attributes={{ number, expiry, expired, name, document: cpf }}
    />
  );
}

export const ScanAndGoCardDetailsScreenConnected = withBaseScreen<ScanCardDetailParams>(ScanAndGoCardDetails);
