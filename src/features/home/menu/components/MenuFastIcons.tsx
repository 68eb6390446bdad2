import { ScrollView } from 'react-native';

import { MenuAnalytics } from '@/analytics/events/MenuAnalytics';
import { FastIcon } from '@/components/buttons/FastIcon';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectMenuFastIcons } from '@/features/home/homeModules/selectors';
import { createStyles } from '@/theme/createStyles';

import { useMenuIconsPropsList } from '../fastIcons/useMenuIconsPropsList';
import { knownEntries } from '../knownEntries';
import { Separator } from './Separator';

/** Shortcuts with the line below them. Four fit the width; the visible part of a fifth shows that the row scrolls. */
export function MenuFastIcons() {
  const dispatch = useAppDispatch();
  const entries = knownEntries(useAppSelector(selectMenuFastIcons), useMenuIconsPropsList());

  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {entries.map(({ key, entry: { iconName, label, actionBeforePress, onPress } }) => (
          <FastIcon
            key={key}
            iconName={iconName}
            label={label}
            onPress={() => {
              if (actionBeforePress) dispatch(actionBeforePress());
              onPress();
              MenuAnalytics.fastMenuPress(label);
            }}
          />
        ))}
      </ScrollView>
      <Separator />
    </>
  );
}

const styles = createStyles(
  {
    // The padding keeps the scroll view from clipping the shadows.
    row: {
      flexGrow: 1,
      justifyContent: 'space-between',
      gap: 8,
      paddingTop: 8,
      paddingBottom: 24,
      paddingHorizontal: 20,
    },
  },
  { row: { paddingHorizontal: 8 } },
);
