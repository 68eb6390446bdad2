import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { sheet } from '@/theme/sheet';

import { InformationFooter } from './InformationFooter';
import { outcomeStyles } from './outcomeStyles';

/** Shown when the proposal could not be sent. */
export const ErrorSection = ({ handleReview }: { readonly handleReview: () => void }) => (
  <View style={outcomeStyles.page} accessibilityRole="alert">
    <ZOVText
      v4
      bold
      center
      accessibilityRole="header"
      textKey="nur-pre-approved:form:error:title"
      style={styles.title}
    />
    <ZOVIcon name="formErrorNur" size={72} style={styles.icon} />
    <ZOVText v4 center textKey="nur-pre-approved:form:error:content" style={styles.text} />
    <ZOVButton
      large
      text="nur-pre-approved:form:button:review"
      onPress={handleReview}
      containerStyle={outcomeStyles.button}
    />
    <InformationFooter />
  </View>
);

const styles = sheet({
  title: { marginTop: 24, fontSize: 24, lineHeight: 32, color: '$graphiteV2Colors' },
  icon: { alignSelf: 'center', marginVertical: 16, color: '$coinColorV2Colors' },
  text: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});
