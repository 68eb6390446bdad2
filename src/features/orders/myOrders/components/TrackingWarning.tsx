/*
 * Turns an order into at most one warning box. `warningOf` decides from the status code and
 * `needReschedule` which warning applies and builds its paragraphs as data; the component then
 * only draws them, or nothing when there is no warning.
 */
import { View } from 'react-native';

import { ZOVInfo } from '@/components/popups/ZOVInfo';
import { ZOVTextBlock, type ZOVTextBlockProps } from '@/components/text/ZOVTextBlock';
import { getText } from '@/core/getText';
import type { OrderModel } from '@/core/models/OrderModel';
import { createStyles } from '@/theme/createStyles';
import { plannedDay } from '@/utils/dates';
import { keepHoursTogether } from '@/utils/texts';

interface Warning {
  readonly name: string;
  /**
   * One entry for each paragraph, made of text pieces with their own weight. An empty entry stands
   * for a paragraph to leave out.
   */
  readonly lines: readonly ZOVTextBlockProps['texts'][];
}

/**
 * The two cases exclude each other: "NEAS" needs `needReschedule` to be falsy, and "INT" needs it
 * to be truthy. "NEAS" with `needReschedule` set passes the first test by, fails the second and
 * gives undefined.
 */
function warningOf({ statusCode, needReschedule, dayChoosed, timeChoosed }: OrderModel): Warning | undefined {
  if (statusCode === 'NEAS' && !needReschedule) {
    return {
      name: 'payment-in-analysis-tracking-warning',
      lines: [
        [
          { bold: true, textKey: 'order-tracking:tracking-warning:in-analysis:title' },
          { textKey: 'order-tracking:tracking-warning:in-analysis:text' },
        ],
      ],
    };
  }
  if (statusCode !== 'INT' || !needReschedule) return undefined;
  // Only the date decides whether the second paragraph appears. A missing hour becomes an empty
  // string, so the paragraph is still shown, without that hour.
  const planned = {
    date: plannedDay(dayChoosed),
    hourBegin: timeChoosed?.ini ?? '',
    hourEnd: timeChoosed?.end ?? '',
  };
  // The planned date is turned into its final text here, because `keepHoursTogether` works on the
  // finished sentence and not on a text key. That sentence is then passed on as `textKey`.
  return {
    name: 'impacted-delivery-tracking-warning',
    lines: [
      [
        { bold: true, textKey: 'order-tracking:tracking-warning:approved-payment-delivery-impacted:title' },
        { textKey: 'order-tracking:tracking-warning:approved-payment-delivery-impacted:text' },
      ],
      planned.date
        ? [
            { textKey: 'order-tracking:general-data:planned-reschedule-delivery-label' },
            {
              bold: true,
              textKey: keepHoursTogether(
                getText('order-tracking:general-data:planned-reschedule-delivery-data', planned),
              ),
            },
          ]
        : [],
    ],
  };
}

/** Warns that the payment is under review, or that the delivery can't arrive as planned. */
export function TrackingWarning({ order }: { readonly order: OrderModel }) {
  const warning = warningOf(order);
  if (!warning) return null;
  // Empty paragraphs are dropped before their first piece is read for the key. The key is the
  // translated first piece, so two paragraphs of one warning must not begin with the same text.
  return (
    <ZOVInfo icon="alert" description="" wrapperStyle={styles.box} testID={warning.name}>
      <View>
        {warning.lines.map(
          (texts) =>
            texts.length > 0 && (
              <ZOVTextBlock
                key={getText(String(texts[0] && texts[0].textKey))}
                v4
                texts={texts}
                commonTextStyle={styles.text}
              />
            ),
        )}
      </View>
    </ZOVInfo>
  );
}

const styles = createStyles({
  box: { marginBottom: 24, borderRadius: '$defaultBorderRadiusV2Borders', backgroundColor: '$silverV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
});
