/*
 * Draws a cancellation status as a small pill with an icon and a title, using the same
 * `cancellationLook` as the full card. A date is added below the title only while the status is
 * `REQUESTED`.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVOrderCancellationStatusEnum } from '@/core/enums/ZOVOrderCancellationStatusEnum';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles, styleText } from '@/theme/createStyles';
import { dayjs } from '@/utils/dayjs';

import { cancellationLook } from '../cancellationLooks';

interface Props {
  readonly status: string | null | undefined;
  /** Date of the status, in the back-end's format. */
  readonly date: string | null | undefined;
}

/** One-line version of `ZOVCancellationStatus`, for lists. */
export function ZOVCancellationStatusInfo({ status, date }: Props) {
  const look = cancellationLook(status);
  // A status without a look leaves no empty pill in the list.
  if (!look) return null;
  // A missing date is replaced by a string because `dayjs(undefined)` means the current time,
  // which would be shown as if it were the request's. `isValid()` then keeps unreadable dates off
  // the screen.
  const since = dayjs(date ?? '');
  return (
    <View style={[styles.pill, look.background && { backgroundColor: styleText(look.background) }]}>
      <ZOVIcon name={look.icon} size={16} color={styleText(look.color)} />
      <View style={styles.words}>
        <ZOVText
          v4
          semiBold
          maxFontSizeMultiplier={maxFontScale.word}
          textKey={look.title}
          style={[styles.title, { color: styleText(look.titleColor) }]}
        />
        {status === ZOVOrderCancellationStatusEnum.REQUESTED && since.isValid() && (
          <ZOVText v4 textKey={since.format('DD/MM/YYYY • HH:mm')} style={styles.date} />
        )}
      </View>
    </View>
  );
}

/**
 * With a title of one line, 20 plus 16 of padding is 36, so the minimum of 40 applies. A date line
 * adds 16 and the pill grows to 52.
 */
const styles = createStyles({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 40,
    marginTop: 16,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 24,
  },
  words: { flex: 1 },
  title: { fontSize: 14, lineHeight: 20 },
  date: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
});
