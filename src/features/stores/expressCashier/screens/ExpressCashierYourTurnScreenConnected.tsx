/*
 * Tells the customer which till to go to and lets them say that they were served or want to
 * cancel. Both buttons only open a question, and a yes closes it and dispatches the matching
 * action. Nothing here navigates: leaving the screen is up to whatever handles those actions.
 * Until then the loader follows the saving flags in the store.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { images } from '#images';
import { ZOVBlockLoader } from '@/components/loading/ZOVBlockLoader';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { cancelSchedule, expressCashierWasAttended } from '../actions';
import { AppointmentFacts } from '../components/AppointmentFacts';
import { ExpressButton } from '../components/ExpressButton';
import { ExpressCashierTitleSection } from '../components/ExpressCashierTitleSection';
import { ButtonPair, ExpressPage } from '../components/ExpressPage';
import { expressSheet } from '../components/expressSheet';
import { Question } from '../components/Question';
import { selectIsChanging } from '../selectors';
import { useShownAppointment } from '../useShownAppointment';
import { appointmentFrame } from './frame';

/** Shows the till to which the customer is called. */
function ExpressCashierYourTurnScreen() {
  const dispatch = useAppDispatch();
  // Follows the store as long as there is a scheduleId, so a changed till shows up at once. After
  // that it keeps the last values, and the text doesn't lose its till number while the screen is
  // still open.
  const appointment = useShownAppointment();
  const isChanging = useAppSelector(selectIsChanging);
  // Holds the one open question, or undefined for none, so the two can't overlap.
  const [openQuestion, setOpenQuestion] = useState<'served' | 'cancel'>();
  const close = () => setOpenQuestion(undefined);
  // Takes the action creator itself, not an action, and calls it only when the customer says yes.
  // The question is closed first, so it is no longer asked for while the change is being saved.
  const answerWith = (change: typeof cancelSchedule | typeof expressCashierWasAttended) => () => {
    close();
    dispatch(change());
  };

  return (
    <ExpressPage
      foot={
        <ButtonPair>
          <ExpressButton look="plain" text="cancel-button" onPress={() => setOpenQuestion('cancel')} />
          <ExpressButton look="light" text="express-cashier:was-attended" onPress={() => setOpenQuestion('served')} />
        </ButtonPair>
      }
    >
      <ExpressCashierTitleSection image={images.ACTIVE_CLOCK} text="express-cashier:your-turn" />
      <View style={styles.call}>
        <ZOVTextBlock
          v4
          textContainerStyle={styles.paragraph}
          commonTextStyle={styles.text}
          texts={[
            { textKey: 'express-cashier:go-to-cashier-one' },
            { textKey: 'express-cashier:go-to-cashier-two', textParams: { cashier: appointment.cashier }, bold: true },
            { textKey: 'express-cashier:go-to-cashier-three' },
          ]}
        />
      </View>
      <AppointmentFacts appointment={appointment} />
      <Question
        isVisible={openQuestion === 'served'}
        title="express-cashier:alert-was-attended:title"
        text="express-cashier:alert-was-attended:text"
        onYes={answerWith(expressCashierWasAttended)}
        onNo={close}
      />
      <Question
        isVisible={openQuestion === 'cancel'}
        title="express-cashier:alert-cancel-schedule:title"
        text="express-cashier:alert-cancel-schedule:text"
        onYes={answerWith(cancelSchedule)}
        onNo={close}
      />
      <ZOVBlockLoader visible={isChanging} />
    </ExpressPage>
  );
}

/**
 * Shares its frame with the waiting screen, so the title and the tab bar stay the same when the
 * customer is called.
 */
export const ExpressCashierYourTurnScreenConnected = withBaseScreen(ExpressCashierYourTurnScreen, appointmentFrame);

const styles = expressSheet(
  {
    // Emphasised, since it is the only thing to do now.
    call: {
      marginBottom: 16,
      paddingVertical: 20,
      paddingHorizontal: 16,
      borderRadius: '$defaultBorderRadiusV2Borders',
      backgroundColor: '$secondaryLightColor75OpacityV2Colors',
    },
    paragraph: { textAlign: 'center' },
    text: { fontSize: 20, lineHeight: 30, color: '$graphiteV2Colors' },
  },
  { text: { fontSize: 16, lineHeight: 24 } },
);
