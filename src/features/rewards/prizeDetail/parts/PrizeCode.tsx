/*
 * Shows the code and the password of a prize, each in a copyable box with its own label and
 * feedback text. Either may be missing: with just a code there is one box, and with neither the
 * container and its top margin are left out too.
 */
import { View } from 'react-native';

import { ZOVCopyToClipboard } from '@/components/notices/ZOVCopyToClipboard';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  code: string | null | undefined;
  /**
   * Fills the placeholder named code in its own feedback text.
   */
  password: string | null | undefined;
}

/** Code and password that the partner asks for. */
export const PrizeCode = ({ code, password }: Props) =>
  (code || password) && (
    <View style={styles.codes}>
      {code && (
        <ZOVCopyToClipboard
          code={String(code)}
          label={getText('prize:detail:your-code')}
          feedback={getText('prize:detail:your-code:feedback', { code })}
        />
      )}
      {password && (
        <ZOVCopyToClipboard
          code={String(password)}
          label={getText('prize:detail:your-password')}
          feedback={getText('prize:detail:your-password:feedback', { code: password })}
        />
      )}
    </View>
  );

const styles = createStyles({ codes: { gap: 12, marginTop: 18 } });
