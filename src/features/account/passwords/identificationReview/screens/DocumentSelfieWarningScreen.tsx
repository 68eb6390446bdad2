/*
 * Announces the selfie with the document and opens its camera. Below the picture of WarningPage it
 * adds a box with an alert and the rules for the photo, passed as children, so the box scrolls
 * with the rest while the button stays in place.
 */
import { View } from 'react-native';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToSelfieWithDocument } from '@/core/navigation/loginStack';
import { createStyles } from '@/theme/createStyles';

import { reviewFrame } from '../components/ReviewPage';
import { WarningPage } from '../components/WarningPage';

/**
 * Text keys in the order they are shown. Each is also the React key of its line and must be
 * unique.
 */
const rules = [
  'identification-review:selfie-warning-screen:warning-text-list-first',
  'identification-review:selfie-warning-screen:warning-text-list-second',
  'identification-review:selfie-warning-screen:warning-text-list-third',
  'identification-review:selfie-warning-screen:warning-text-list-fourth',
];

/**
 * This is the last of the three warnings, reached from the preview of the document's back.
 */
const DocumentSelfieWarning = () => (
  <WarningPage
    title="identification-review:selfie-warning-screen:info-title-text"
    texts={['identification-review:selfie-warning-screen:info-text']}
    icon="identity-user"
    iconLabel="identification-review:warning-selfie-screen:icon-accessibility-text"
    button="identification-review:selfie-warning-screen:button-text"
    onPress={() => pushToSelfieWithDocument()}
    testID="send-document-selfie-step:button:take-picture"
  >
    <View style={styles.warning}>
      <View style={styles.head}>
        <ZOVIcon name="alert" size={22} style={styles.icon} />
        <ZOVText v4 medium textKey="identification-review:selfie-warning-screen:warning-title" style={styles.title} />
      </View>
      {rules.map((rule) => (
        <ZOVText key={rule} v4 textKey={rule} style={styles.rule} />
      ))}
    </View>
  </WarningPage>
);

/**
 * Shares its title and frame with the warnings for the two sides of the document.
 */
export const DocumentSelfieWarningScreen = withBaseScreen(
  DocumentSelfieWarning,
  reviewFrame('identification-review:warning-screen:screen-title'),
);

/**
 * The gap of the box spaces the heading and the rules evenly, so the texts need no margins and a
 * rule can be added or removed without touching the styles.
 */
const styles = createStyles({
  warning: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: '$pearlV2Colors' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { color: '$supportColorOfferV2Colors' },
  title: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  rule: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
