/*
 * Shows, from its props alone, when an offer was activated and how long it still runs, followed by
 * a box with its rules. The visible texts and the screen reader labels come from the same helper
 * and the same list of rules, so a change to either reaches both.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getAccessibleDate } from '@/core/accessibility/accessibleText';
import { getText } from '@/core/getText';
import { withTheme } from '@/theme/withTheme';

import { Tint } from '../card/Tint';

export interface ActivationDetailSectionProps {
  /** "DD/MM/YYYY" */
  readonly activationDate: string;
  /** "HH:mm" */
  readonly activationTime: string;
  /** Days until the offer ends. */
  readonly days: number;
  /**
   * Matters only together with `products`: both must be true for the separating line at the
   * bottom.
   */
  readonly multiplePlu: boolean;
  /** Whether it is the store's own offer, which needs no activation. */
  readonly ecom: boolean;
  /**
   * Shows the activation strip, unless `ecom` is true as well.
   */
  readonly activated: boolean;
  /** Whether a list of products follows. */
  readonly products: boolean;
  /** Whether the offer is only for payments with the brand's card. */
  readonly nur: boolean;
}

/** Activation date and rules of an offer. */
export function ActivationDetailSection({
  activationDate,
  activationTime,
  days,
  multiplePlu,
  ecom,
  activated,
  products,
  nur,
}: ActivationDetailSectionProps) {
  // Takes the date as a parameter because it is needed in two forms: as given for the visible
  // text, and converted by `getAccessibleDate` for the screen reader. The time is the same in
  // both.
  const since = (date: string) =>
    getText('my-discount:offer-detail:activated-date', { activationDate: date, activationTime });
  // Holds text keys, not texts. `ZOVText` receives them as they are, while the label resolves them
  // with `getText`. They also serve as React keys, so each may occur only once.
  const rules = [
    'guided-purchase:offer-detail:rule:stock',
    'guided-purchase:offer-detail:rule:no-accumulation',
    ...(nur ? ['guided-purchase:offer-detail:rule:no-group-accumulation'] : []),
  ];
  // An `accessible` view is read out as one element with its own label, so a text added inside
  // such a group must be added to the label too. The remaining days lie outside the first group
  // and are read separately. They are named from 2 on; 1 or less shows the text for today.
  return (
    <>
      {activated && !ecom && (
        <View style={styles.activation}>
          <Tint />
          <View
            accessible
            role="group"
            accessibilityLabel={`${getText('my-discount:offer-detail:activated')}${since(getAccessibleDate(activationDate))}`}
            style={styles.since}
          >
            <ZOVText v4 semiBold textKey="my-discount:offer-detail:activated" style={[styles.text, styles.word]} />
            <ZOVText v4 textKey={since(activationDate)} style={styles.text} />
          </View>
          <ZOVText
            v4
            textKey={days > 1 ? 'my-discount:offer-detail:expire-days' : 'my-discount:offer-detail:expire-days:today'}
            textParams={{ days }}
            style={styles.text}
          />
        </View>
      )}
      <View
        accessible
        role="group"
        accessibilityLabel={[getText('common:attention-2'), ...rules.map((rule) => getText(rule))].join(' ')}
        style={styles.rules}
      >
        <ZOVIcon name="alert" size={24} style={styles.icon} />
        <View style={styles.ruleTexts}>
          {rules.map((rule) => (
            <ZOVText key={rule} v4 textKey={rule} style={styles.rule} />
          ))}
        </View>
      </View>
      {multiplePlu && products && <View style={styles.line} />}
    </>
  );
}

/**
 * The second argument adds overrides for each theme. `word` is empty in the base styles and gets a
 * color only in `ke`; this wins over the color of `text` because `styles.word` comes later in the
 * style array. In `activation`, the hidden overflow clips the tint to the rounded corners.
 */
const styles = withTheme(
  {
    activation: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: 12,
      paddingVertical: 8,
      paddingHorizontal: 12,
      borderRadius: '$defaultBorderRadiusV2Borders',
      overflow: 'hidden',
    },
    since: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap' },
    text: { fontSize: 12, lineHeight: 16, color: '$graphiteV2Colors' },
    word: {},
    rules: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      marginTop: 12,
      padding: 12,
      borderRadius: '$defaultBorderRadiusV2Borders',
      backgroundColor: '$pearlV2Colors',
    },
    icon: { color: '$leadV2Colors' },
    ruleTexts: { flex: 1, gap: 4 },
    rule: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
    line: { height: 1, marginTop: 16, backgroundColor: '$myDiscountLineSeparator' },
  },
  { ru: {}, ke: { word: { color: '$leadV2Colors' } } },
);
