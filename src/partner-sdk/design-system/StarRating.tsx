/*
 * Draws a row of pressable stars, followed by the rating as a number unless it is 0. `starOf`
 * picks the symbol for each position from the rating, which may be a fraction, while a press
 * reports a whole star from 1 upwards. Nothing is stored here, so the stars change when the parent
 * passes a new `ratingValue`.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from './icons/Icon';
import { formatedDecimalValue } from './numbers';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable } from './Touchable';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

interface StarRatingProps<Precision> {
  readonly ratingValue: number;
  /**
   * Both `undefined` and 0 lead to five stars.
   */
  readonly maxStars?: number | undefined;
  readonly size?: number | undefined;
  readonly disabled?: boolean | undefined;
  readonly onPress?: ((star: number, precisionNumber: Precision | undefined) => void) | undefined;
  /** Passed back with each press. */
  readonly precisionNumber?: Precision | undefined;
}

/**
 * Any fraction yields a half star, without rounding to the nearest half: 3.1 and 3.5 both give
 * three full stars, a half one in fourth place and an outline in fifth. A whole rating of 4 has no
 * half star, because star 4 isn't greater than the rating.
 */
function starOf(star: number, rating: number): { source: IconName; color: string } {
  if (rating > 0 && star === Math.ceil(rating) && star > rating) {
    return { source: 'star-half-alt', color: brands.primary };
  }
  return rating >= star ? { source: 'star', color: brands.primary } : { source: 'star-outline', color: greys.grey5 };
}

/** Star rating. Controlled by `ratingValue`. */
export function StarRating<Precision>({
  ratingValue,
  maxStars = 5,
  size = 30,
  disabled = false,
  onPress,
  precisionNumber,
}: StarRatingProps<Precision>) {
  return (
    <View style={styles.row}>
      {Array.from({ length: maxStars || 5 }, (_, at) => {
        const star = at + 1;
        const { source, color } = starOf(star, ratingValue);
        return (
          <Touchable
            key={star}
            disabled={disabled}
            accessibilityLabel={`${star} ${star === 1 ? 'estrela' : 'estrelas'}`}
            onPress={() => onPress?.(star, precisionNumber)}
            style={styles.star}
          >
            <Icon source={source} size={size} color={disabled ? greys.grey3 : color} />
          </Touchable>
        );
      })}
      {ratingValue !== 0 && <Text colorName="grey5">{formatedDecimalValue(ratingValue)}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  star: { alignItems: 'center', marginRight: 5 },
});
