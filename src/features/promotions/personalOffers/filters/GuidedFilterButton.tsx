/*
 * Draws a pill with a text and an optional icon in a normal or an active look. Other props go on
 * to the touchable, which is how callers set the press handler, the spoken label and the layout
 * callback.
 */
import { ZOVTouchable, type ZOVTouchableProps } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

/**
 * `style` and `children` are left out because the button sets them itself. It also sets `hitSlop`
 * after the passed props, so a caller's value has no effect.
 */
interface Props extends Omit<ZOVTouchableProps, 'style' | 'children'> {
  text: string;
  isActive: boolean;
  icon?: IconName | undefined;
}

/** Button of the filter bar. */
export const GuidedFilterButton = ({ text, isActive, icon, ...others }: Props) => (
  <ZOVTouchable {...others} hitSlop={{ top: 8, bottom: 8 }} style={[styles.pill, isActive && styles.active]}>
    <ZOVText v4 medium accessible={false} textKey={text} style={[styles.text, isActive && styles.activeText]} />
    {icon && <ZOVIcon name={icon} size={12} style={isActive ? styles.activeText : styles.icon} />}
  </ZOVTouchable>
);

/**
 * The height of 32 and the `hitSlop` of 8 above and below give a touch area 48 high.
 */
const styles = createStyles({
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 4,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 23,
    borderColor: '$iron',
    backgroundColor: '$porcelain',
  },
  active: { borderColor: '$slateGrey', backgroundColor: '$slateGrey' },
  text: { fontSize: 12, color: '$leadV2Colors' },
  icon: { color: '$leadV2Colors' },
  activeText: { color: '$whiteIconColor' },
});
