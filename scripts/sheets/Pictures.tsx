/*
 * Draws every bundled picture at its size in points, with its name and size below, and lists the
 * names that have no picture yet. The nested image table is first flattened into name and picture
 * pairs, which are then split by whether the picture is undefined.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { images } from '#images';
import { styleText } from '@/theme/createStyles';

/** Background colours of pictures that don't lie on white. */
const grounds: Record<string, () => string> = {
  // Functions put off the style lookup until a tile renders. The keys are full names, including
  // any group prefix.
  INVERTED_LOGO_HEADER: () => styleText('$primaryColorV2Colors'),
  WHITE_MARKER: () => styleText('$primaryColorV2Colors'),
  BACKGROUND_NAVIGATION_FOOTER: () => styleText('$backgroundColor'),
};

/** In browsers, where the sheets are drawn, a bundled picture knows its size: three pixels per point. */
interface Packaged {
  uri: string;
  width: number;
  height: number;
}
type Entry = [name: string, picture: Packaged | undefined];

/**
 * Walks nested groups depth first and joins the keys with dots, so a picture home inside a group
 * tabs is named "tabs.home".
 */
function entriesOf(group: object, prefix = ''): Entry[] {
  return Object.entries(group).flatMap(([key, value]: [string, unknown]): Entry[] => {
    const name = prefix + key;
    // An object with a uri is a picture, not a group. Undefined also counts as a leaf, which keeps
    // its name for the missing list.
    const isGroup = typeof value === 'object' && value !== null && !('uri' in value);
    return isGroup ? entriesOf(value, `${name}.`) : [[name, value as Packaged | undefined]];
  });
}

function Tile({ name, picture }: { name: string; picture: Packaged }) {
  // A file 72 pixels wide is drawn 24 points wide.
  const size = { width: picture.width / 3, height: picture.height / 3 };
  return (
    <View style={styles.tile}>
      <View style={{ backgroundColor: grounds[name]?.() ?? 'white', padding: 16 }}>
        <Image source={picture} style={size} />
      </View>
      <Text style={styles.name}>{`${name} ${Math.round(size.width)} × ${Math.round(size.height)}`}</Text>
    </View>
  );
}

export function Pictures() {
  const entries = entriesOf(images);
  const missing = entries.filter(([, picture]) => picture === undefined).map(([name]) => name);
  return (
    <View style={styles.sheet}>
      <View style={styles.tiles}>
        {entries.map(([name, picture]) =>
          picture === undefined ? null : <Tile key={name} name={name} picture={picture} />,
        )}
      </View>
      <Text style={styles.name}>{`Not drawn yet (${missing.length}): ${missing.join(', ')}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 24, gap: 24 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 24 },
  tile: { gap: 6 },
  name: { fontFamily: 'Roboto_400Regular', fontSize: 11, lineHeight: 16, color: '#4D4D52' },
});
