/*
 * Renders a delivery as a selectable card with its lines of text, price, footer and, below it, the
 * reason for an error. The same lines feed both the visible blocks and one spoken sentence, which
 * is why the single texts are not accessible by themselves. The kind of delivery decides which
 * lines appear and whether the footer shows the remaining minutes.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText, type ZOVTextProps } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import type { TextKey } from '@/core/getText';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { ChoiceCard, type ChoiceCardProps } from './ChoiceCard';
import { dayText, hourText, minutesUntil } from './deliveryTimes';
import { FreightValue, freightText } from './FreightValue';

export interface Freight {
  /** "DD/MM", or a text. */
  readonly day?: string;
  /**
   * Null or undefined reads as free on an enabled card, but hides the visible price on a disabled
   * one.
   */
  readonly price?: number | null;
}

export interface ZOVDeliveryCardProps extends ChoiceCardProps {
  readonly freight?: Freight | undefined;
  readonly initialHourFreight?: string | null | undefined;
  readonly endHourFreight?: string | null | undefined;
  readonly storeName?: string | null | undefined;
  /** Shows both the store and the time. */
  readonly isExpress?: boolean | undefined;
  /** Delivered within the hour. */
  readonly isForNow?: boolean | undefined;
  /** Delivered by the courier of another app, up to `maxItemQuantity` items. */
  readonly isTelvo?: boolean | undefined;
  readonly maxItemQuantity?: number | undefined;
  /** Text in the footer of a delivery within the hour. */
  readonly text?: string | null | undefined;
  /** Text key of the reason why the option can't be selected. */
  readonly errorText?: TextKey | undefined;
}

/**
 * The pieces of one line, each with its own style.
 */
type Line = readonly ZOVTextProps[];

/**
 * Chooses the lines by kind, and the first match wins: the courier, then a delivery within the
 * hour, then express. An option that is both `isForNow` and `isExpress` therefore shows the store
 * but no time.
 */
function linesOf(card: ZOVDeliveryCardProps): readonly Line[] {
  const { freight = {}, initialHourFreight, storeName, isExpress, isForNow, isTelvo, maxItemQuantity } = card;
  const { day = '' } = freight;
  if (isTelvo) {
    // The space after the number separates it from the next piece, since pieces are joined without
    // one.
    const items = { bold: true, textKey: `${maxItemQuantity ?? ''} ` };
    return [
      [{ textKey: 'common:up-to' }, items, { textKey: 'delivery:card:items' }, { textKey: ` | ${getText(day)}` }],
    ];
  }
  const from = [{ textKey: 'delivery:card:delivery-store-name' }, { bold: true, uppercase: true, textKey: storeName }];
  const when = [
    { textKey: 'delivery-card:freight-date:part1' },
    { bold: true, textKey: hourText(initialHourFreight) },
    { textKey: 'delivery:card:of' },
    { bold: true, textKey: dayText(day) },
  ];
  if (isForNow) return [from];
  return isExpress ? [from, when] : [when];
}

/** Returns the delivery time in minutes, counted from when the card was first shown. */
function useDeliveryTimeText({ isForNow, endHourFreight, text }: ZOVDeliveryCardProps) {
  // The initial function runs once, so the minutes don't count down on later renders. The hook
  // must stay above the early return to run on each render.
  const [freightMinutes] = useState(() => minutesUntil(endHourFreight));
  if (!isForNow) return undefined;
  // With 40 minutes left the text contains the number; with 5 or fewer, a time in the past or no
  // time at all (NaN) the fallback is used.
  const time =
    freightMinutes > 5
      ? getText('delivery:freight:for-now-minutes', { freightMinutes })
      : getText('delivery:freight:for-now-minutes-fallback');
  // An empty or missing `text` is dropped together with its separator.
  return [time, text].filter(Boolean).join(' | ');
}

const toPlainText = (lines: readonly Line[]) =>
  lines.map((line) => line.map(({ textKey }) => getText(textKey)).join('')).join('. ');

/** Card of a delivery to the customer. */
export function ZOVDeliveryCard(card: ZOVDeliveryCardProps) {
  const { deliveryType, freight, isTelvo, disabled, errorText } = card;
  const forNow = useDeliveryTimeText(card);
  // A disabled card shows no lines, and they are not spoken either.
  const lines = disabled ? [] : linesOf(card);
  // `forNow` is undefined for other deliveries, which then show the subtitle of their type.
  const footer = forNow ?? deliveryType.subtitle;
  const price = isTelvo ? '' : getText(freightText(freight?.price));
  // Empty parts are filtered out below, so they leave no stray full stops in the sentence.
  const spoken = [getText(deliveryType.title), price, toPlainText(lines), getText(footer), getText(errorText)];

  return (
    <View>
      <ChoiceCard
        {...card}
        footer={footer}
        spoken={spoken.filter(Boolean).join('. ')}
        price={!isTelvo && !(disabled && freight?.price == null) && <FreightValue price={freight?.price} />}
      >
        {lines.map((line, place) => (
          <ZOVTextBlock
            // oxlint-disable-next-line react/no-array-index-key -- a line has no name
            key={place}
            v4
            accessible={false}
            texts={line}
            commonTextStyle={styles.text}
          />
        ))}
      </ChoiceCard>
      {errorText && (
        <View style={styles.error}>
          <ZOVIcon name="alert" size={20} style={styles.wrong} />
          <ZOVText v4 semiBold textKey={errorText} style={[styles.errorText, styles.wrong]} />
        </View>
      )}
    </View>
  );
}

/**
 * `wrong` holds just the colour, shared by the icon and the text of the error.
 */
const styles = createStyles({
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  error: { flexDirection: 'row', gap: 8, marginTop: 8, paddingHorizontal: 4 },
  errorText: { flex: 1, fontSize: 12, lineHeight: 16 },
  wrong: { color: '$supportColorNegativeV2Colors' },
});
