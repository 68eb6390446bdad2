/*
 * Lists the rules for a password and, once something is typed, marks each as met or missed. The
 * result is computed from the `password` prop on every render and isn't stored or reported
 * anywhere, so the form needs its own validators.
 */
import { Platform, View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import {
  hasAtLeastEightCharactersRegex,
  hasAtLeastOneSpecialCharacterRegex,
  hasLettersAndNumbersRegex,
  hasUppercaseAndLowercaseLettersRegex,
} from '@/utils/patterns';

/**
 * The order here is the order on screen. The text key also serves as the React key, so it must be
 * unique.
 */
const rules = [
  ['reset-password:rules:size', hasAtLeastEightCharactersRegex],
  ['reset-password:rules:upper-and-lower', hasUppercaseAndLowercaseLettersRegex],
  ['reset-password:rules:letters-and-numbers', hasLettersAndNumbersRegex],
  ['reset-password:rules:special-character', hasAtLeastOneSpecialCharacterRegex],
] as const;

interface Props {
  readonly password?: string | undefined;
  /** Whether phones' screen readers read it, as one text. Browsers always do. */
  readonly accessible?: boolean;
}

/** Rules for a safe password, checked while typing. Doesn't validate the field. */
export function ZOVPasswordRules({ password = '', accessible = false }: Props) {
  return (
    <View
      {...(Platform.OS !== 'web' && {
        accessible,
        'aria-hidden': !accessible,
        importantForAccessibility: accessible ? 'yes' : 'no-hide-descendants',
      })}
    >
      <ZOVText v4 textKey="reset-password:rules:title" style={styles.text} />
      {rules.map(([key, rule]) => {
        // With nothing typed, the rules appear as a plain list without marks, so an untouched
        // field shows no failures. The dash is left out when the list is read aloud.
        if (!password) {
          return <ZOVText key={key} v4 textKey={`${accessible ? '' : '- '}${getText(key)}`} style={styles.text} />;
        }
        // Each rule is tested on its own. "A!" meets only the one for special characters, so it
        // gets one check and three crosses.
        const isMet = rule.test(password);
        // Icon and text share this colour, so both change together.
        const color = isMet ? styles.met : styles.missed;
        return (
          <View key={key} style={styles.rule}>
            <View style={styles.mark}>
              <ZOVIcon name={isMet ? 'check' : 'close'} size={isMet ? 13 : 8} style={color} />
            </View>
            <ZOVText v4 textKey={key} style={[styles.text, color]} />
          </View>
        );
      })}
    </View>
  );
}

const styles = createStyles({
  text: { fontSize: 14, lineHeight: 22, color: '$leadV2Colors' },
  rule: { flexDirection: 'row', alignItems: 'center' },
  mark: { width: 20 },
  met: { color: '$supportColorPositiveV2Colors' },
  missed: { color: '$supportColorNegativeV2Colors' },
});
