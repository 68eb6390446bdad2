import { View } from 'react-native';

import { getText } from '@/core/getText';
import { sheet } from '@/theme/sheet';
import { copyToClipboard } from '@/utils/clipboard';

import { ZOVOldButton } from '../buttons/ZOVOldButton';
import { ToastrService } from '../popups/ToastrService';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

export interface ZOVCopyToClipboardProps {
  code: string;
  /** What the code is called, as a finished text. */
  label: string;
  /** The toast after copying. */
  feedback?: string | undefined;
}

/** A code to hand over, such as a voucher's, with a button that copies it. */
export function ZOVCopyToClipboard({ code, label, feedback }: ZOVCopyToClipboardProps) {
  const copy = async () => {
    const isCopied = await copyToClipboard(code);
    ToastrService.show(
      isCopied ? feedback || getText('copy-to-clipboard:copy:success-toast', { code }) : 'unexpected:error',
    );
  };
  // Read letter by letter, and once only.
  const spelt = Array.from(code).join(' ');
  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <ZOVText
          bold
          textKey={`${label}:`}
          accessibilityLabel={getText('copy-to-clipboard:label:accessibility', { label, code: spelt })}
          style={styles.label}
        />
        <View aria-hidden importantForAccessibility="no-hide-descendants">
          <ZOVText accessible={false} textKey={code} />
        </View>
      </View>
      <ZOVOldButton
        onPress={() => void copy()}
        accessibilityLabel="copy-to-clipboard:copy:accessibility"
        accessibilityLabelParams={{ label }}
        containerStyle={styles.center}
        style={styles.button}
      >
        <ZOVText accessible={false} textKey="copy-to-clipboard:copy" style={styles.buttonText} />
        <ZOVIcon name="clipboard" size={13} style={styles.icon} />
      </ZOVOldButton>
    </View>
  );
}

const styles = sheet({
  box: {
    width: '100%',
    minHeight: 60,
    marginVertical: 8,
    paddingVertical: 6,
    paddingHorizontal: 16,
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderWidth: 3,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: '$secondaryColorV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  texts: { flexShrink: 1, justifyContent: 'space-between' },
  label: { fontSize: 14, letterSpacing: 0 },
  center: { alignSelf: 'center' },
  button: {
    minWidth: 77,
    minHeight: 27,
    padding: 0,
    paddingHorizontal: 6,
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$secondaryColorV2Colors',
  },
  buttonText: { fontSize: 13, color: '$tertiaryFontColor' },
  icon: { paddingLeft: 5, color: '$whiteIconColor' },
});
