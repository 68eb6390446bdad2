/*
 * Draws the entries of the icon list as a wrapping grid of cells, sorted by name, with the name
 * under each drawing. The names come from the list itself, so a new icon appears here without a
 * change to this page.
 */
import { StyleSheet, Text, View } from 'react-native';

import { styleText } from '@/theme/createStyles';
import { iconList, type IconName } from '@/theme/icons/iconList';

const names = (Object.keys(iconList) as IconName[]).toSorted((a, b) => a.localeCompare(b));
/** White icons, which need a coloured background here. */
const white = new Set<IconName>(['rotisserie']);

/** Every icon of the brand, at 24 points and, in the brand's colour, at 48. */
export function Icons() {
  const color = styleText('$primaryColorV2Colors');
  return (
    <View style={styles.sheet}>
      {names.map((name) => {
        // An entry may have no drawing; its cell then shows the name alone.
        const Drawing = iconList[name];
        return (
          <View key={name} style={styles.cell}>
            <View style={[styles.sizes, white.has(name) && { backgroundColor: color }]}>
              {Drawing && <Drawing fill={styleText('$graphiteV2Colors')} width={24} height={24} />}
              {Drawing && <Drawing fill={color} width={48} height={48} />}
            </View>
            <Text style={styles.name}>{name}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Both drawings fit in a cell: 24 + 10 + 48 and twice 8 of padding make 98 of its 118. The row of
 * drawings takes 54 of the height of 88, which leaves 34 for the name.
 */
const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  cell: { width: 118, height: 88, alignItems: 'center' },
  sizes: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 54, paddingHorizontal: 8 },
  name: { fontFamily: 'Roboto', fontSize: 10, textAlign: 'center' },
});
