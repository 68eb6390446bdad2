/*
 * Lets the customer rate the service with one to five stars, or decline to. The number of stars
 * stays in local state until the positive button dispatches rate, while the negative button opens
 * DeclineSurvey. The facts shown come from useShownAppointment, and the blocking loader depends on
 * the slice. Nothing here navigates after a rating, so leaving the screen is up to whatever
 * handles the action.
 */
import { useState } from 'react';

import { images } from '#images';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVBlockLoader } from '@/components/loading/ZOVBlockLoader';
import { ZOVStarsRange } from '@/components/offers/ZOVStarsRange';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';
import { dayjs } from '@/utils/dayjs';

import { rate } from '../actions';
import { StoreAndTime } from '../components/AppointmentFacts';
import { DeclineSurvey } from '../components/DeclineSurvey';
import { ExpressButton } from '../components/ExpressButton';
import { ExpressCashierTitleSection } from '../components/ExpressCashierTitleSection';
import { ButtonPair, ExpressPage } from '../components/ExpressPage';
import { selectIsChanging } from '../selectors';
import { useShownAppointment } from '../useShownAppointment';
import { appointmentFrame } from './frame';

/** Rates the service with stars. */
function ExpressCashierServiceRateScreen() {
  const dispatch = useAppDispatch();
  const { dtSchedule, storeName, question } = useShownAppointment();
  const isChanging = useAppSelector(selectIsChanging);
  // Zero means that no star has been tapped yet, and it keeps the positive button disabled, so
  // rate is never dispatched with 0. The stars report an index that starts at 0, hence the + 1
  // below: tapping the third star gives index 2 and stores 3.
  const [stars, setStars] = useState(0);
  const [isDeclining, setDeclining] = useState(false);

  // An empty question falls back to the general title, which is why || is used and not ??. The
  // time is left empty without dtSchedule, because dayjs(undefined) stands for the current moment
  // and would show a time that was never booked.
  return (
    <ExpressPage
      foot={
        <ButtonPair>
          <ExpressButton look="plain" text="service-rate:negative" onPress={() => setDeclining(true)} />
          <ExpressButton
            look="dark"
            text="service-rate:positive"
            onPress={() => dispatch(rate(stars))}
            disabled={stars === 0}
          />
        </ButtonPair>
      }
    >
      <ExpressCashierTitleSection image={images.RATE} text={question || 'service-rate'} />
      <ZOVCard base style={styles.card}>
        <StoreAndTime
          store={storeName}
          name="service-rate:scheduled"
          time={dtSchedule ? dayjs(dtSchedule).format('HH:mm') : ''}
        />
        <ZOVStarsRange
          total={5}
          active={stars}
          size={35}
          color={styleText('$secondaryAccent')}
          onClick={(index) => setStars(index + 1)}
          containerStyle={styles.stars}
          starStyle={styles.star}
        />
        <ZOVText v4 center textKey="service-rate:desc" style={styles.text} />
      </ZOVCard>
      <DeclineSurvey isVisible={isDeclining} onNo={() => setDeclining(false)} />
      <ZOVBlockLoader visible={isChanging} />
    </ExpressPage>
  );
}

export const ExpressCashierServiceRateScreenConnected = withBaseScreen(
  ExpressCashierServiceRateScreen,
  appointmentFrame,
);

const styles = createStyles(
  {
    card: { padding: 16 },
    stars: { justifyContent: 'space-between', marginVertical: 12 },
    star: { width: 56, marginRight: 0, paddingVertical: 10, textAlign: 'center' },
    text: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  },
  { star: { width: 48 } },
);
