/*
 * Shows the wait for a till: the appointment's facts, a countdown and a foot with buttons to bring
 * the appointment forward, cancel it or move it. When the countdown ends, Clock asks for a till
 * and goes on asking at a fixed pace while it is mounted. It doesn't handle an answer itself:
 * useAppointmentScreen watches the status in the store and opens the next screen when that becomes
 * EM_ATENDIMENTO. The buttons change nothing at first, since each opens a question, and only a yes
 * dispatches or navigates.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { images } from '#images';
import { useInterval } from '@/components/hooks/useInterval';
import { ZOVBlockLoader } from '@/components/loading/ZOVBlockLoader';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToCashierSelectTime, resetToCashierSelectStore } from '@/core/navigation/expressCashierStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { maxFontScale } from '@/platform/screen/maxFontScale';

import { cancelSchedule, checkIn, chooseStore, yourTurnArrived } from '../actions';
import { AppointmentFacts } from '../components/AppointmentFacts';
import { ExpressButton } from '../components/ExpressButton';
import { ExpressCashierTitleSection } from '../components/ExpressCashierTitleSection';
import { ButtonPair, ExpressPage } from '../components/ExpressPage';
import { expressSheet } from '../components/expressSheet';
import { Question } from '../components/Question';
import { selectExpressCashier, selectIsChanging } from '../selectors';
import { useAppointmentScreen } from '../useAppointmentScreen';
import { useShownAppointment } from '../useShownAppointment';
import { useTimeLeft } from '../useTimeLeft';
import { appointmentFrame } from './frame';

/** Delay between two requests for a till once the time has come. */
const RETRY_DELAY_MS = 10_000;

/** Countdown to the appointment, with buttons to change it. */
function ExpressCashierTimeWaitingScreen() {
  const appointment = useShownAppointment();
  const isChanging = useAppSelector(selectIsChanging);
  // With true, the status ABERTO leaves this screen alone. With false the hook would push the
  // waiting screen from the waiting screen itself.
  useAppointmentScreen(true);
  useLeaveWithoutAppointment();
  return (
    <ExpressPage foot={<Changes />}>
      <ExpressCashierTitleSection image={images.HOURGLASS} text="express-cashier:time-waiting-title" />
      <AppointmentFacts appointment={appointment}>
        <Clock dateTime={appointment.dtSchedule} />
      </AppointmentFacts>
      <ZOVBlockLoader visible={isChanging} />
    </ExpressPage>
  );
}

/** Leaves the screen if the appointment has ended while the customer was in another tab. */
function useLeaveWithoutAppointment() {
  const { scheduleId } = useAppSelector(selectExpressCashier).schedule;
  const isFocused = useIsFocused();
  // An effect event reads the scheduleId of the latest render without making it a dependency. The
  // check therefore runs when the focus arrives, and an appointment that ends while the screen is
  // focused doesn't trigger it.
  const check = useEffectEvent(() => {
    if (!scheduleId) resetToCashierSelectStore();
  });
  useEffect(() => {
    if (isFocused) check();
  }, [isFocused]);
}

/**
 * Without a dateTime the countdown stands at 00:00:00 and never counts as over, so no till is
 * requested.
 */
function Clock({ dateTime }: { readonly dateTime: string | undefined }) {
  const dispatch = useAppDispatch();
  // The time is over only once it has passed: 400 ms before it, the seconds round down to 0 and
  // isOver is false; 1 ms after it, they round down to -1 and isOver is true.
  const { text, isOver } = useTimeLeft(dateTime);
  const requestTill = () => dispatch(yourTurnArrived());
  // Sends the first request as soon as the countdown ends. The text changes every second but
  // isOver doesn't, so redrawing sends no further ones; repeating is left to the interval below.
  useEffect(() => {
    if (isOver) dispatch(yourTurnArrived());
  }, [dispatch, isOver]);
  useInterval(requestTill, isOver ? RETRY_DELAY_MS : null);
  return (
    <>
      <View style={styles.line}>
        <ZOVText v4 textKey="express-cashier:be-in-the-cashier" style={styles.text} />
        {isOver && <ZOVLoader color="$secondaryAccent" size="small" style={styles.spinner} />}
      </View>
      <ZOVText v4 bold center maxFontSizeMultiplier={maxFontScale.word} textKey={text} style={styles.time} />
    </>
  );
}

type QuestionName = 'earlier' | 'cancel' | 'reschedule';

function Changes() {
  const dispatch = useAppDispatch();
  const { isAntecipated, selectedStore } = useAppSelector(selectExpressCashier);
  // One value for all three questions, so two can't be open together; undefined means that none
  // is.
  const [openQuestion, setOpenQuestion] = useState<QuestionName>();
  const close = () => setOpenQuestion(undefined);
  // Returns the handler for a yes instead of running the change, so it can be called while
  // rendering. A no goes straight to close and dispatches nothing.
  const answerWith = (change: () => void) => () => {
    change();
    close();
  };
  // The store of the present appointment is chosen again before the screen with the times is
  // pushed. The old appointment isn't cancelled here.
  const openHours = () => {
    if (selectedStore) dispatch(chooseStore(selectedStore));
    pushToCashierSelectTime();
  };

  return (
    <>
      {!isAntecipated && (
        <ExpressButton
          look="dark"
          text="express-cashier:anticipate-button"
          onPress={() => setOpenQuestion('earlier')}
        />
      )}
      <ButtonPair>
        <ExpressButton look="plain" text="cancel-button" onPress={() => setOpenQuestion('cancel')} />
        <ExpressButton
          look="light"
          text="express-cashier:reschedule-button"
          onPress={() => setOpenQuestion('reschedule')}
        />
      </ButtonPair>
      <Question
        isVisible={openQuestion === 'earlier'}
        title="express-cashier:alert-checkin:title"
        text="express-cashier:alert-checkin:text"
        onYes={answerWith(() => dispatch(checkIn()))}
        onNo={close}
      />
      <Question
        isVisible={openQuestion === 'cancel'}
        title="express-cashier:alert-cancel-schedule:title"
        text="express-cashier:alert-cancel-schedule:text"
        onYes={answerWith(() => dispatch(cancelSchedule()))}
        onNo={close}
      />
      <Question
        isVisible={openQuestion === 'reschedule'}
        title="express-cashier:alert-reschedule:title"
        text="express-cashier:alert-reschedule:text"
        onYes={answerWith(openHours)}
        onNo={close}
      />
    </>
  );
}

export const ExpressCashierTimeWaitingScreenConnected = withBaseScreen(
  ExpressCashierTimeWaitingScreen,
  appointmentFrame,
);

/**
 * The digits of the time are tabular, so they are equally wide and the countdown doesn't shift
 * sideways as it runs.
 */
const styles = expressSheet(
  {
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
    text: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
    spinner: { height: 20 },
    time: {
      marginBottom: 8,
      fontSize: 33,
      lineHeight: 44,
      letterSpacing: 1,
      fontVariant: ['tabular-nums'],
      color: '$secondaryAccent',
    },
  },
  { time: { fontSize: 30 } },
);
