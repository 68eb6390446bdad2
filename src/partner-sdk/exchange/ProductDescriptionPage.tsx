/*
 * Shows the long HTML description of a prize, followed by a help bar. Without a description, the
 * heading and separator are left out too, and the help bar remains.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { HelpBar } from '../components/HelpBar';
import { Header } from '../design-system/Header';
import { Html } from '../design-system/Html';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, type PageProps } from '../services/navigation';

declare module '../services/navigation' {
  interface RouteParams {
    /**
     * `undefined` lets the page be opened without parameters. The default `{}` in the component
     * covers that case, so reading `longDescription` can't throw.
     */
    ProductDetailDescription: ProductDescriptionParams | undefined;
  }
}

/**
 * A missing, null or empty description is treated the same way by the truthiness check in the
 * page.
 */
interface ProductDescriptionParams {
  /** HTML. */
  readonly longDescription?: string | null;
}

/** Full description of an exchanged prize. */
export const ProductDescriptionPage = ({ route: { params = {} } }: PageProps<'ProductDetailDescription'>) => (
  <View style={styles.page}>
    <Header titleCenter="Detalhes do produto" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {params.longDescription ? (
        <>
          <View style={styles.text}>
            <Text bold type="h4" colorName="secondary" role="heading">
              Descrição
            </Text>
            <Html html={params.longDescription} />
          </View>
          <Separator style={styles.line} />
        </>
      ) : null}
      <HelpBar style={styles.help} />
    </ScrollView>
  </View>
);

/**
 * The padding at the end belongs to the scrolled content, so it appears below the help bar rather
 * than shrinking the visible area.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { paddingBottom: 32 },
  text: { gap: 12, padding: 16 },
  line: { height: 4, marginTop: 24 },
  help: { marginTop: 24 },
});
