/*
 * Builds a badge of fixed size from layers: an SVG ring at the back, a disc with three lines of
 * text, and a small round sign over the gap in the ring. The props pick one entry of `looks`,
 * which recolours the disc, text and sign through style arrays where the later entry wins. The
 * outer view carries one spoken label, so the lines inside opt out of accessibility.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText, type ZOVTextProps } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { Vector } from '@/platform/vector/Vector';
import { createStyles, styleText } from '@/theme/createStyles';
import { withTheme } from '@/theme/withTheme';
import { addThousandSeparator } from '@/utils/addThousandSeparator';

interface ZOVEarnOrbyProps {
  /** Points earned by the mission. */
  quantity: number;
  achieved: boolean;
  /**
   * Has an effect only while `achieved` is false.
   */
  disabled?: boolean;
  /** In per cent. */
  progress?: number;
  /**
   * Takes the arc's colour from the look and switches the sign to another icon. Without it the arc
   * stays blue until the mission is achieved.
   */
  isNewLayout?: boolean;
}

const SIZE = 102;
/**
 * Circumference for radius 44, about 276.46. It must change together with the `r` in `arc`.
 */
const LENGTH = 2 * Math.PI * 44;
/** Gap in the ring for the partner's logo. */
const GAP = 27;

/**
 * The dash covers a share of the ring without the gap: half gives (276.46 - 27) * 0.5 = 124.73.
 * The negative offset moves its start 27 along the circle, and the second dash value, a full
 * circumference, keeps the dash from repeating. A share above 1 would run into the gap, so
 * `progress` should stay within 100.
 */
const arc = (share: number, color: string) =>
  `<circle cx="51" cy="51" r="44" stroke="${color}" stroke-dasharray="${((LENGTH - GAP) * share).toFixed(2)} ${LENGTH.toFixed(2)}" stroke-dashoffset="${-GAP}"/>`;

/** Badge with the points of a mission inside a progress ring. */
export function ZOVEarnOrby({
  quantity,
  achieved,
  disabled = false,
  progress = 0,
  isNewLayout = false,
}: ZOVEarnOrbyProps) {
  const state = achieved ? looks.achieved : disabled ? looks.disabled : looks.open;
  const color = achieved || isNewLayout ? styleText(state.ring) : styleText('$dodgerBlue');
  // SVG paints in order, so the full track comes first and the progress on top. At 0 the arc is
  // left out, because round caps draw a dot even on a dash without length.
  const arcs = arc(1, styleText('$solitude')) + (progress > 0 ? arc(progress / 100, color) : '');
  const earn = achieved ? 'common:earned' : 'common:earn';
  return (
    <View
      accessible
      role="img"
      aria-label={`${getText(earn)} ${quantity} ${getText('common:orby')}`}
      style={styles.badge}
    >
      <View style={styles.ring}>
        <Vector
          grid={[SIZE, SIZE]}
          width={SIZE}
          height={SIZE}
          fill="none"
          strokeWidth={7}
          markup={`<g fill="none" stroke-width="7" stroke-linecap="round" transform="rotate(23 51 51)">${arcs}</g>`}
        />
      </View>
      <View style={[styles.disc, state.styles.disc]}>
        <Line semiBold={achieved} textKey={earn} style={[styles.text, state.styles.text]} />
        <Line bold textKey={addThousandSeparator(quantity)} style={[styles.quantity, state.styles.text]} />
        <Line bold textKey="common:orby" style={[styles.text, styles.unit, state.styles.text]} />
      </View>
      <View style={[styles.sign, state.styles.sign]}>
        <ZOVIcon
          name={isNewLayout ? 'orby-with-color' : 'orby'}
          size={18}
          style={[brandStyles.icon, state.styles.icon]}
        />
      </View>
    </View>
  );
}

/** Limits the font scale: larger text would leave the disc. */
const Line = (text: ZOVTextProps) => (
  <ZOVText v4 center accessible={false} maxFontSizeMultiplier={maxFontScale.label} {...text} />
);

const looks = {
  open: { ring: '$darkTangerine', styles: createStyles({ disc: {}, text: {}, sign: {}, icon: {} }) },
  achieved: {
    ring: '$energyYellow',
    styles: createStyles({
      disc: { backgroundColor: '$energyYellow' },
      text: { color: '$gamboge' },
      sign: { backgroundColor: '$energyYellow' },
      icon: { color: '$gamboge' },
    }),
  },
  disabled: {
    ring: '$solitude',
    styles: createStyles({
      disc: { backgroundColor: '$solitude' },
      text: { color: '$slateGrey' },
      sign: { backgroundColor: '$solitude' },
      icon: { color: '$slateGrey' },
    }),
  },
} as const;

/**
 * The sign's centre is 34 right of and 29 below the badge's centre, about 40 degrees. That is the
 * middle of the gap, which runs from 23 to about 58 degrees, so move the sign, `GAP` and the
 * rotation together.
 */
const styles = createStyles({
  badge: { width: SIZE, height: SIZE },
  ring: { position: 'absolute', top: 0, left: 0 },
  disc: {
    position: 'absolute',
    top: 15,
    left: 15,
    width: 72,
    height: 72,
    borderRadius: 36,
    justifyContent: 'center',
    backgroundColor: '$paua',
  },
  text: { fontSize: 12, lineHeight: 14, color: '$white' },
  quantity: { fontSize: 18, lineHeight: 20, letterSpacing: -0.3, color: '$white' },
  unit: { color: '$energyYellow' },
  sign: {
    position: 'absolute',
    top: 66,
    left: 71,
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$white',
    shadowColor: '$black',
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 3,
    shadowOpacity: 0.25,
    elevation: 3,
  },
});
/**
 * Stands before the look's icon style, so a brand colour shows in the open look and gives way in
 * the other two.
 */
const brandStyles = withTheme({}, { ru: { icon: { color: '$dodgerBlue' } }, ke: { icon: { color: '$spunPearl' } } });
