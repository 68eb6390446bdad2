/*
 * Renders the benefit rows at the bottom of ContentCard, with one exported component for each of
 * two brands. BaseInfoRu looks up a web page by network and variant and offers it as a link, while
 * BaseInfoKe depends on a fee promotion that its caller has already checked. Both reuse the same
 * discount and invoice rows and build their words from text runs inside a Fact.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { pushToWebView } from '@/core/navigation/openPage';
import { createStyles } from '@/theme/createStyles';

import type { FeePromotion } from '../cardSettings';
import { texts } from '../textStyles';
import { benefitPages } from './benefitPages';
import { Fact, highlighted, Paragraph, plain } from './Fact';

/**
 * Builds a full text key, so card('discount:text') gives "nur-card:pre-approved:discount:text".
 */
const card = (key: string) => `nur-card:pre-approved:${key}`;
const partners = ['wineAndCheeseRu', 'beerRu', 'lumbra', 'vornel', 'selvo'] as const;

const Discount = () => (
  <Fact icon="discount">
    <Paragraph runs={[highlighted(card('discount:value')), plain(card('discount:text'))]} />
  </Fact>
);
const Invoice = () => (
  <Fact icon="paper">
    <Paragraph runs={[plain(card('invoice:text'), { style: texts.strong }), plain(card('invoice:text-grey'))]} />
  </Fact>
);

interface RuProps {
  readonly network: string;
  readonly variant: string;
}

export function BaseInfoRu({ network, variant }: RuProps) {
  // Both lookups can miss. Mastercard with Gold has no page, and neither has a network without an
  // entry, so `page` is undefined and the link row is left out.
  const page = benefitPages[network]?.[variant];
  // Resolved once, because the same words are the link's spoken label, its visible text and the
  // title of the web view.
  const title = getText(card('benefits:text-spotlight'), { brand: network });
  return (
    <>
      <Discount />
      <View aria-hidden style={styles.partners}>
        {partners.map((name) => (
          <View key={name} style={styles.frame}>
            <ZOVIcon name={name} size={36} />
          </View>
        ))}
      </View>
      <ZOVText v4 textKey={card('discount:extra:limit-conditions')} style={texts.small} />
      <View style={[texts.line, styles.line]} />
      {page && (
        <ZOVTouchable
          accessibilityRole="link"
          accessibilityLabel={title}
          onPress={() => pushToWebView(page, title)}
          style={styles.link}
        >
          <View style={styles.linked}>
            <Fact icon="nur">
              <ZOVText v4 bold accessible={false} textKey={title} style={texts.strong} />
            </Fact>
          </View>
          <ZOVIcon name="chevron-right" size={20} style={styles.arrow} />
        </ZOVTouchable>
      )}
      <Invoice />
    </>
  );
}

/**
 * An undefined promotion leaves out the fee row. The variant and the activation aren't checked
 * here, so pass only a promotion that applies to the shown card.
 */
export const BaseInfoKe = ({ promotion }: { readonly promotion: FeePromotion | undefined }) => (
  <>
    {promotion && (
      <Fact icon="credit-card">
        <Paragraph
          runs={[
            highlighted(card('annuity:discount-spotlight'), { textParams: { percent: promotion.percent } }),
            plain(card('annuity:discount-text')),
          ]}
        />
        <ZOVText v4 textKey={card('annuity:discount-subtitle')} style={texts.small} />
      </Fact>
    )}
    <Fact icon="piggy-bank">
      <Paragraph runs={[highlighted(card('offers:text-spotlight')), plain(card('offers:text'))]} />
    </Fact>
    <Discount />
    <Fact icon="car" iconSize={30}>
      <Paragraph runs={[highlighted(card('tag:text-spotlight')), plain(card('tag:text'))]} />
    </Fact>
    <Invoice />
  </>
);

/**
 * The link is at least 44 high to be easy to touch. Its margins of -10 take back part of the
 * card's gap of 16, leaving 6 to the rows above and below.
 */
const styles = createStyles({
  partners: { flexDirection: 'row', justifyContent: 'space-between', gap: 4 },
  frame: {
    flexShrink: 1,
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '$aluminumV2Colors',
    borderRadius: '$defaultBorderRadiusV2Borders',
  },
  line: { marginVertical: 0 },
  link: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginVertical: -10 },
  linked: { flex: 1 },
  arrow: { color: '$graphiteV2Colors' },
});
