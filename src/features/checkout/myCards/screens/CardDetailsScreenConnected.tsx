/*
 * Shows the card held in `myCards.card`, with a delete button in the top bar. The page and the
 * button are separate components that read the same state, so the card must be stored there before
 * the screen opens. Deletion runs in the saga, which also goes back afterwards.
 */
import { useEffect } from 'react';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';

import { deleteCardFromSafe, resetCardInfo } from '../actions';
import { SavedCardDetails } from '../components/SavedCardDetails';
import { selectCard } from '../selectors';

function CardDetailsScreen() {
  const dispatch = useAppDispatch();
  const { information, attributes, data } = useAppSelector(selectCard);
  // The effect does nothing on opening; the function it returns clears the card when the screen is
  // unmounted.
  useEffect(() => () => void dispatch(resetCardInfo()), [dispatch]);
  return <SavedCardDetails Logo={information.Logo} brand={data.paymentOptionBrand} attributes={attributes} />;
}

/**
 * The loader takes the button's place during a deletion, so it can't be pressed twice. A card
 * without a `tokenId` can't be deleted: the press does nothing.
 */
function DeleteButton() {
  const dispatch = useAppDispatch();
  const { data, isDeletingFromSafe } = useAppSelector(selectCard);
  const { tokenId } = data;
  if (isDeletingFromSafe) return <ZOVLoader size="small" color="$ecommercePrimaryColor" />;
  return (
    <ZOVTouchable
      onPress={() => tokenId && dispatch(deleteCardFromSafe({ tokenId, goToPreviousPage: true }))}
      accessibilityLabel="my-cards:accessibility:delete"
      style={styles.button}
      testID="card-detail:delete"
    >
      <ZOVIcon name="lixeira" size={30} color={styleText('$ecommercePrimaryColor')} />
    </ZOVTouchable>
  );
}

export const CardDetailsScreenConnected = withBaseScreen(CardDetailsScreen, {
  reportsOpening: true,
  topBar: { title: { text: 'my-cards:card-details:title' }, rightButtons: [{ component: DeleteButton }] },
  layout: { hasTabBar: false },
});

const styles = createStyles({
  button: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
});
