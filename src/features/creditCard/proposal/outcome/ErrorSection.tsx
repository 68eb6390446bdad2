/*
 * Shows the two pages for a proposal without a confirmed outcome: one sends the customer back to
 * the forms, the other asks again whether the proposal arrived. Both are thin wrappers that hand
 * their texts and callback to the same private layout, which ends with the contacts of the card
 * company. They keep no state, so the parent decides which one is visible and when the button is
 * busy.
 */
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { StepTitle } from '../StepTitle';
import { InformationFooter } from './InformationFooter';
import { outcomeStyles } from './outcomeStyles';

interface Props {
  readonly title: TextKey;
  readonly text: TextKey;
  readonly button: TextKey;
  /**
   * Left out by the error page, whose button only navigates and so has nothing to wait for.
   */
  readonly isBusy?: boolean;
  readonly onPress: () => void;
}

/**
 * The single button is the page's only action besides the contacts in the footer. A change of
 * layout here affects both outcomes.
 */
const Problem = ({ title, text, button, isBusy = false, onPress }: Props) => (
  <View style={outcomeStyles.page}>
    <StepTitle bold center textKey={title} style={styles.title} />
    <ZOVIcon name="formErrorNur" size={72} style={styles.icon} />
    <ZOVText v4 center textKey={text} style={styles.text} />
    <ZOVButton large text={button} loading={isBusy} onPress={onPress} containerStyle={outcomeStyles.button} />
    <InformationFooter />
  </View>
);

/** Shown when the proposal could not be sent. */
export const ErrorSection = ({ handleReview }: { readonly handleReview: () => void }) => (
  <Problem
    title="nur-pre-approved:form:error:title"
    text="nur-pre-approved:form:error:content"
    button="nur-pre-approved:form:button:review"
    onPress={handleReview}
  />
);

/** Shown while nobody knows whether the proposal has arrived. */
export const UnknownSection = ({
  isChecking,
  onCheck,
}: {
  /**
   * Turns on the button's loading state while a check is running.
   */
  readonly isChecking: boolean;
  readonly onCheck: () => void;
}) => (
  <Problem
    title="nur-pre-approved:form:unknown:title"
    text="nur-pre-approved:form:unknown:content"
    button="nur-pre-approved:form:unknown:check"
    isBusy={isChecking}
    onPress={onCheck}
  />
);

const styles = createStyles({
  title: { marginTop: 24, fontSize: 24, lineHeight: 32, color: '$graphiteV2Colors' },
  icon: { alignSelf: 'center', marginVertical: 16, color: '$coinColorV2Colors' },
  text: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});
