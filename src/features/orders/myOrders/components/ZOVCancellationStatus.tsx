/*
 * Draws a card for a cancellation request: a heading with an icon, an explanation, and buttons for
 * help and for trying again. `cancellationLook` maps the status to icon, colours and text keys, so
 * apart from the subtitle the layout is the same for each status. The parent decides which buttons
 * exist by passing handlers; `OrderStatusSection`, for example, passes `onHelp` and no `onRetry`.
 */
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVHTMLTextBlock } from '@/components/text/ZOVHTMLTextBlock';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVOrderCancellationStatusEnum } from '@/core/enums/ZOVOrderCancellationStatusEnum';
import { getText } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles, styleText } from '@/theme/createStyles';

import { cancellationLook } from '../cancellationLooks';

interface Props {
  readonly status: string | null | undefined;
  readonly onHelp?: (() => void) | undefined;
  /**
   * Without a handler its button isn't drawn at all; the same goes for `onHelp`.
   */
  readonly onRetry?: (() => void) | undefined;
  readonly hasBorders?: boolean;
  /**
   * Reaches the retry button only, so it has no effect without `onRetry`.
   */
  readonly loading?: boolean;
}

/** Status of a cancellation request, with the actions available for it. */
export function ZOVCancellationStatus({ status, onHelp, onRetry, hasBorders = false, loading = false }: Props) {
  // Has to stay above the early return: React needs the same hooks in the same order on each
  // render, even when the status changes to one without a look.
  const hasLargeText = useHasLargeText();
  const look = cancellationLook(status);
  // A status without a look draws nothing, so callers needn't check that it is a known one.
  if (!look) return null;
  // Shared by the ring, its icon and the optional border. The title and subtitle have colours of
  // their own in the look.
  const color = styleText(look.color);
  // With large text the heading becomes a column, and the title loses `flex: 1`, which would then
  // act on its height instead of its width. The subtitle is left out for `SUCCEEDED`. The
  // description is translated first and wrapped in `<p>`, because the HTML block takes markup and
  // styles it by tag: `p` for the text, `b` for bold parts.
  return (
    <View style={[styles.card, hasBorders && { borderWidth: 1, borderColor: color }]}>
      <View style={[styles.head, hasLargeText && styles.stacked]}>
        <View style={[styles.ring, { borderColor: color }]}>
          <ZOVIcon name={look.icon} size={12} color={color} />
        </View>
        <ZOVText
          v4
          semiBold
          maxFontSizeMultiplier={maxFontScale.word}
          textKey={look.title}
          style={[!hasLargeText && styles.besideIcon, styles.title, { color: styleText(look.titleColor) }]}
        />
      </View>
      <View style={styles.body}>
        {status !== ZOVOrderCancellationStatusEnum.SUCCEEDED && (
          <ZOVText
            v4
            semiBold
            textKey={look.subtitle}
            style={[styles.text, { color: styleText(look.subtitleColor) }]}
          />
        )}
        <ZOVHTMLTextBlock
          elements={[`<p>${getText(look.description)}</p>`]}
          style={{ p: styles.text, b: styles.bold }}
        />
        {onHelp && (
          <ZOVButton
            secondary
            color="$gunPowderV2Colors"
            leftIcon="chat"
            text="common:need-help"
            onPress={onHelp}
            containerStyle={styles.button}
          />
        )}
        {onRetry && (
          <ZOVButton
            secondary
            color="$supportColorNegativeV2Colors"
            text="common:try-again"
            onPress={onRetry}
            loading={loading}
            containerStyle={styles.button}
          />
        )}
      </View>
    </View>
  );
}

/**
 * `stacked` follows `head` in the style array and so replaces its direction and alignment. The
 * ring is 24 wide with a border of 2, which leaves 4 around the icon of 12.
 */
const styles = createStyles({
  card: { borderRadius: '$defaultBorderRadiusV2Borders', backgroundColor: '$secondaryBackgroundColor' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: '$aluminumV2Colors',
  },
  ring: { width: 24, height: 24, borderRadius: 12, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
  besideIcon: { flex: 1 },
  title: { fontSize: 16, lineHeight: 20 },
  body: { padding: 16, gap: 12 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  bold: { fontFamily: '$primaryFontSemiBoldV2Fonts', fontSize: 14 },
  button: { minHeight: 44, margin: 0 },
});
