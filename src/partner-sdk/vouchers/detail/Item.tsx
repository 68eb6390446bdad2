/*
 * Shows a prize as a row, with the picture on the left and the partner's tag above the name.
 * Without a partner the tag is dropped, and a missing image is passed on as an empty address.
 */
import { StyleSheet, View } from 'react-native';

import { ImageCustom } from '../../design-system/ImageCustom';
import { Tag } from '../../design-system/Tag';
import { Text } from '../../design-system/Text';

interface ItemProps {
  readonly image: string | null | undefined;
  readonly partner: string | null | undefined;
  readonly name: string | null | undefined;
}

/** Picture, partner and name of an exchanged prize. */
export const Item = ({ image, partner, name }: ItemProps) => (
  <View style={styles.row}>
    <ImageCustom source={{ uri: image ?? '' }} resizeMode="contain" style={styles.picture} />
    <View style={styles.texts}>
      {partner ? <Tag small text={partner} style={styles.tag} /> : null}
      <Text>{name}</Text>
    </View>
  </View>
);

/**
 * The text column takes the width left beside the picture, so long names wrap. The tag opts out of
 * the column's stretching and is only as wide as its text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  picture: { width: 102, height: 112, marginLeft: 16, borderRadius: 4 },
  texts: { flex: 1, marginLeft: 16 },
  tag: { width: 'auto', alignSelf: 'flex-start', marginBottom: 8 },
});
