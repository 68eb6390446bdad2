/*
 * Draws one message with its title, text and date. The layout follows the entry: a dot marks it as
 * unread, and a missing action disables the press and removes the button role. With large text,
 * the title row may wrap to make room for the date. Screen readers get the texts without emojis.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { brandSelect } from '@/environments/brand';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import { removeEmojiFromText } from '@/utils/texts';

import type { Entry } from '../NotificationReducer';

/**
 * The card is memoized, so pass a stable onPress; a new function on each render would draw every
 * card again.
 */
interface Props {
  readonly entry: Entry;
  readonly onPress: (entry: Entry) => void;
}

/**
 * Turns null into undefined, which leaves the label unset.
 */
const spoken = (text?: string | null) => removeEmojiFromText(text) ?? undefined;

/** Message of the history. A press opens its link. */
export const NotificationCard = memo(function NotificationCard({ entry, onPress }: Props) {
  // A missing wasRead counts as unread. History entries bring sendDate, shown beside the title,
  // while opened push messages bring dateTime, shown below the text. The double negations on both
  // matter, because React Native fails on an empty string that is rendered outside a text.
  const { title, body, sendDate, dateTime, wasRead, action } = entry;
  const hasLargeText = useHasLargeText();
  return (
    <ZOVTouchable
      onPress={() => onPress(entry)}
      disabled={!action}
      // No label: the texts inside name the button.
      role={action ? 'button' : undefined}
      activeOpacity={0.6}
    >
      <ZOVCard base style={styles.card}>
        <View style={[styles.top, hasLargeText && styles.wrapped]}>
          {!wasRead && <View style={styles.dot} />}
          <ZOVText
            v4
            {...brandSelect({ ru: { semiBold: true }, ke: { medium: true } })}
            numberOfLines={2}
            textKey={title}
            accessibilityLabel={spoken(title)}
            style={[styles.title, hasLargeText && styles.wide]}
          />
          {!!sendDate && <ZOVText v4 numberOfLines={1} textKey={sendDate} style={styles.date} />}
        </View>
        <View style={styles.content}>
          <ZOVText v4 textKey={body} accessibilityLabel={spoken(body)} style={styles.body} />
          {!!dateTime && <ZOVText v4 textKey={dateTime} style={[styles.date, styles.underBody]} />}
        </View>
      </ZOVCard>
    </ZOVTouchable>
  );
});

/**
 * With large text, wide gives the title 80% of the row. In a row of 300 that is 240, which leaves
 * 52 for the date after the gap of 8, or 36 if the dot is there, so a longer date moves to the
 * next line.
 */
const styles = createStyles({
  card: { padding: 0 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  // The date stands below the title.
  wrapped: { flexWrap: 'wrap' },
  wide: { flexBasis: '80%' },
  dot: { width: 8, height: 8, marginTop: 6, borderRadius: 4, backgroundColor: '$primaryAccent' },
  title: { flex: 1, fontSize: 16, lineHeight: 20, color: '$primaryColorV2Colors' },
  date: { fontSize: 12, lineHeight: 20, color: '$secondaryFontColor' },
  content: { paddingVertical: 12, paddingHorizontal: 16, borderTopWidth: 1, borderTopColor: '$aluminumV2Colors' },
  body: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  underBody: { marginTop: 4 },
});
