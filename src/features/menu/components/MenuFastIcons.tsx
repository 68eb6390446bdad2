import { useWindowDimensions, View } from 'react-native';

import { MenuAnalytics } from '@/analytics/events/MenuAnalytics';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectMenuFastIcons } from '@/features/homeModules/selectors';
import { sheet } from '@/theme/sheet';

import { useMenuIconsPropsList } from '../fastIcons/useMenuIconsPropsList';
import { knownEntries } from '../knownEntries';
import { FastIcon } from './FastIcon';
import { Separator } from './Separator';

/** As many shortcuts fit beside each other in their full size. */
const FULL_SIZE = 4;

/** The shortcuts and the line under them. */
export function MenuFastIcons() {
  const dispatch = useAppDispatch();
  const entries = knownEntries(useAppSelector(selectMenuFastIcons), useMenuIconsPropsList());
  const { width } = useWindowDimensions();
  const side = width / (entries.length + 1);

  return (
    <>
      <View style={styles.row}>
        {entries.map(({ key, entry: { iconName, label, actionBeforePress, onPress } }) => (
          <View key={key} style={styles.cell}>
            <FastIcon
              iconName={iconName}
              label={label}
              style={entries.length > FULL_SIZE && { width: side, height: side }}
              onPress={() => {
                if (actionBeforePress) dispatch(actionBeforePress());
                onPress();
                MenuAnalytics.fastMenuPress(label);
              }}
            />
          </View>
        ))}
      </View>
      <Separator />
    </>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', marginBottom: 24, paddingHorizontal: 8 },
  cell: { flex: 1, alignItems: 'center' },
});
