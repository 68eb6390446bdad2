/*
 * Draws an icon-only press target of 55 by 55 with its 24-wide icon in the centre. No text is
 * visible, so the accessibility label alone names the button. The caller handles the press and may
 * replace the icon.
 */
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

interface Props {
  onPress: () => void;
  icon?: IconName;
}

export const SearchButton = ({ onPress, icon = 'search4' }: Props) => (
  <ZOVTouchable
    onPress={onPress}
    accessibilityLabel="fidelity:guided-purchase:accessibility:search-button"
    style={styles.button}
  >
    <ZOVIcon name={icon} size={24} style={styles.icon} />
  </ZOVTouchable>
);

const styles = createStyles({
  button: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$topBar.textColor' },
});
