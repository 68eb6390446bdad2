/*
 * Shows the selected store's free hours, keeps the tapped hour in local state and sends it with
 * setHour. The hours themselves live on the selected store in the slice, so a store without them
 * triggers a load through chooseStore. While a booking runs, the list, the store link and the
 * button are locked, and the hour shown comes from the slice instead of the local state. Once the
 * booking has ended without an error, useLeaveOnceBooked lets the customer go on to the
 * appointment.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { FootBar } from '@/components/layout/FootBar';
import { Bone, Skeleton } from '@/components/layout/Skeleton';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { pushToStoresList } from '@/core/navigation/expressCashierStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { dayjs } from '@/utils/dayjs';

import { chooseStore, expressCashierFetchScheduleStatus, resetErrors, setHour } from '../actions';
import { ExpressButton } from '../components/ExpressButton';
import { HourList } from '../components/HourList';
import { selectExpressCashier, selectOpenStatus } from '../selectors';
import { useAppointmentScreen } from '../useAppointmentScreen';
import { appointmentFrame } from './frame';

/** Lists the store's free hours of today, to book one or to move the appointment to it. */
function ExpressCashierSelectTimeScreen() {
  const dispatch = useAppDispatch();
  const slice = useAppSelector(selectExpressCashier);
  const { selectedStore, isLoadingSetHour, isScheduleUnknown } = slice;
  const [hour, setChosenHour] = useState<string>();
  const storeId = selectedStore?.id;
  // Remembers which store the chosen hour belongs to. If 14:30 was tapped for store 3 and store 7
  // is then selected, the hour is dropped during this very render. React renders again before it
  // shows anything, so the old hour is never offered for the new store, as it could be for a
  // moment with an effect.
  const [hourStoreId, setHourStoreId] = useState(storeId);
  if (storeId !== hourStoreId) {
    setHourStoreId(storeId);
    setChosenHour(undefined);
  }
  useLeaveOnceBooked();
  // The outer function does nothing but return the cleanup, so the errors are reset when the
  // screen is left, not when it opens.
  useEffect(() => () => void dispatch(resetErrors()), [dispatch]);

  const hours = selectedStore?.avaiableHours;
  // True only if the store has no hours, none are being loaded and the last load hasn't failed.
  // The failure check prevents an endless loop of requests: after a failure only the retry button
  // loads again. An empty list counts as loaded, since an array is truthy.
  const mustLoad = !!selectedStore && !hours && !slice.isLoadingAvaiableHours && !slice.hasLoadingHoursFailed;
  useEffect(() => {
    // Another store has been selected.
    if (mustLoad) dispatch(chooseStore(selectedStore));
  }, [dispatch, mustLoad, selectedStore]);

  const loadHours = () => selectedStore && dispatch(chooseStore(selectedStore));
  // Clears the local hour right after sending it. If the booking fails, nothing stays marked and
  // the customer has to tap an hour again before the button works.
  const book = () => {
    if (!hour) return;
    dispatch(setHour(hour));
    setChosenHour(undefined);
  };
  if (isScheduleUnknown) {
    // Asks for both, because the hours may have failed together with the schedule. With no
    // selected store, loadHours does nothing and only the status is requested.
    const ask = () => {
      loadHours();
      dispatch(expressCashierFetchScheduleStatus());
    };
    return slice.isLoadingScheduleStatus ? (
      <ZOVLoader style={styles.page} />
    ) : (
      <LoadFailed reason="error:connection" onRetry={ask} />
    );
  }
  // During a booking the local hour is already cleared, so the mark comes from the last five
  // characters of selectedDate: a value ending in "14:30" marks 14:30 in the list.
  const shownHour = isLoadingSetHour ? selectedStore?.selectedDate?.slice(-5) : hour;
  // The booking button is disabled without an hour, except during a booking: book has cleared the
  // hour by then, and the button should look busy rather than disabled.
  return (
    <View style={styles.page}>
      <View style={styles.content}>
        <StoreLine name={selectedStore?.name ?? ''} isLocked={isLoadingSetHour} />
        <ZOVText
          v4
          bold
          accessibilityRole="header"
          textKey="express-cashier:select-time-choose-hour"
          style={styles.title}
        />
        <ZOVText
          v4
          textKey={dayjs().format(getText('express-cashier:select-time-date-separator'))}
          style={styles.day}
        />
        <ZOVCard base style={[styles.card, isLoadingSetHour && styles.locked]}>
          {slice.hasLoadingHoursFailed ? (
            <ZOVScrollView contentContainerStyle={styles.failure}>
              <LoadFailed reason="error:connection" onRetry={loadHours} />
            </ZOVScrollView>
          ) : slice.isLoadingAvaiableHours || !hours ? (
            <Skeleton style={styles.opening}>
              {[0, 1, 2, 3, 4, 5, 6, 7].map((at) => (
                <Bone key={at} width={72} height={20} />
              ))}
            </Skeleton>
          ) : hours.length === 0 ? (
            <ZOVText v4 center textKey="express-cashier:select-time-no-avaiable-hours" style={styles.none} />
          ) : (
            <HourList hours={hours} chosen={shownHour} isLocked={isLoadingSetHour} onChoose={setChosenHour} />
          )}
        </ZOVCard>
      </View>
      <FootBar isAboveTabBar>
        <View style={styles.foot}>
          <ExpressButton
            look="dark"
            text="express-cashier:schedule-button"
            onPress={book}
            disabled={!hour && !isLoadingSetHour}
            isBusy={isLoadingSetHour}
          />
        </View>
      </FootBar>
    </View>
  );
}

