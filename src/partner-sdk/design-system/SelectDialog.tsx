/*
 * Shows its children in a box above a dimmed backdrop, under a header with a back button and a
 * title. Whether it's visible is up to the parent: the back button and the close requests of
 * `ModalLayer` both just call `onClose`, and the dialog stays until `visible` becomes false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalLayer } from '@/platform/modal/ModalLayer';

import { IconButton } from './IconButton';
import { getFixedTextStyle } from './letters';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';

const { backgrounds } = OrbyThemeDefault.colorsOrby;

interface SelectDialogProps {
  readonly visible: boolean;
  /**
   * Drawn as heading and also used as the accessibility label of the layer.
   */
  readonly titleHeader: string | undefined;
  /**
   * Has to set `visible` to false. It carries no result, so closing never selects anything.
   */
  readonly onClose: () => void;
  readonly children: ReactNode;
}

/** Dialog with the options of a `Select`. */
export const SelectDialog = ({ visible, titleHeader, onClose, children }: SelectDialogProps) => (
  <ModalLayer
    isVisible={visible}
    accessibilityLabel={titleHeader}
    onRequestClose={onClose}
    animationIn="fadeIn"
    backdropOpacity={0.5}
    style={styles.layer}
  >
    <View style={styles.box}>
      <View style={styles.header}>
        <View style={styles.back}>
          <IconButton
            small
            iconSource="chevron-left"
            accessibilityLabel="Voltar"
            testID="btn Voltar"
            onPress={onClose}
          />
        </View>
        <Text role="heading" align="center" colorName="secondary" style={styles.title}>
          {titleHeader}
        </Text>
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  </ModalLayer>
);

/**
 * The box is 332 wide, or less on a narrow screen, and grows with its content up to a height of
 * 361. From there on `content` shrinks, so the children must be able to scroll. The header keeps
 * its place above them.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'center', margin: 12 },
  box: {
    width: 332,
    maxWidth: '100%',
    maxHeight: 361,
    borderRadius: 8,
    backgroundColor: backgrounds.lightDefault,
    boxShadow: `0 2px 0 ${backgrounds.emphasisLight}`,
  },
  header: { minHeight: 44, flexDirection: 'row', alignItems: 'flex-end' },
  back: { width: 24, marginLeft: 16 },
  title: { ...getFixedTextStyle('h4'), flex: 1, marginRight: 32 },
  content: { flexShrink: 1, paddingTop: 8, paddingBottom: 4, paddingLeft: 16 },
});
