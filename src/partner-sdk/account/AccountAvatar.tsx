/*
 * Stacks a fixed avatar picture over the contact name from the user provider, centred in a block
 * with its own background; the name is read at each render.
 */
import { StyleSheet, View } from 'react-native';

import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useUser } from '../providers/UserProvider';

/** The member's avatar and name. */
export const AccountAvatar = () => (
  <View style={styles.block}>
    <Images.avatar width={88} height={88} />
    <Text type="h4" align="center">
      {useUser().user.ContactName}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
});
