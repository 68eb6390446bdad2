/*
 * Shows one entry of a history: a status label, a text, and on the right either an amount with its
 * sign or a button that copies the entry's key. The transaction alone chooses between them, so a
 * caller passes the amount without a sign.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVTransactionEnum as TRANSACTION } from '@/core/enums/ZOVTransactionEnum';
import { getText, type TextKey } from '@/core/getText';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import type { ColorName } from '@/theme/styleVariables';
import { copyToClipboard } from '@/utils/clipboard';

import { ZOVStatusLabel } from './ZOVStatusLabel';

/**
 * A row also needs a key that is unique within its day, since the list uses uniqueKey to tell
 * cards apart.
 */
export interface HistoryRow {
  readonly status: { readonly text: TextKey; readonly color: ColorName };
  /** Text key or finished text. */
  readonly text: string;
  /**
   * Finished text such as "R$ 10,00", shown unchanged after the sign. It isn't shown for COPY.
   */
  readonly value: string;
  /** Also the text that the copy button copies. */
  readonly uniqueKey: string;
  /**
   * COPY shows the button and DECREASE a minus; every other value shows a plus.
   */
  readonly transaction: TRANSACTION;
}

/**
 * The message waits for the outcome, so success is reported only once the text has been copied.
 */
async function copy(code: string) {
  ToastrService.show((await copyToClipboard(code)) ? 'clipboard:copy-success' : 'unexpected:error');
}

/** Entry of a history, with its amount or a copy button. */
export const ZOVTransferCard = ({ status, text, value, uniqueKey, transaction }: HistoryRow) => (
  <ZOVCard base style={styles.card}>
    <ZOVStatusLabel {...status} />
    <View style={styles.row}>
      <ZOVText v4 textKey={text} style={[styles.text, useHasLargeText() && styles.wide]} />
      {transaction === TRANSACTION.COPY ? (
        <ZOVTouchable
          onPress={() => void copy(uniqueKey)}
          hitSlop={12}
          accessibilityLabel="copy-to-clipboard:copy"
          style={styles.copy}
        >
          <ZOVIcon name="clipboard" size={20} style={styles.icon} />
        </ZOVTouchable>
      ) : (
        <Value value={value} isGone={transaction === TRANSACTION.DECREASE} />
      )}
    </View>
  </ZOVCard>
);

/**
 * The sign is shown as a character but read out as a word, because screen readers may skip a lone
 * "-" or "+". With "R$ 10,00" and isGone the text gets "-" and the label gets the word for minus.
 */
const Value = ({ value, isGone }: { value: string; isGone: boolean }) => (
  <ZOVText
    v4
    semiBold
    textKey="transfer-card:value-text"
    textParams={{ signal: isGone ? '-' : '+', value }}
    accessibilityLabel={getText('transfer-card:value-text', {
      signal: getText(isGone ? 'common:minus' : 'common:plus'),
      value,
    })}
    style={[styles.value, isGone && styles.gone]}
  />
);

/**
 * In wide, a basis of 80% leaves too little room beside the text, so the wrapping row moves the
 * amount down. The copy button is 20 high like a line of text, and its hitSlop of 12 on both sides
 * makes 44 to touch.
 */
const styles = createStyles({
  card: { padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: 24 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  // The amount stands below.
  wide: { flexBasis: '80%' },
  value: { flexShrink: 0, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  gone: { color: '$supportColorNegativeV2Colors' },
  copy: { height: 20, justifyContent: 'center' },
  icon: { color: '$primaryColorV2Colors' },
});
