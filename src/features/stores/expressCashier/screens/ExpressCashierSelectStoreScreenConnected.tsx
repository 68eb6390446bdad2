/*
 * Decides what a customer sees on entering the express cashier: a loader, the existing
 * appointment, a failure notice, a request for location access, or the preselected store. The
 * outer component settles the appointment and the location access first, and NearestStore then
 * settles the state of the store list. Offer is reached once a store is selected, and leads on to
 * the hours or to the list of stores. The components share the express cashier slice, so a store
 * picked on the list screen appears here without being passed along.
 */
import { useEffect } from 'react';
import { Platform, View } from 'react-native';

import { images } from '#images';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { goToSettings } from '@/core/device/permissions';
import { requestLocationPermission } from '@/core/location/locationAccess';
import { useLocationAccess } from '@/core/location/useLocationAccess';
import { pushToCashierSelectTime, pushToStoresList } from '@/core/navigation/expressCashierStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectStores } from '@/features/stores/storeFinder/selectors';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import { chooseStore, expressCashierFetchScheduleStatus, type ExpressStore, fetchStores } from '../actions';
import { ExpressButton } from '../components/ExpressButton';
import { ExpressCashierTitleSection } from '../components/ExpressCashierTitleSection';
import { ButtonPair, ExpressPage } from '../components/ExpressPage';
import { expressSheet } from '../components/expressSheet';
import { StoreNotice } from '../components/StoreNotice';
import { selectExpressCashier, selectTodaysOpenStatus, selectOpenStatus } from '../selectors';
import { useAppointmentScreen } from '../useAppointmentScreen';
import { storeFrame } from './frame';

/** Selects the store for an appointment. Customers who already have one are taken to it. */
function ExpressCashierSelectStoreScreen() {
  const dispatch = useAppDispatch();
  const { stores, isLoadingScheduleStatus, isScheduleUnknown } = useAppSelector(selectExpressCashier);
  // When the schedule is unknown, selectTodaysOpenStatus decides instead of selectOpenStatus. An
  // appointment it finds still opens, because that check comes before the failure notice. The
  // selector changes but useAppSelector is called once either way, which keeps the order of hooks.
  const hasAppointment = !!useAppSelector(isScheduleUnknown ? selectTodaysOpenStatus : selectOpenStatus);
  const loadStores = () => dispatch(fetchStores());
  const access = useLocationAccess(loadStores);
  // The void makes the effect return undefined. Without it the result of dispatch would be
  // returned, and React accepts nothing but a cleanup function there.
  useEffect(() => void dispatch(expressCashierFetchScheduleStatus()), [dispatch]);

  // An undefined access means the permission isn't known yet. Waiting for it avoids a flash of the
  // location notice for customers who have already granted access.
  if (access === undefined || isLoadingScheduleStatus) return <ZOVLoader style={styles.loader} />;
  if (hasAppointment) return <ToAppointment />;
  if (isScheduleUnknown) {
    const retry = () => {
      dispatch(expressCashierFetchScheduleStatus());
      // Without a connection, the stores have failed as well.
      if (!stores && access === 'granted') loadStores();
    };
    return <LoadFailed reason="error:connection" onRetry={retry} />;
  }
  return access === 'granted' ? <NearestStore onRetry={loadStores} /> : <LocationOff />;
}

/**
 * A component of its own because it calls a hook: the parent returns early on some renders, so it
 * can't call useAppointmentScreen conditionally itself.
 */
function ToAppointment() {
  useAppointmentScreen(false);
  return <ZOVLoader style={styles.loader} />;
}

// A browser has no app settings to open, but can ask for the permission again.
const allowLocation = Platform.OS === 'web' ? requestLocationPermission : goToSettings;

const LocationOff = () => (
  <StoreNotice
    text="permision:localization"
    button="store-list:location-off:action"
    onPress={() => void allowLocation()}
  />
);

/**
 * The order of the checks matters. Loading comes first, so a retry replaces the previous notice
 * with the loader. Missing stores are a failure, while an empty list is a valid answer and gets
 * its own text.
 */
function NearestStore({ onRetry }: { readonly onRetry: () => void }) {
  const { stores, selectedStore, isLoadingStores } = useAppSelector(selectExpressCashier);
  const { storesFidelityFailed } = useAppSelector(selectStores);
  const hasNoPosition = useAppSelector(({ location }) => location.error);

  if (isLoadingStores) return <ZOVLoader style={styles.loader} />;
  // The location is blamed only if the nearest stores failed and the location holds an error as
  // well. If just one of these is true, the connection notice below is shown.
  if (!stores && storesFidelityFailed && hasNoPosition) {
    return <StoreNotice text="error:location" button="common:try-again" onPress={onRetry} />;
  }
  if (!stores) return <LoadFailed reason="error:connection" onRetry={onRetry} />;
  if (stores.length === 0 || !selectedStore) {
    return <StoreNotice text="fidelity:store:empty" button="common:try-again" onPress={onRetry} />;
  }
  return <Offer store={selectedStore} />;
}

function Offer({ store }: { readonly store: ExpressStore }) {
  const dispatch = useAppDispatch();
  const hasLargeText = useHasLargeText();
  // The store is chosen before the navigation so that its hours are requested first. In the other
  // order the time screen could mount with no hours and no load under way, and would then dispatch
  // chooseStore itself.
  const openHours = () => {
    dispatch(chooseStore(store));
    pushToCashierSelectTime();
  };
  return (
    <ExpressPage
      hasBar
      foot={
        <ButtonPair>
          <ExpressButton look="light" text="express-cashier:change-button" onPress={pushToStoresList} />
          <ExpressButton look="dark" text="express-cashier:schedule-button" onPress={openHours} />
        </ButtonPair>
      }
    >
      <ExpressCashierTitleSection image={images.LOCALIZATION} text="express-cashier:select-store-title" />
      <ZOVCard base style={[styles.card, hasLargeText && styles.largeCard]}>
        <View style={styles.place}>
          <ZOVIcon name="pin" size={36} style={styles.pin} />
          {store.distance && <ZOVText v4 bold textKey={`${store.distance}Km`} style={styles.distance} />}
        </View>
        <View style={hasLargeText ? undefined : styles.texts}>
          <ZOVText v4 bold maxFontSizeMultiplier={maxFontScale.word} textKey={store.name} style={styles.name} />
          <ZOVText v4 numberOfLines={3} textKey={store.address} style={styles.address} />
        </View>
      </ZOVCard>
    </ExpressPage>
  );
}

export const ExpressCashierSelectStoreScreenConnected = withBaseScreen(ExpressCashierSelectStoreScreen, storeFrame);

const styles = expressSheet(
  {
    loader: { flex: 1 },
    card: { minHeight: 136, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
    largeCard: { flexDirection: 'column', alignItems: 'stretch' },
    place: { minWidth: 72, alignItems: 'center', gap: 8 },
    pin: { color: '$pinAccent' },
    distance: { fontSize: 16, color: '$graphiteV2Colors' },
    texts: { flex: 1, paddingLeft: 16, borderLeftWidth: 1, borderLeftColor: '$aluminumV2Colors' },
    name: { fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
    address: { fontSize: 16, lineHeight: 22, color: '$leadV2Colors' },
  },
  { card: { minHeight: 120 } },
);
