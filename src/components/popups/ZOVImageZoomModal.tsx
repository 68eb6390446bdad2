/*
 * Shows zoomable pictures full screen between a header and a footer that explains the gestures.
 * The gallery's code loads when it is first rendered; `Suspense` shows a loader in its place
 * meanwhile, so the header and its options are available at once. The same options go to the
 * header and, for the indicator, to the gallery.
 */
import { type ComponentType, lazy, Suspense } from 'react';
import { Image, View } from 'react-native';

import { images as pictures } from '#images';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { getText } from '@/core/getText';
import { screenEdges } from '@/platform/screen/screenEdges';
import { createStyles } from '@/theme/createStyles';

import { ZOVText } from '../text/ZOVText';
import { DefaultHeader } from './DefaultHeader';
import type { ZoomGalleryProps } from './ZoomGallery';
import { ZOVModal } from './ZOVModal';

// Lazy, since the gesture library would double the size of the initial bundle.
const ZoomGallery = lazy(async () => ({ default: (await import('./ZoomGallery')).ZoomGallery }));

interface ViewerOptions extends Pick<ZoomGalleryProps, 'renderIndicator'> {
  /**
   * Serves the modal's close request and is also passed to the header.
   */
  onClose?: (() => void) | undefined;
}

export interface ZOVImageZoomModalProps extends ViewerOptions {
  /** URLs. */
  images: readonly string[];
  isVisible: boolean;
  /**
   * Must keep its identity between renders: a component defined inline would be a new type each
   * time, and React would remount the header.
   */
  HeaderComponent?: ComponentType<ViewerOptions> | undefined;
}

/** Full-screen viewer for a product's pictures. */
export const ZOVImageZoomModal = ({
  images,
  isVisible,
  HeaderComponent = DefaultHeader,
  ...options
}: ZOVImageZoomModalProps) => (
  <ZOVModal
    isVisible={isVisible}
    onRequestClose={options.onClose}
    accessibilityLabel={getText('accessibility:image-viewer')}
    style={styles.screen}
  >
    <HeaderComponent {...options} />
    <Suspense fallback={<ZOVLoader style={styles.loader} />}>
      <ZoomGallery images={images} renderIndicator={options.renderIndicator} />
    </Suspense>
    <View style={styles.footer}>
      <Image source={pictures.ZOOM_GESTURE} resizeMode="contain" style={styles.gesture} />
      <View style={styles.texts}>
        <ZOVText center numberOfLines={2} textKey="image-viewer-zoom:footer:1" style={styles.text} />
        <ZOVText center numberOfLines={2} textKey="image-viewer-zoom:footer:2" style={styles.text} />
      </View>
    </View>
  </ZOVModal>
);

/**
 * The footer's minimum height includes its padding, so the inset is added to both. An inset of 34
 * gives 94 in total and leaves 60 for the content.
 */
const styles = createStyles({
  screen: { margin: 0, justifyContent: 'flex-start', backgroundColor: '$secondaryBackgroundColor' },
  loader: { flex: 1 },
  footer: {
    minHeight: 60 + screenEdges.bottom,
    paddingBottom: screenEdges.bottom,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$backgroundColor',
  },
  gesture: { width: 40, height: 40 },
  texts: { flexShrink: 1, marginLeft: 8 },
  text: { fontSize: 12, color: '$primaryFontColor' },
});
