/*
 * Thanks the customer after the service and offers two ways on: the button at the foot opens the
 * rating screen, and the close button in the top bar opens DeclineSurvey. Closing doesn't leave
 * the screen by itself, it just sets isDeclining, and answering no in the survey hides it again.
 * While the slice reports a change, a blocking loader covers the page.
 */
import { useLayoutEffect, useState } from 'react';

import { images } from '#images';
import { ZOVBlockLoader } from '@/components/loading/ZOVBlockLoader';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToCashierServiceRate } from '@/core/navigation/expressCashierStack';
import { useAppSelector } from '@/core/state';
import { styleText } from '@/theme/createStyles';

import { DeclineSurvey } from '../components/DeclineSurvey';
import { ExpressButton } from '../components/ExpressButton';
import { ExpressCashierTitleSection } from '../components/ExpressCashierTitleSection';
import { ExpressPage } from '../components/ExpressPage';
import { expressSheet } from '../components/expressSheet';
import { selectIsChanging } from '../selectors';
import { appointmentFrame } from './frame';

/** Shown after the service, with a button to rate it. */
function ExpressCashierServiceCompletedScreen({ navigation }: ScreenProps) {
  const [isDeclining, setDeclining] = useState(false);
  const isChanging = useAppSelector(selectIsChanging);

  // A layout effect runs before the screen is painted, so the close button doesn't pop in
  // afterwards. It needs no other dependency than navigation, because React keeps setDeclining the
  // same for the life of the component.
  useLayoutEffect(() => {
    const close = {
      icon: 'close',
      iconSize: 20,
      color: styleText('$primaryColorV2Colors'),
      accessibilityLabel: 'accessibility:close-button',
      onPress: () => setDeclining(true),
    };
    navigation.setParams({ topBar: { rightButtons: [close] } });
  }, [navigation]);

  return (
    <ExpressPage
      foot={<ExpressButton look="dark" text="express-cashier:avaliate-attendment" onPress={pushToCashierServiceRate} />}
    >
      <ExpressCashierTitleSection image={images.CHECK} text="express-cashier:service-completed" />
      <ZOVText v4 center textKey="express-cashier:service-completed-info" style={styles.text} />
      <DeclineSurvey isVisible={isDeclining} onNo={() => setDeclining(false)} />
      <ZOVBlockLoader visible={isChanging} />
    </ExpressPage>
  );
}

/**
 * The topBar must come after the spread: it replaces the whole topBar of appointmentFrame, if
 * there is one, and isn't merged with it.
 */
export const ExpressCashierServiceCompletedScreenConnected = withBaseScreen(ExpressCashierServiceCompletedScreen, {
  ...appointmentFrame,
  topBar: { visible: true, title: { text: 'express-cashier:service-completed-header-title' } },
});

const styles = expressSheet(
  {
    text: { maxWidth: 300, alignSelf: 'center', fontSize: 20, lineHeight: 28, color: '$leadV2Colors' },
  },
  { text: { fontSize: 16, lineHeight: 24 } },
);
