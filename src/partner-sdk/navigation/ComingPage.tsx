/*
 * Shows a fixed notice that this part is still to come. It takes no props and loads nothing, so it
 * can serve for any route, and both the header's arrow and the button leave through goBackOrHome.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome } from '../services/navigation';

/** Stands in for a page that isn't built yet. */
export const ComingPage = () => (
  <View style={styles.page}>
    <Header titleCenter="Orby" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
    <View style={styles.middle}>
      <Images.newsFind width={225} height={180} />
      <Text type="h3" align="center" role="heading">
        Em breve por aqui
      </Text>
      <Text align="center" colorName="grey5">
        Esta parte da Orby ainda está a caminho.
      </Text>
      <Button text="Voltar" onPress={goBackOrHome} style={styles.button} />
    </View>
  </View>
);

/**
 * The component above reads these styles only when it renders, by which time the module has been
 * evaluated. The flexible middle centres the notice in the space below the header.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 32 },
  button: { width: '60%', marginTop: 12 },
});
