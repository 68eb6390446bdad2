/*
 * Brings the favourite store, the nearby stores and the position from the state to the store
 * picker, and turns the picker's callbacks into actions. A chosen store is not kept here: it is
 * dispatched, and the display follows the state. Local state only controls the two popups, the
 * prompt to choose a store and the picker that opens when it is confirmed.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Platform, View } from 'react-native';

import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { getText } from '@/core/getText';
import { useLocationAccess } from '@/core/location/useLocationAccess';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { updateFavoriteStore } from '@/features/account/customer/actions';
import {
  selectFavoriteStore,
  selectHasNoFavoriteStore,
  selectIsFavoriteStoreLoading,
} from '@/features/account/customer/selectors';
import { fetchNearestStores } from '@/features/stores/storeFinder/actions';
import { ZOVFavoriteStore } from '@/features/stores/storeFinder/picker/ZOVFavoriteStore';
import { selectStores } from '@/features/stores/storeFinder/selectors';
import { createStyles } from '@/theme/createStyles';

import { fetchMapNearestStores } from '../actions';
import { selectFidelityOffers } from '../selectors';

interface Props {
  showLeftIcon?: boolean;
  /** Asks customers without a favourite store to choose one. */
  isStoreNeeded?: boolean;
}

/** Favourite store whose offers are shown, with a link to change it. */
export function FavoriteStoreSectionConnected({ showLeftIcon = false, isStoreNeeded = false }: Props) {
  const dispatch = useAppDispatch();
  // Navigators can keep a screen mounted after the customer leaves it, so without this check the
  // prompt could appear over another screen.
  const isFocused = useIsFocused();
  const store = useAppSelector(selectFavoriteStore);
  const isLoading = useAppSelector(selectIsFavoriteStoreLoading);
  const hasNone = useAppSelector(selectHasNoFavoriteStore);
  const { storesFidelity, storesFidelityLoaded, storesFidelityFailed } = useAppSelector(selectStores);
  // Kept apart from `storesFidelity`: these stores answer fetchMapNearestStores, which is given a
  // place by the picker.
  const mapStores = useAppSelector((state) => selectFidelityOffers(state).mapStores);
  const latitude = useAppSelector(({ location }) => location.latitude);
  const longitude = useAppSelector(({ location }) => location.longitude);
  const [isPicking, setPicking] = useState(false);
  const [isAsking, setAsking] = useState(false);

  const fetchStores = () => void dispatch(fetchNearestStores());
  // Uses the phone's permission instead of the store's flag: that one also turns false when no position was found, and
  // would cause endless requests.
  const access = useLocationAccess(() => {
    // Stores that are already there are not requested again. After a failure only the customer's
    // own retry, through `onFetchAgain`, starts another request.
    if (storesFidelity.length === 0 && !storesFidelityFailed) fetchStores();
  }, false);

  // Waits for loading to end, so that nobody is asked while the favourite store may still arrive.
  const mustChoose = isStoreNeeded && isFocused && hasNone && !isLoading;
  const [hadToChoose, setHadToChoose] = useState(false);
  // Reacts to a change of `mustChoose`, not to its value. When it turns true the prompt opens;
  // after confirmation `isAsking` is false while `mustChoose` may still be true, and the prompt
  // stays closed. Leaving the screen turns it false, so returning without a store asks again.
  // Setting state while rendering makes React render again at once, and the comparison with the
  // former value keeps that from looping.
  if (mustChoose !== hadToChoose) {
    setHadToChoose(mustChoose);
    setAsking(mustChoose);
  }

  return (
    <View style={styles.section}>
      {store.number && (
        <View
          accessible
          accessibilityLabel={getText('fidelity:guided-purchase:accessibility:store', {
            name: store.name,
            address: store.address,
          })}
          // Browsers ignore labels on elements without a role.
          accessibilityRole={Platform.OS === 'web' ? 'header' : undefined}
          style={styles.spoken}
        />
      )}
      <ZOVFavoriteStore
        store={store}
        visible={isPicking}
        openModal={() => setPicking(true)}
        closeModal={() => setPicking(false)}
        stores={storesFidelity}
        isFetchingStores={!storesFidelityLoaded && storesFidelity.length === 0}
        onFetchAgain={storesFidelityFailed ? fetchStores : undefined}
        mapStores={mapStores}
        position={{ latitude, longitude }}
        loading={isLoading}
        showLeftIcon={showLeftIcon}
        hasLocationPermission={access === 'granted'}
        fetchMapNearestStores={(...place) => void dispatch(fetchMapNearestStores(...place))}
        onSelectStore={(chosen) => void dispatch(updateFavoriteStore(chosen))}
      />
      <ZOVAlert
        v4
        isVisible={isAsking}
        text="fidelity:guided-purchase:select-favorite-store"
        onConfirmText="commons:select-store"
        onConfirm={() => {
          // Both updates land in one render, so the prompt goes as the picker comes.
          setAsking(false);
          setPicking(true);
        }}
      />
    </View>
  );
}

/**
 * `spoken` is an empty strip, 1 high and out of the layout flow, that gives screen readers the
 * store's name and address without moving anything.
 */
const styles = createStyles({
  section: { flex: 1, justifyContent: 'center' },
  spoken: { position: 'absolute', top: 0, width: '100%', height: 1 },
});
