/*
 * Draws an advertising card of fixed size: a gradient with title, picture and offer above, the
 * benefit, its condition and a button below. It takes no props and reads no state, yet its text
 * speaks of a pre-approval, so whoever renders it decides which customers see it. The button
 * passes the address from the settings to `pushToNur`. The gradient ends at y 1.4, below its own
 * area, so the second colour is approached but not reached in full.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { images } from '#images';
import settings from '#settings';
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToNur } from '@/core/navigation/fidelityStack';
import { createStyles, styleText } from '@/theme/createStyles';

/** Card that advertises the credit card in a row of others. */
export const ZOVNurCard = () => (
  <View style={styles.card}>
    <LinearGradient
      colors={[styleText('$primaryDarkColorV2Colors'), styleText('$primaryColorV2Colors')]}
      start={{ x: 0.2, y: 0 }}
      end={{ x: 0.8, y: 1.4 }}
      style={styles.top}
    >
      <ZOVText v4 semiBold center numberOfLines={3} textKey="Cartão Ruvena" style={styles.title} />
      <View style={styles.line} />
      <ZOVImage source={images.NUR_CARD_GOLD} resizeMode="contain" style={styles.picture} />
      <ZOVText
        v4
        semiBold
        center
        numberOfLines={3}
        textKey="Você tem um cartão Ruvix pré-aprovado"
        style={styles.offer}
      />
    </LinearGradient>
    <View style={styles.bottom}>
      <ZOVText
        v4
        center
        numberOfLines={3}
        textKey="Ganhe FRETE GRÁTIS e 20% DE DESCONTO em vinhos nesta compra!"
        style={styles.text}
      />
      <ZOVText v4 italic center numberOfLines={3} textKey="Sujeito à análise" style={styles.condition} />
      <ZOVButton
        secondary
        text="PEÇA JÁ"
        onPress={() => pushToNur(settings.URL_WEBVIEW_PRE_APPROVED_NUR)}
        containerStyle={styles.button}
      />
    </View>
  </View>
);

/**
 * The heights depend on each other. `top` takes 178 of the card's 336, which leaves 158 for
 * `bottom`, or 134 inside its padding. Inside `top` there are 154: a title line of 24, the rule
 * with its margins 17 and the picture 65 leave 48 for the offer. `overflow` clips the gradient to
 * the card's rounded corners.
 */
const styles = createStyles({
  card: {
    width: 224,
    height: 336,
    overflow: 'hidden',
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
  },
  top: { height: 178, padding: 12, alignItems: 'center' },
  title: { fontSize: 16, lineHeight: 24, color: '$tertiaryFontColor' },
  line: {
    alignSelf: 'stretch',
    height: 1,
    marginVertical: 8,
    opacity: 0.5,
    backgroundColor: '$secondaryBackgroundColor',
  },
  picture: { width: 65, height: 65 },
  offer: { fontSize: 14, lineHeight: 20, color: '$tertiaryFontColor' },
  bottom: { flex: 1, justifyContent: 'space-between', padding: 12 },
  text: { fontSize: 12, lineHeight: 16, color: '$graphiteV2Colors' },
  condition: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  button: { margin: 0 },
});
