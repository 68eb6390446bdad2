/*
 * Checkbox for the consent, with links to the documents inside its sentence. The sentence is put
 * together from parts, which serve both the visible words and the label of the checkbox. Screen
 * reader users get a single link instead of several scattered ones. The box can't stay unticked,
 * since `requireField` checks it.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCheckBoxRadioForm } from '@/components/forms/ZOVCheckBoxRadioForm';
import { ZOVText } from '@/components/text/ZOVText';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { requireField } from '@/core/form/validators';
import { getText } from '@/core/getText';
import { pushToUsageContract } from '@/core/navigation/loginStack';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { TickBox } from '../../forms/TickBox';

/**
 * Already a finished text, yet it passes through `getText` again with the keys beside it.
 */
const rulesName = () => `${getText('sign-up:fidelity-program-rules')} ${getText('common:fidelity-program')}`;

/** Returns the parts of the consent. Those with a `tab` link to a document. */
const words = () => [
  { text: 'sign-up:second-step:read-and-accept-the' },
  { text: 'sign-up:terms-of-use', tab: 0 },
  { text: 'sign-up:second-step:comma-the' },
  { text: 'sign-up:privacy-policy', tab: 1 },
  { text: 'sign-up:second-step:and-the' },
  { text: rulesName(), tab: 2 },
];

/** Consent that is required for a registration. */
export function TermsField() {
  const isSpoken = useAppSelector(selectIsScreenReaderActive);
  // Built during the render, so that the texts are looked up then and not when the module loads.
  const all = words();
  // Joined without a separator: blanks between the parts have to be in the texts themselves.
  const label = all.map(({ text }) => getText(text)).join('');
  // The single spoken link opens tab 0. In the other branch the parts are compared with undefined,
  // because tab 0 is falsy and would otherwise lose its link. Each text is also the React key, so
  // no two parts may be the same.
  const linked = isSpoken ? (
    <Link
      text={` ${['sign-up:terms-of-use', 'sign-up:privacy-policy'].map((key) => getText(key)).join(', ')} e ${rulesName()}`}
      tab={0}
    />
  ) : (
    all.map(({ text, tab }) =>
      tab === undefined ? (
        <ZOVText key={text} v4 accessible={false} textKey={text} style={styles.text} />
      ) : (
        <Link key={text} text={text} tab={tab} />
      ),
    )
  );
  return (
    <ZOVCheckBoxRadioForm
      name="hasAcceptedTerms"
      required={requireField}
      InputComponent={(props) => (
        <TickBox {...props} accessibilityLabel={label} testID="signup:accepted-terms:check" style={styles.row}>
          <View style={styles.words}>{linked}</View>
        </TickBox>
      )}
    />
  );
}

/**
 * `tab` is the position of the document on the contract page, so the numbers in `words` must
 * follow the order of the tabs there.
 */
const Link = ({ text, tab }: { readonly text: string; readonly tab: number }) => (
  <ZOVTouchable
    onPress={() => pushToUsageContract(tab)}
    accessibilityLabel={text}
    accessibilityRole="link"
    style={styles.link}
  >
    <ZOVText v4 semiBold textKey={text} style={[styles.text, styles.linkText]} />
  </ZOVTouchable>
);

const styles = createStyles({
  row: { alignItems: 'flex-start', marginTop: 24 },
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', marginLeft: 12 },
  text: { fontSize: 14, lineHeight: 24, color: '$leadV2Colors' },
  link: { flexShrink: 1 },
  linkText: { color: '$primaryColorV2Colors' },
});
