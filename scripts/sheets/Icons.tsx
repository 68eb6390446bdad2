import { StyleSheet, Text, View } from 'react-native';

import { iconList, type IconName } from '@/theme/icons/iconList';

const names = (Object.keys(iconList) as IconName[]).toSorted((a, b) => a.localeCompare(b));

/** Every icon of the brand, at 24 and at 48 points, on the colour of a header where it is white. */
export const Icons = () => (
  <View style={styles.sheet}>
    {names.map((name) => {
      const Drawing = iconList[name];
      if (!Drawing) return null;
      return (
        <View key={name} style={styles.cell}>
          <View style={styles.sizes}>
            <Drawing fill="#192325" width={24} height={24} />
            <Drawing fill="#192325" width={48} height={48} />
          </View>
          <Text style={styles.name}>{name}</Text>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  cell: { width: 112, height: 92, alignItems: 'center' },
  sizes: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 56 },
  name: { fontFamily: 'Roboto_400Regular', fontSize: 10, textAlign: 'center' },
});
