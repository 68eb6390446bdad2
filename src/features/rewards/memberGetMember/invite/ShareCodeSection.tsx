/*
 * Shows the invitation code with one control to copy it and another to share it. Both end in a
 * toast when the clipboard is used, because sharing falls back to copying. Without a code the two
 * controls are disabled, so the handlers don't check for an empty one.
 */
import { MemberGetMemberAnalytics } from '@/analytics/events/MemberGetMemberAnalytics';
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { CodeBox } from '@/components/notices/CodeBox';
import { ToastrService } from '@/core/app/ToastrService';
import { getText } from '@/core/getText';
import { share } from '@/platform/share/share';
import { createStyles } from '@/theme/createStyles';
import { copyToClipboard } from '@/utils/clipboard';

import { accentColor } from '../accentColor';

interface Props {
  code?: string;
  shareMessage?: string;
}

async function copy(text: string, feedback: 'clipboard:copy-success' | 'mgm:create-share:message-copied') {
  // The toast waits for the clipboard's result, so success is announced only after the text has
  // been written.
  ToastrService.show((await copyToClipboard(text)) ? feedback : 'unexpected:error');
}

/** Copies the message on platforms without a share sheet. */
async function shareOrCopy(message: string) {
  if (!(await share(message))) await copy(message, 'mgm:create-share:message-copied');
}

/** The customer's invitation code, to copy or to share. */
export function ShareCodeSection({ code = '', shareMessage = '' }: Props) {
  const copyCode = () => {
    void copy(code, 'clipboard:copy-success');
    MemberGetMemberAnalytics.copyCode();
  };
  const shareCode = () => {
    // Without a prepared message the bare code is shared. The analytics event doesn't wait for the
    // outcome.
    void shareOrCopy(shareMessage || code);
    MemberGetMemberAnalytics.shareCode();
  };
  // Spaces make a screen reader spell the code: "AB1" becomes "A B 1".
  const spelledCode = Array.from(code).join(' ');
  return (
    <>
      <CodeBox
        code={code}
        label="mgm:create-share:your-code"
        spokenCode={getText('mgm:create-share:accessibility:your-code', { code: spelledCode })}
        spokenButton="mgm:create-share:copy"
        onCopy={copyCode}
        color={accentColor}
        disabled={!code}
      />
      <ZOVButton
        large
        text="mgm:create-share:share-button"
        accessibilityLabel="mgm:create-share:share-button:accessibility"
        onPress={shareCode}
        color={accentColor}
        disabled={!code}
        containerStyle={styles.button}
      />
    </>
  );
}

const styles = createStyles({ button: { margin: 0, marginTop: 12 } });
