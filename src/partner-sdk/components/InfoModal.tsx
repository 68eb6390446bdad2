/*
 * Shows a titled sheet at the bottom of a modal layer, with a close button and scrolling rows.
 * Visibility belongs to the parent: both the close button and the layer's close request merely
 * call onClose, and the sheet goes away once the parent passes visible as false.
 */
import { StyleSheet, View } from 'react-native';

import { ModalLayer } from '@/platform/modal/ModalLayer';

import { IconButton } from '../design-system/IconButton';
import { ImageCustom } from '../design-system/ImageCustom';
import { ScrollArea } from '../design-system/ScrollArea';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';

const { backgrounds, brands, greys } = OrbyThemeDefault.colorsOrby;

interface InfoModalProps {
  /**
   * Undefined counts as closed.
   */
  readonly visible?: boolean | undefined;
  /**
   * Without it the close button is still shown, but pressing it does nothing.
   */
  readonly onClose?: (() => void) | undefined;
  /**
   * Used twice, as the visible heading and as the name of the modal for screen readers.
   */
  readonly title?: string | undefined;
  /**
   * The text is the key of its row, so it must be unique, and it is cut off after two lines. An
   * empty list leaves just the title and the close button.
   */
  readonly data?: readonly { readonly imageUrl: string; readonly text: string }[] | undefined;
}

/** Bottom sheet that explains something in rows with a picture and a text. */
export const InfoModal = ({
  visible = false,
  onClose,
  title = 'Veja como você pode realizar a combinação de orby + dinheiro!',
  data = [],
}: InfoModalProps) => (
  <ModalLayer
    isVisible={visible}
    accessibilityLabel={title}
    onRequestClose={onClose}
    animationIn="fadeIn"
    backdropOpacity={0.5}
    style={styles.layer}
  >
    <View style={styles.sheet}>
      <Text bold type="h3" align="center" colorName="secondaryDark" role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.close}>
        <IconButton
          iconSource="times"
          accessibilityLabel="Fechar"
          onPress={() => onClose?.()}
          style={styles.closeButton}
          iconStyle={{ color: brands.secondaryDark }}
        />
      </View>
      <ScrollArea showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
        {data.map(({ imageUrl, text }) => (
          <View key={text} style={styles.row}>
            <ImageCustom imagePartner source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />
            <Text type="headline" numberOfLines={2} style={styles.text}>
              {text}
            </Text>
          </View>
        ))}
      </ScrollArea>
    </View>
  </ModalLayer>
);

/**
 * Rows scroll once the sheet reaches its maximum height of 550, while the title and the close
 * button stay in place. The title's 75% width keeps it clear of the absolutely placed button: on a
 * sheet 390 wide, 48.75 remain on each side, and the button takes 16 + 28 = 44.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end', margin: 0 },
  sheet: {
    width: '100%',
    maxHeight: 550,
    paddingTop: 24,
    borderRadius: 16,
    backgroundColor: backgrounds.lightDefault,
  },
  title: { width: '75%', alignSelf: 'center' },
  close: { position: 'absolute', top: 20, right: 16, width: 28 },
  closeButton: { height: 28 },
  rows: { gap: 8, padding: 16 },
  row: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: greys.grey1,
  },
  picture: { width: 32, height: 32, borderRadius: 16 },
  text: { flex: 1 },
});
