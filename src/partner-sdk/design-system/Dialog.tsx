/*
 * Draws a modal box with an optional header, an optional illustration, a label, free content and
 * up to three buttons. `ModalLayer` supplies the backdrop and the animation, `DialogButtons` the
 * primary and secondary button, and the delete button is added here. The dialog holds no state, so
 * closing it means that the parent, told through `onClose`, sets `visible` to false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalLayer, type ModalLayerProps } from '@/platform/modal/ModalLayer';

import { ValuePx } from '../utils/ValuePx';
import { Button, type ButtonProps } from './Button';
import { DialogButtons, type DialogButtonsProps } from './DialogButtons';
import { IconButton } from './IconButton';
import type { IconSource } from './icons/Icon';
import { Images } from './images/Images';
import { ScrollArea } from './ScrollArea';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';

const { backgrounds, status: statusColors } = OrbyThemeDefault.colorsOrby;

export interface DialogProps
  extends DialogButtonsProps, Pick<ModalLayerProps, 'onRequestClose' | 'testID' | 'accessibilityLabel'> {
  visible?: boolean | undefined;
  /**
   * Needed for both `titleHeader` and the close button; without it, `titleHeader` only names the
   * dialog for screen readers.
   */
  hasHeader?: boolean | undefined;
  titleHeader?: string | undefined;
  /**
   * Called by the close button and, unless `onRequestClose` is given, by the layer's own close
   * request.
   */
  onClose?: (() => void) | undefined;
  /** "success" and "error" show an illustration, with `title` below it. */
  status?: 'success' | 'error' | (string & {}) | undefined;
  /**
   * Visible only under an illustration; for any other `status` it serves at most as the
   * accessibility label.
   */
  title?: string | undefined;
  label?: string | undefined;
  children?: ReactNode;
  /**
   * Adds the delete button below the other two; it doesn't replace them.
   */
  isDeleteDialog?: boolean | undefined;
  textDeleteButton?: string | undefined;
  onPressDeleteButton?: ButtonProps['onPress'];
  iconDelete?: IconSource | undefined;
  loadingDeleteButton?: boolean | undefined;
}

/** Controlled by `visible`. Long content scrolls between the header and the buttons. */
export function Dialog({
  visible = false,
  hasHeader = false,
  titleHeader,
  onClose,
  status,
  title,
  label,
  children,
  isDeleteDialog = false,
  textDeleteButton,
  onPressDeleteButton,
  iconDelete,
  loadingDeleteButton,
  ...others
}: DialogProps) {
  // Any text is accepted as a status, but only these two have a drawing. "warning", for example,
  // shows neither a drawing nor the `title`.
  const hasDrawing = status === 'success' || status === 'error';
  // The accessibility label is the first of the three texts that isn't null or undefined. Since
  // `others` is spread after it and after `onRequestClose`, a caller can replace both, but not the
  // visibility, animation or style that follow. `others` also carries the button props, which is
  // why the same object is handed to `DialogButtons` further down.
  return (
    <ModalLayer
      accessibilityLabel={titleHeader ?? title ?? label}
      onRequestClose={onClose}
      {...others}
      isVisible={visible}
      animationIn="fadeIn"
      backdropOpacity={0.5}
      style={styles.layer}
    >
      <View style={styles.box}>
        {hasHeader && (
          <View style={styles.header}>
            <View style={styles.titleArea}>
              <Text role="heading" type="h4" align="center" colorName="secondary" style={styles.headerTitle}>
                {titleHeader}
              </Text>
            </View>
            <View style={styles.close}>
              <IconButton
                small
                big
                iconSource="times"
                accessibilityLabel="Fechar"
                testID="btn Fechar"
                onPress={() => onClose?.()}
              />
            </View>
          </View>
        )}
        <ScrollArea>
          {hasDrawing && (
            <View style={styles.drawing}>
              {status === 'success' ? (
                <View style={styles.done}>
                  <Images.Done width={113.1} height={93.44} />
                </View>
              ) : (
                <View style={styles.failed}>
                  <Images.ErrorClose width={48} height={48} />
                </View>
              )}
              <Text role="heading" type="h4" align="center" colorName="secondary" style={styles.title}>
                {title}
              </Text>
            </View>
          )}
          {label ? (
            <Text align={hasDrawing ? 'center' : 'left'} style={[styles.label, hasDrawing && styles.labelOfDrawing]}>
              {label}
            </Text>
          ) : null}
          <View style={[styles.children, !label && styles.childrenOnly]}>{children}</View>
        </ScrollArea>
        <View style={styles.buttons}>
          <DialogButtons {...others} />
          {isDeleteDialog && (
            <Button
              text={textDeleteButton}
              onPress={onPressDeleteButton}
              loading={loadingDeleteButton}
              iconLeft={!!iconDelete}
              iconSource={iconDelete}
              iconColor={backgrounds.lightDefault}
              textStyle={styles.deleteLabel}
              style={[styles.lastButton, styles.delete]}
            />
          )}
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * `maxHeight` keeps a long dialog within the layer, so that the middle part scrolls. Taking the
 * sizes unscaled, the close button uses 24 + 16 = 40 of the 332, leaving 292 for the title area
 * and 252 for the title itself after its margins of 32 and 8. Those uneven margins move the title
 * 12 to the right, nearer the middle of the box. The bottom margin of 24 on the last button closes
 * off the box.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'center', margin: 12 },
  box: {
    width: ValuePx(332),
    maxWidth: '100%',
    maxHeight: '100%',
    borderRadius: 8,
    backgroundColor: backgrounds.lightDefault,
    boxShadow: `0 2px 0 ${backgrounds.emphasisLight}`,
  },
  header: {
    width: '100%',
    minHeight: ValuePx(44),
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingTop: 12,
  },
  titleArea: { flex: 1, alignItems: 'center' },
  headerTitle: { marginLeft: 32, marginRight: 8 },
  close: { width: ValuePx(24), marginRight: ValuePx(16) },
  drawing: { width: '100%', alignItems: 'center' },
  done: { marginTop: 25 },
  failed: { marginTop: 49, marginBottom: 21.49 },
  title: { marginTop: 17.56 },
  label: { marginTop: 36, marginHorizontal: ValuePx(16) },
  labelOfDrawing: { marginTop: 16 },
  children: { width: '100%', paddingHorizontal: ValuePx(16) },
  childrenOnly: { marginTop: 16 },
  buttons: { width: '100%', alignItems: 'center', paddingHorizontal: ValuePx(16), marginTop: ValuePx(16) },
  lastButton: { marginBottom: 24 },
  delete: { backgroundColor: statusColors.error },
  deleteLabel: { color: backgrounds.lightDefault },
});
