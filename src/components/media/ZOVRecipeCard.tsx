/*
 * Shows a recipe as a picture with its name on top and the HTML text below. A gradient, black at
 * the top and transparent at its lower end, lies between picture and name to keep the name
 * readable. The text goes through `HtmlText`, which gets the looks of the recipe's own tags from
 * `tags`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { createStyles, styleText } from '@/theme/createStyles';

import { ZOVCard } from '../layout/ZOVCard';
import { ZOVText } from '../text/ZOVText';
import { HtmlText } from './HtmlText';
import { ZOVImage } from './ZOVImage';

interface ZOVRecipeCardProps {
  selectedList: { readonly image: string; readonly name: string; readonly html: string };
}

/** Recipe card. The HTML contains custom tags for ingredients and steps. */
export const ZOVRecipeCard = ({ selectedList: { image, name, html } }: ZOVRecipeCardProps) => (
  <ZOVCard base style={styles.card}>
    <View>
      <ZOVImage source={{ uri: image }} resizeMode="cover" style={styles.picture} />
      <LinearGradient colors={[styleText('$black'), 'transparent']} style={styles.shade}>
        <ZOVText v4 bold center accessibilityRole="header" textKey={name} style={styles.name} />
      </LinearGradient>
    </View>
    <View style={styles.body}>
      <HtmlText v4 html={html} tagStyles={tags} />
    </View>
  </ZOVCard>
);

/**
 * The card has no padding, so the picture reaches its edges and is clipped to its outline; `body`
 * brings the padding back for the text alone. The shade covers the upper 90 of the picture's 178
 * points.
 */
const styles = createStyles({
  card: { padding: 0, overflow: 'hidden' },
  picture: { height: 178 },
  shade: { position: 'absolute', top: 0, right: 0, left: 0, height: 90, padding: 16 },
  name: { fontSize: 18, color: '$tertiaryFontColor' },
  body: { padding: 16 },
});

/**
 * The keys have to equal the tag names in the recipe's HTML, or the tags lose their looks.
 * `preparo` is a row, which puts the `numero` of a step beside its text.
 */
const tags = createStyles({
  titulo: {
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: '$primaryColorV2Colors',
    fontSize: 20,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  subtitulo: { marginTop: 16, fontSize: 18, fontWeight: 'bold' },
  ingredientes: { marginTop: 8 },
  ingrediente: { marginBottom: 4 },
  lista: { marginTop: 8 },
  preparos: { marginTop: 8 },
  preparo: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  numero: { marginRight: 12, fontSize: 24, fontWeight: 'bold', color: '$primaryColorV2Colors' },
});
