/*
 * Shows the points rate that the mission unlocks, as one of two boxes. Before the mission is
 * achieved it is a plain box with a padlock; afterwards it is a coloured link to the points
 * statement under its own heading. Both take their numbers from `defaultRule`, and nothing is
 * drawn when that rule is absent or a promotional rule exists.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVOrbyScreensEnum } from '@/core/enums/ZOVOrbyScreensEnum';
import { pushToOrby } from '@/core/navigation/fidelityStack';
import { withTheme } from '@/theme/withTheme';

import type { OrbyCreditsRule } from '../../preview';

interface Props {
  achieved: boolean;
  /**
   * Only the two nested rules are read here; the rate at its top level is ignored.
   */
  orbyCreditsRule: OrbyCreditsRule;
}

/** Benefit unlocked by the month's mission. A running campaign replaces it. */
export function DefaultBenefit({ achieved, orbyCreditsRule: { defaultRule, promotionalRule } }: Props) {
  // `null` and `undefined` count the same for both rules, so a response may leave either out.
  if (promotionalRule || !defaultRule) return null;
  // These numbers go into the translations as they are, without currency formatting, so the texts
  // must supply any currency sign.
  const { moneyAmount: money, orby } = defaultRule;
  if (!achieved) {
    return (
      <View style={styles.box}>
        <ZOVText v4 textKey="prize-challenge-card:benefit:primary-text" style={styles.text} />
        <ZOVText
          v4
          bold
          textKey="prize-challenge-card:benefit:money-orby"
          textParams={{ money, orby }}
          style={styles.amount}
        />
        <View style={styles.padlock}>
          <ZOVIcon name="padlock" size={60} style={styles.padlockIcon} />
        </View>
      </View>
    );
  }
  // The heading stays outside the touchable, so pressing it does nothing while the whole coloured
  // box opens the statement.
  return (
    <View>
      <ZOVText v4 semiBold textKey="prize-challenge-card:benefit:unlocked" style={styles.unlocked} />
      <ZOVTouchable
        onPress={() => pushToOrby(ZOVOrbyScreensEnum.EXTRACT)}
        accessibilityRole="link"
        accessibilityLabel="common:my-extract"
        style={[styles.box, styles.openBox]}
      >
        <ZOVText v4 textKey="prize-challenge-card:benefit:primary-text:achieved" style={styles.light} />
        <ZOVText
          v4
          bold
          textKey="prize-challenge-card:benefit:orby"
          textParams={{ orby }}
          style={[styles.amount, styles.openAmount]}
        />
        <ZOVTextBlock
          v4
          commonTextStyle={styles.light}
          texts={[
            { textKey: 'common:at-each' },
            { textKey: 'prize-challenge-card:benefit:money', textParams: { money }, semiBold: true },
            { textKey: 'common:in-shopping', lowercase: true },
          ]}
        />
        <View style={styles.extract}>
          <ZOVText v4 semiBold textKey="common:my-extract" style={styles.light} />
          <ZOVIcon name="chevron-right" size={20} style={styles.chevron} />
        </View>
      </ZOVTouchable>
    </View>
  );
}

/**
 * The right padding of 96 keeps text clear of the padlock: a 60 icon turned by 18 degrees is about
 * 76 wide, and it sits at the right edge. `overflow` cuts off what hangs below the box. `openBox`
 * comes later in its style array, so it replaces that padding with 16, as there is no padlock.
 * `openAmount` has no colour of its own here, so without one of the two brand entries the points
 * keep the colour of `amount`.
 */
const styles = withTheme(
  {
    box: {
      minHeight: 100,
      marginHorizontal: 16,
      paddingVertical: 14,
      paddingLeft: 16,
      paddingRight: 96,
      overflow: 'hidden',
      borderRadius: '$defaultBorderRadiusV2Borders',
      backgroundColor: '$solitude',
    },
    text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
    amount: { marginTop: 6, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
    padlock: { position: 'absolute', right: 8, bottom: -6, transform: [{ rotate: '18deg' }] },
    padlockIcon: { color: '$mediumGrayV2Colors' },
    unlocked: { marginHorizontal: 16, marginBottom: 8, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
    openBox: { minHeight: 125, paddingRight: 16, backgroundColor: '$purpleHeart' },
    openAmount: { fontSize: 24, lineHeight: 30 },
    light: { fontSize: 14, lineHeight: 20, color: '$white' },
    extract: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 2, marginRight: -8 },
    chevron: { color: '$white' },
  },
  { ru: { openAmount: { color: '$dandelion' } }, ke: { openAmount: { color: '$brightSun' } } },
);
