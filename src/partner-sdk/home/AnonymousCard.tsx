/*
 * Shows visitors without an account a picture, a title and an explanation, grouped into one
 * element for screen readers.
 */
import { StyleSheet, View } from 'react-native';

import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { ValuePx } from '../utils/ValuePx';

/**
 * Both texts are used twice, on the card and in its spoken label, so the two can't drift apart.
 */
const TITLE = 'Navegação anônima';
const TEXT = 'Não sabemos quem você é. Continue navegando, mas para juntar e trocar orby é necessário ter uma conta.';

/** Replaces the balance for visitors. */
export const AnonymousCard = () => (
  <View accessible aria-label={`${TITLE}. ${TEXT}`} style={styles.card}>
    <Images.visitor width={ValuePx(72)} height={ValuePx(72)} />
    <View style={styles.texts}>
      <Text bold colorName="secondary">
        {TITLE}
      </Text>
      <Text type="body2">{TEXT}</Text>
    </View>
  </View>
);

/**
 * `flex: 1` limits the texts to the width left beside the picture, so the long one wraps inside
 * the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.sky,
  },
  texts: { flex: 1, gap: 4 },
});
