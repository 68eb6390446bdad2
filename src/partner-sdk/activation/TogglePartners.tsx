/*
 * Draws the round button that opens and closes the list of partners' regulations; the caller holds
 * the state and changes it in `handlePress`.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '../design-system/icons/Icon';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

interface TogglePartnersProps {
  /** Whether the list is open. */
  readonly state: boolean;
  readonly handlePress: () => void;
}

/**
 * The label stays the same in both states, as `aria-expanded` already tells a screen reader
 * whether the list is open.
 */
export const TogglePartners = ({ state, handlePress }: TogglePartnersProps) => (
  <Touchable
    accessibilityLabel="Regulamentos dos parceiros"
    aria-expanded={state}
    onPress={handlePress}
    style={styles.disc}
  >
    <Icon source={state ? 'chevron-up' : 'chevron-down'} size={11} color={brands.secondary} />
  </Touchable>
);

/**
 * A radius of 12 is half of 24, which makes the square a circle.
 */
const styles = StyleSheet.create({
  disc: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: greys.grey2,
  },
});