/**
 * Leaves the screen after each successful booking, even if the ticket number stays the same. After a failure the
 * customer can try another hour.
 */
function useLeaveOnceBooked() {
  const { isLoadingSetHour, isLoadingScheduleStatus, isScheduleUnknown, error } = useAppSelector(selectExpressCashier);
  // Reloading the schedule status counts as busy too, so the screen isn't left between the booking
  // and a status request that overlaps it.
  const isBusy = isLoadingSetHour || isLoadingScheduleStatus;
  const [wasBusy, setWasBusy] = useState(false);
  // Set during the render and never set back, so it records that some request has run since the
  // screen opened. The !wasBusy condition stops the assignment from repeating forever.
  if (isBusy && !wasBusy) setWasBusy(true);
  // True keeps the customer here, false lets the appointment open. Before a booking !wasBusy is
  // true, and during it isBusy is true. After a success all four are false, so the screen is left.
  // After a failure the error holds it, and an unknown schedule does the same, as there is no
  // appointment to rely on.
  useAppointmentScreen(!wasBusy || isBusy || isScheduleUnknown || !!error);
}

/**
 * The selector hook stands first in the condition for mayChange, so it runs on each render. Placed
 * behind the isLocked check it would be skipped during a booking, which breaks React's order of
 * hooks.
 */
function StoreLine({ name, isLocked }: { readonly name: string; readonly isLocked: boolean }) {
  // An appointment can't change its store.
  const mayChange = !useAppSelector(selectOpenStatus) && !isLocked;
  const hasLargeText = useHasLargeText();
  return (
    <View style={[styles.store, hasLargeText && styles.wrapped]}>
      <ZOVIcon name="pin" size={24} style={styles.pin} />
      <ZOVText
        v4
        semiBold
        numberOfLines={hasLargeText ? 2 : 1}
        maxFontSizeMultiplier={maxFontScale.word}
        textKey={name}
        style={[styles.name, hasLargeText && styles.longName]}
      />
      {mayChange && (
        <ZOVLink
          v4
          bold
          text="express-cashier:select-time-change-place"
          onPress={pushToStoresList}
          style={styles.change}
        />
      )}
    </View>
  );
}

export const ExpressCashierSelectTimeScreenConnected = withBaseScreen(ExpressCashierSelectTimeScreen, appointmentFrame);

const styles = createStyles({
  opening: { flex: 1, alignItems: 'center', gap: 44, paddingTop: 22, overflow: 'hidden' },
  page: { flex: 1 },
  content: { flex: 1, width: '100%', maxWidth: 600, alignSelf: 'center', paddingHorizontal: PAGE_MARGIN },
  store: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderBottomColor: '$aluminumV2Colors',
  },
  wrapped: { flexWrap: 'wrap', paddingTop: 8 },
  pin: { color: '$pinAccent' },
  name: { flex: 1, fontSize: 18, color: '$graphiteV2Colors' },
  // Moves the link below the name.
  longName: { flexBasis: '80%' },
  change: { paddingVertical: 14, fontSize: 16, color: '$primaryColor' },
  title: { marginTop: 16, fontSize: 22, lineHeight: 28, color: '$graphiteV2Colors' },
  day: { marginBottom: 12, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  card: {
    flex: 1,
    paddingVertical: 0,
    paddingHorizontal: 16,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    overflow: 'hidden',
  },
  locked: { opacity: 0.5 },
  failure: { flexGrow: 1 },
  none: { margin: 'auto', fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  foot: { width: '100%', maxWidth: 568, alignSelf: 'center' },
});
