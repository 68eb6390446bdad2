/*
 * Shows the fixed notes at the end of the cart: a bold heading and two centred paragraphs, on
 * prizes and on the member card.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { createStyles } from '@/theme/createStyles';

/**
 * Each paragraph is put together from several text keys, because only some of its parts are bold;
 * the order of the array is the order of reading.
 */
export const CartRegulation = () => (
  <View style={styles.notes}>
    <ZOVText v4 bold center textKey="cart:regulation:attention" style={styles.text} />
    <ZOVTextBlock
      v4
      texts={[{ textKey: 'cart:my-prizes-regulation' }, { textKey: 'cart:my-prizes-regulation:brand', bold: true }]}
      textContainerStyle={styles.paragraph}
      commonTextStyle={styles.text}
    />
    <ZOVTextBlock
      v4
      texts={[
        { textKey: 'cart:member-card-regulation:start' },
        { textKey: 'common:nur-card', bold: true },
        { textKey: 'cart:member-card-regulation:end', bold: true },
      ]}
      textContainerStyle={styles.paragraph}
      commonTextStyle={styles.text}
    />
  </View>
);

const styles = createStyles({
  notes: { gap: 8 },
  paragraph: { textAlign: 'center' },
  text: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
});
