/*
 * Wraps the zoom modal with the shop's header and a page counter. The parent owns the visibility:
 * the header's close button and the modal's own close event both call `onClosePress`, and the
 * viewer stays open until `visible` changes. The header is built as a component inside the main
 * function, because the modal takes a component type rather than an element.
 */
import { useMemo } from 'react';
import { Platform, useWindowDimensions, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImageZoomModal } from '@/components/popups/ZOVImageZoomModal';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { noStyles, type ProductDetailStyles } from './productDetailStyles';

interface HeaderProps {
  readonly onClosePress: () => void;
  /**
   * Passed as a text key, though it holds the product's name.
   */
  readonly title: string;
  readonly style: ProductDetailStyles;
}

/** Height of the header. iOS draws the viewer under the status bar, which is higher on phones with a notch. */
function useHeaderSpace() {
  const { height } = useWindowDimensions();
  if (Platform.OS !== 'ios') return { height: 60 };
  // The height includes the padding, and both iOS cases leave 54 for the content, the height of
  // the close button: 100 - 46 and 76 - 22. A window 844 high gets the first case, one 667 high
  // the second.
  return height >= 812 ? { height: 100, paddingTop: 46 } : { height: 76, paddingTop: 22 };
}

/**
 * The hooks are called inside the JSX, but in each render and in the same order. Don't move them
 * behind a condition.
 */
const ImageViewerHeader = ({ onClosePress, title, style }: HeaderProps) => (
  <View style={[styles.header, useHeaderSpace()]}>
    <ZOVTouchable onPress={onClosePress} accessibilityLabel="accessibility:close-button" style={styles.close}>
      <ZOVIcon name="close" size={16} style={style.closeIcon} />
    </ZOVTouchable>
    <ZOVText
      v4
      numberOfLines={useHasLargeText() ? 2 : 1}
      maxFontSizeMultiplier={maxFontScale.line}
      textKey={title}
      style={styles.title}
    />
  </View>
);

interface Props {
  readonly title?: string;
  /** URLs. */
  readonly images: readonly string[];
  readonly visible: boolean;
  readonly onClosePress: () => void;
  readonly style?: ProductDetailStyles;
}

/** Full-screen viewer for all pictures of the product, with paging and zoom. */
export function ProductImageViewerSection({ title = '', images, visible, onClosePress, style = noStyles }: Props) {
  // React treats a new function as a different component and would unmount the old header. The
  // memo keeps one `Header` until an input changes, so callers should pass a stable
  // `onClosePress`.
  const Header = useMemo(
    () =>
      function Header() {
        return <ImageViewerHeader onClosePress={onClosePress} title={title} style={style} />;
      },
    [onClosePress, title, style],
  );
  // The indicator turns a zero-based index into a position: index 0 of 3 reads "1 / 3". With a
  // single picture it is left out.
  return (
    <ZOVImageZoomModal
      images={images}
      isVisible={visible}
      onClose={onClosePress}
      HeaderComponent={Header}
      renderIndicator={(index, total) =>
        total > 1 && (
          <View style={styles.indicator}>
            <ZOVText v4 medium textKey={`${index + 1} / ${total}`} style={styles.indicatorText} />
          </View>
        )
      }
    />
  );
}

/**
 * The title takes the width left by the close button.
 */
const styles = createStyles({
  header: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '$imageViewerHeader',
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.2)',
  },
  close: { width: 55, height: 54, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, paddingRight: 16, fontSize: 18, color: '$graphiteV2Colors' },
  indicator: {
    position: 'absolute',
    bottom: 16,
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: '$pearlV2Colors',
  },
  indicatorText: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors', fontVariant: ['tabular-nums'] },
});
