import { ScrollView, useWindowDimensions, View } from 'react-native';

import { MenuAnalytics } from '@/analytics/events/MenuAnalytics';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectMenuFastIcons } from '@/features/homeModules/selectors';
import { sheet } from '@/theme/sheet';

import { useMenuIconsPropsList } from '../fastIcons/useMenuIconsPropsList';
import { knownEntries } from '../knownEntries';
import { FastIcon } from './FastIcon';
import { Separator } from './Separator';

/** Four fill the width; of more, a part of the fifth shows that the row goes on. */
const IN_SIGHT = 4.6;

/** The shortcuts and the line under them. */
export function MenuFastIcons() {
  const dispatch = useAppDispatch();
  const entries = knownEntries(useAppSelector(selectMenuFastIcons), useMenuIconsPropsList());
  const minWidth = useWindowDimensions().width / IN_SIGHT;

  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {entries.map(({ key, entry: { iconName, label, actionBeforePress, onPress } }) => (
          <View key={key} style={[styles.cell, { minWidth }]}>
            <FastIcon
              iconName={iconName}
              label={label}
              onPress={() => {
                if (actionBeforePress) dispatch(actionBeforePress());
                onPress();
                MenuAnalytics.fastMenuPress(label);
              }}
            />
          </View>
        ))}
      </ScrollView>
      <Separator />
    </>
  );
}

const styles = sheet(
  {
    // The scroll view cuts off what lies outside, such as the squares' shadows. The first square begins where the
    // entries below do.
    row: { flexGrow: 1, paddingTop: 8, paddingBottom: 24, paddingHorizontal: 16 },
    cell: { flexGrow: 1, alignItems: 'center' },
  },
  { row: { paddingHorizontal: 5 } },
);
