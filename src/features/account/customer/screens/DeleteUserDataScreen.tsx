/*
 * Explains what leaving the programme means and asks for confirmation before going on to the
 * validation screen. The texts come from the app settings, with a built-in one if no explanation
 * is configured. The button only opens the alert: "yes" leads on to the validation, "no" returns
 * to the home screen. Nothing is deleted here.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVHTMLTextBlock } from '@/components/text/ZOVHTMLTextBlock';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import {
  pushToDeleteUserDataValidationScreen,
  pushToMyAccountFromPolitics,
  replaceToHome,
} from '@/core/navigation/fidelityStack';
import { type RootState, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { formFrame, FormPage } from '../../forms/FormPage';
import { InfoText } from '../components/InfoText';

interface Explanation {
  /**
   * Replaces the built-in explanation when present.
   */
  readonly informative?: readonly string[];
  /**
   * Shown in a card that leads to the account; without it the card is left out.
   */
  readonly alert?: readonly string[];
}

/**
 * Adds the setting to the shared type from here, so that this feature owns the shape of its own
 * texts.
 */
declare module '@/core/appSettings/types' {
  interface AppSettings {
    /** Texts for customers who want to leave the programme. */
    readonly deleteUserData?: Explanation;
  }
}

/**
 * A constant, because the selector must return the same object each time. A new `{}` per call
 * would look like a changed state and render the screen again after unrelated actions.
 */
const none: Explanation = {};
const selectExplanation = ({ appSettings }: RootState) => appSettings.settings?.deleteUserData ?? none;

/** Explains the consequences before the customer leaves the programme. */
function DeleteUserData() {
  const { informative, alert } = useAppSelector(selectExplanation);
  const [isAsking, setAsking] = useState(false);

  const confirm = () => {
    // Closes the alert before navigating; this screen can stay mounted beneath the next one, and
    // would otherwise still show the question on return.
    setAsking(false);
    pushToDeleteUserDataValidationScreen();
  };
  // The card is read as one element: its label joins the attention heading, a full stop and the
  // alert texts. On Android, `no-hide-descendants` keeps the reader from going through the same
  // words again inside the card.
  return (
    <FormPage
      action={
        <ZOVButton
          large
          secondary
          text="common:continue"
          rightIcon="chevron-right"
          onPress={() => setAsking(true)}
          containerStyle={styles.button}
        />
      }
    >
      {informative ? (
        <ZOVHTMLTextBlock elements={informative} style={texts} />
      ) : (
        <InfoText text="delete-user-data:confirmation-alert-text" />
      )}
      {alert && (
        <ZOVTouchable
          onPress={pushToMyAccountFromPolitics}
          accessibilityLabel={[`${getText('common:attention')}.`, ...alert].join(' ')}
          style={styles.card}
        >
          <View importantForAccessibility="no-hide-descendants">
            <View style={styles.heading}>
              <ZOVIcon name="alert" size={22} style={styles.icon} />
              <ZOVText v4 semiBold textKey="common:attention" style={styles.title} />
            </View>
            <ZOVHTMLTextBlock elements={alert} style={texts} />
          </View>
        </ZOVTouchable>
      )}
      <ZOVAlert
        v4
        isVisible={isAsking}
        title="delete-user-data:screen-title"
        text="delete-user-data:confirmation-alert-text"
        onConfirmText="common:yes"
        onConfirm={confirm}
        onCancelText="common:no"
        onCancel={() => replaceToHome()}
      />
    </FormPage>
  );
}

/**
 * The wrapper adds the screen frame that `formFrame` describes; navigation should use this export,
 * since the inner component stays private.
 */
export const DeleteUserDataScreen = withBaseScreen(DeleteUserData, formFrame);

/**
 * The keys are the names of HTML tags, and each holds the style for that element in both text
 * blocks.
 */
const texts = createStyles({
  h1: {
    marginBottom: 16,
    fontSize: 20,
    lineHeight: 28,
    fontFamily: '$primaryFontBoldV2Fonts',
    color: '$graphiteV2Colors',
  },
  p: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  li: { marginTop: 8, fontSize: 16, lineHeight: 24 },
  br: { height: 25 },
  a: { fontFamily: '$primaryFontBoldV2Fonts', color: '$primaryColorV2Colors' },
});

const styles = createStyles({
  card: { marginTop: 24, padding: 16, borderRadius: 12, backgroundColor: '$pearlV2Colors' },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  icon: { color: '$primaryColorV2Colors' },
  title: { marginLeft: 8, fontSize: 16, color: '$graphiteV2Colors' },
  button: { marginTop: 24, marginBottom: 0, marginHorizontal: 0 },
});
