/*
 * Renders the menu's main list, one row per entry. The ids and their order come from the store,
 * while icon, label and target come from the table of the hook. `knownEntries` joins the two and
 * drops ids that the table lacks, so an empty list renders no rows.
 */
import { View } from 'react-native';

import { MenuAnalytics } from '@/analytics/events/MenuAnalytics';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppSelector } from '@/core/state';
import { selectMenuEntries } from '@/features/home/homeModules/selectors';
import { createStyles } from '@/theme/createStyles';

import { knownEntries } from '../knownEntries';
import { useMenuIconsPropsList } from '../menuIcons/useMenuIconsPropsList';

export function MenuIcons() {
  const entries = knownEntries(useAppSelector(selectMenuEntries), useMenuIconsPropsList());
  return (
    <View>
      {entries.map(({ key, entry: { iconName, label, onPress } }) => (
        <ZOVTouchable
          key={key}
          avoidOpacityOnScroll
          accessibilityLabel={label}
          testID={`home:menu:${label}`}
          onPress={() => {
            // The target opens before the press is reported, so a handler that throws leaves no
            // analytics event. The reported label is the text key, not the translated text.
            onPress();
            MenuAnalytics.menuPress(label);
          }}
          style={styles.row}
        >
          <ZOVIcon name={iconName} size={24} style={styles.icon} />
          <ZOVText v4 textKey={label} style={styles.label} />
        </ZOVTouchable>
      ))}
    </View>
  );
}

/**
 * A row with one line of text is 16 + 24 + 16 = 56 high at the default font scale.
 */
const styles = createStyles(
  {
    // Padding instead of a gap: no press falls between two rows.
    row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16, paddingHorizontal: 20 },
    icon: { color: '$primaryColorV2Colors' },
    label: { flex: 1, marginLeft: 16, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  },
  { row: { paddingHorizontal: 8 } },
);
