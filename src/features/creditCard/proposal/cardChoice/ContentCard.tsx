/*
 * Draws the details of the selected card: minimum income, annual fee, points programme and the
 * benefits of the brand. Income and points come from infoOf, which fills gaps in the back-end's
 * data from the app's own table, while a promotion comes from the settings file. Whether the
 * promotion applies is decided once in ContentCard, and that result drives the fee label, the fee
 * amounts and the row in BaseInfoKe, so the three agree.
 */
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText, type ZOVTextProps } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVNurCardEnum } from '@/core/enums/ZOVNurCardEnum';
import { IS_KE } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import type { NurCardInfo } from '../../offer/CardOffer';
import { type FeePromotion, useCardSettings } from '../cardSettings';
import { texts } from '../textStyles';
import { BaseInfoKe, BaseInfoRu } from './Benefits';
import { Fact, highlighted, Paragraph, plain } from './Fact';
import { infoOf } from './infoCards';

interface Props {
  readonly variant: string;
  readonly network: string;
  /** Details of this card from the card company, if there are any. */
  readonly card: NurCardInfo | undefined;
}

/**
 * An annuity of exactly this value is shown as free. Zero or a missing annuity isn't: it gives no
 * fee text at all.
 */
const NO_FEE = 0.01;
const key = (name: string) => `nur-card:pre-approved:${name}`;

/**
 * A promotion wins over the card's own fee, and `card` isn't read then. Otherwise an annuity of
 * 120 with a monthly 10 gives "12x R$ 10,00 ou R$ 120,00", 0.01 gives the text for a free card,
 * and an undefined card gives an empty list below a label that is still drawn.
 */
function getFeeTexts(card: NurCardInfo | undefined, promotion: FeePromotion | undefined): readonly ZOVTextProps[] {
  if (promotion) {
    const { monthly, monthlyPromotion, percent } = promotion;
    const each = (amount: number) => ({ textParams: { parcel: Money.reais(amount) } });
    // The same text key is used twice, first for the former amount, then for the reduced one. The
    // first run turns off the bold type that LabelAndText sets for the whole block, and is struck
    // through.
    return [
      plain(key('annuity:value-promotion'), { ...each(monthly), bold: false, style: styles.former }),
      plain('  '),
      plain(key('annuity:value-promotion'), each(monthlyPromotion)),
      plain(key('annuity:value-discount'), { textParams: { percent } }),
    ];
  }
  const annuity = card?.annuity ?? 0;
  if (annuity === NO_FEE) return [plain(key('annuity:value:free'))];
  const textParams = { parcel: Money.reais(card?.monthlyAnnuity ?? 0), value: Money.reais(annuity) };
  return annuity > NO_FEE ? [plain(key('annuity:value'), { textParams })] : [];
}

const LabelAndText = ({ label, runs }: { readonly label: string; readonly runs: readonly ZOVTextProps[] }) => (
  <View>
    <ZOVText v4 textKey={label} style={texts.small} />
    <ZOVTextBlock v4 bold commonTextStyle={styles.value} texts={runs} />
  </View>
);

/**
 * Serves both as the key of the heading and as the prefix of the keys below it, such as
 * `${points}:text-cashback`.
 */
const points = key('scoring-program');

/**
 * The brands differ in wording and in the order of their runs. Only the second branch fills in a
 * rate, 0,88 for Platinum and 0,70 for every other variant.
 */
const Points = ({ variant }: Pick<Props, 'variant'>) => (
  <Fact icon="starOutline">
    <ZOVText v4 semiBold textKey={points} style={texts.strong} />
    {IS_KE ? (
      <>
        <Paragraph
          runs={[plain(`${points}:text`), highlighted(`${points}:text-cashback`), plain(`${points}:text-second-part`)]}
        />
        <Paragraph runs={[highlighted(`${points}:text-extra`)]} />
      </>
    ) : (
      <Paragraph
        runs={[
          highlighted(`${points}:text-spotlight`),
          plain(`${points}:text`, { textParams: { miles: variant === ZOVNurCardEnum.PLATINUM ? '0,88' : '0,70' } }),
          highlighted(`${points}:text-cashback`),
          plain(`${points}:text-second-part`),
        ]}
      />
    )}
  </Fact>
);

/** Costs and benefits of a card. */
export function ContentCard({ variant, network, card }: Props) {
  // A promotion counts only if it is activated and names the variant on display. In all other
  // cases it becomes undefined and the regular fee is shown.
  const { promotionCard } = useCardSettings();
  // Only one brand has texts for a promotion.
  const promotion =
    IS_KE && promotionCard?.isActivated && promotionCard.variant === variant ? promotionCard : undefined;
  // The back-end can switch the points programme on for a variant whose own entry has it off, so
  // test `hasScore` here and not the variant's name.
  const { minimuIncomeValue, hasScore } = infoOf(variant, card);
  return (
    <ZOVCard base style={styles.card}>
      <LabelAndText
        label={key('minimum-income')}
        runs={[plain(key('minimum-income:value'), { textParams: { value: minimuIncomeValue } })]}
      />
      <LabelAndText label={key(promotion ? 'annuity-promotion' : 'annuity')} runs={getFeeTexts(card, promotion)} />
      <View style={[texts.line, styles.line]} />
      {hasScore && IS_KE && (
        <>
          <ZOVText v4 semiBold textKey={key('score:title')} style={texts.strong} />
          {['site', 'others'].map((place) => (
            <LabelAndText
              key={place}
              label={key(`points:purchase:${place}`)}
              runs={[plain(key(`points:purchase:${place}:value`))]}
            />
          ))}
        </>
      )}
      {hasScore && (
        <>
          <Points variant={variant} />
          <View style={[texts.line, styles.line]} />
        </>
      )}
      {IS_KE ? <BaseInfoKe promotion={promotion} /> : <BaseInfoRu network={network} variant={variant} />}
    </ZOVCard>
  );
}

/**
 * The card's gap spaces the rows, so the separator sets its own vertical margin to 0.
 */
const styles = createStyles({
  card: { gap: 16, padding: 16 },
  value: { fontSize: 16, lineHeight: 24, fontVariant: ['tabular-nums'], color: '$graphiteV2Colors' },
  former: { textDecorationLine: 'line-through', fontFamily: '$primaryFontRegularV2Fonts', color: '$darkGrayV2Colors' },
  line: { marginVertical: 0 },
});
