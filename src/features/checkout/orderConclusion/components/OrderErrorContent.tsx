/*
 * Draws a picture, a title, an explanation and a redo button in one centred column. It reads
 * nothing from the store: the content and the handler come in as props, so one layout serves
 * different errors.
 */
import { Image, View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVText, type ZOVTextProps } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import type { Picture } from '@/theme/images/Images';
import type { StyleVariable } from '@/theme/styleVariables';

/**
 * Kept apart from the content props, so that a caller can accept these values and hand them on
 * unchanged.
 */
export interface OrderErrorActions {
  /** The order is being placed again. */
  readonly loading?: boolean;
  readonly onRedoPurchase?: () => void;
  /**
   * Colours the redo button; when it is left out, ZOVButton gets undefined.
   */
  readonly storeColor?: StyleVariable;
}

interface Props extends OrderErrorActions {
  readonly image: Picture;
  readonly title: TextKey;
  /**
   * The parts of one text block, each with its own text and style.
   */
  readonly descriptionBlock: readonly ZOVTextProps[];
}

/**
 * Default handler, so that the button has a function to call when no redo handler is passed.
 */
const ignore = () => {};

/** Reason why an order failed, with a button to order again. */
export const OrderErrorContent = ({
  image,
  title,
  descriptionBlock,
  loading = false,
  onRedoPurchase = ignore,
  storeColor,
}: Props) => (
  <ZOVScrollView contentContainerStyle={styles.page}>
    <Image source={image} style={styles.picture} />
    <ZOVText v4 bold center accessibilityRole="header" textKey={title} style={styles.title} />
    <ZOVTextBlock v4 textContainerStyle={styles.description} commonTextStyle={styles.text} texts={descriptionBlock} />
    <View style={styles.foot}>
      <ZOVButton
        large
        text="Refazer Pedido"
        color={storeColor}
        loading={loading}
        onPress={onRedoPurchase}
        containerStyle={styles.button}
        testID="order:error:button:redo"
      />
    </View>
  </ZOVScrollView>
);

/**
 * In `page`, flexGrow lets short content fill the height of the scroll view, which is what makes
 * the vertical centring work; longer content scrolls. The column stops growing at a width of 600.
 */
const styles = createStyles({
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
  },
  picture: { width: 240, height: 183, marginBottom: 24 },
  title: { fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  description: { marginTop: 8, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  foot: { width: '100%', maxWidth: 240, marginTop: 24 },
  button: { margin: 0 },
});
