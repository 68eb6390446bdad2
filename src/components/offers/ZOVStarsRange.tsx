/*
 * Draws a row of font stars, either as a single image with a spoken summary or, given `onClick`,
 * as a group of radio buttons. Both forms share the same star drawing and the same cleaned-up
 * count. The stars themselves stay silent, so that the row or the buttons speak for them.
 */
import { type ColorValue, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { ZOVStarTypeEnum } from '@/core/enums/ZOVStarTypeEnum';
import { getText } from '@/core/getText';
import { createStyles, styleText } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVOrby } from './ZOVOrby';

export interface ZOVStarsRangeProps {
  total: number;
  /** Half stars are rounded up. */
  active?: number;
  /**
   * Colour of the highlighted stars; the others keep the one from the style sheet unless
   * `starStyle`, applied last, sets another.
   */
  color?: ColorValue;
  size?: number;
  /** Turns the stars into buttons. Receives the index of the pressed star. */
  onClick?: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  starStyle?: StyleProp<TextStyle>;
}

/**
 * The plural text takes the number as its `unit`; for 1 or less the number is put before the
 * singular, as in "1 estrela".
 */
const spoken = (stars: number) =>
  stars > 1 ? getText('accessibility:stars', { unit: stars }) : `${stars} ${getText('accessibility:star')}`;

/** Row of stars, of which the first `active` are highlighted. */
export function ZOVStarsRange({
  total,
  active = 0,
  color = styleText('$colorStar'),
  size = 20,
  onClick,
  containerStyle,
  starStyle,
}: ZOVStarsRangeProps) {
  // Fractions are cut off, so 4.7 gives 4 stars; a negative total or NaN gives none.
  const count = Math.max(0, Math.trunc(total) || 0);
  // Agrees with `index < active` below: 2.5 highlights the indexes 0, 1 and 2, and `lit` is 3. The
  // cap keeps an `active` of 9 among 4 stars from being announced as 9.
  const lit = Math.min(Math.ceil(active), count);
  const star = (index: number) => (
    <ZOVOrby
      key={index}
      type={ZOVStarTypeEnum.ICON}
      accessible={false}
      style={[styles.star, { fontSize: size }, index < active && { color }, starStyle]}
    />
  );
  const stars = Array.from({ length: count }, (_, index) => index);

  if (!onClick) {
    return (
      <View
        accessible
        role="img"
        aria-label={getText('accessibility:stars:lit', { lit, total: spoken(count) })}
        style={[styles.row, containerStyle]}
      >
        {stars.map(star)}
      </View>
    );
  }
  // The index passed on counts from 0 while the spoken label counts from 1, so pressing "3
  // estrelas" reports 2. Only the last lit star is checked, because a radio group has one choice.
  return (
    <View role="radiogroup" aria-label={spoken(count)} style={[styles.row, containerStyle]}>
      {stars.map((index) => (
        <ZOVTouchable
          key={index}
          onPress={() => onClick(index)}
          accessibilityLabel={spoken(index + 1)}
          accessibilityRole="radio"
          accessibilityState={{ checked: lit === index + 1 }}
        >
          {star(index)}
        </ZOVTouchable>
      ))}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center' },
  star: { marginRight: 5, color: '$inativeColor' },
});
