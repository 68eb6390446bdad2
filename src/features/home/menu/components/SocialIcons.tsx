/*
 * Renders the row of social channels. The store names the channels and their order, and a constant
 * table supplies icon, optional label and target. A press opens the target first and then reports
 * it to analytics.
 */
import { View } from 'react-native';

import { MenuAnalytics } from '@/analytics/events/MenuAnalytics';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppSelector } from '@/core/state';
import { selectMenuSocialIcons } from '@/features/home/homeModules/selectors';
import { createStyles } from '@/theme/createStyles';

import { knownEntries } from '../knownEntries';
import { socialIconsPropsList } from '../socialIcons/socialIconsPropsList';

/** Links to the brand's channels. */
export function SocialIcons() {
  // The table is a plain constant, not a hook's result, because its targets need no dispatch.
  const entries = knownEntries(useAppSelector(selectMenuSocialIcons), socialIconsPropsList);
  return (
    <View style={styles.row}>
      {entries.map(({ key, entry: { iconName, label, onPress } }) => (
        <ZOVTouchable
          key={key}
          accessibilityRole="link"
          accessibilityLabel={label ?? iconName}
          onPress={() => {
            // Channels without a label are announced and reported by their icon name, so renaming
            // such an icon also changes the analytics data.
            onPress();
            MenuAnalytics.socialMenuPress(label ?? iconName);
          }}
          style={styles.link}
        >
          <ZOVIcon name={iconName} size={24} style={styles.icon} />
          {label && <ZOVText v4 textKey={label} style={styles.label} />}
        </ZOVTouchable>
      ))}
    </View>
  );
}

/**
 * The icon is 24 high, so `minHeight` enlarges the area that reacts to a press. It also spaces
 * wrapped lines, which is why there is a column gap but no row gap.
 */
const styles = createStyles(
  {
    row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
    link: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
    icon: { color: '$primaryColorV2Colors' },
    label: { marginLeft: 8, fontSize: 14, color: '$graphiteV2Colors' },
  },
  { row: { columnGap: 12 } },
);
