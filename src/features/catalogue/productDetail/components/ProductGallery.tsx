/*
 * Shows the product's main picture with an optional tag and play button, and opens the picture
 * viewer or the video. There is no loading prop: an empty `productName` means loading. In that
 * state the card's preview picture, or else a placeholder, fills the place. Once paths arrive, the
 * first one is shown at medium size, and the viewer gets the whole list at big size. Two separate
 * flags hold whether the viewer and the video are open.
 */
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { Bone } from '@/components/layout/Skeleton';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStoreStyles } from '@/theme/storeColors';
import { ImageManagerService } from '@/utils/ImageManagerService';

import type { ProductDetailStyles } from './productDetailStyles';
import { ProductImageViewerSection } from './ProductImageViewerSection';
import { ProductVideo } from './ProductVideo';

/**
 * `resize` is called without its object below, so it has to work without `this`.
 */
const { resize, size } = ImageManagerService;

interface ImageProps {
  readonly imageUrl: string;
  readonly isLoading: boolean;
  readonly onPress: () => void;
}

/**
 * Pressing is disabled during loading, when the preview may be on screen but there are no pictures
 * for the viewer yet.
 */
const ProductImage = ({ imageUrl, isLoading, onPress }: ImageProps) => {
  const styles = useStyles();
  return (
    <ZOVTouchable
      onPress={onPress}
      disabled={isLoading}
      accessibilityLabel="accessibility:image-viewer"
      style={styles.picture}
    >
      <ZOVImage source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />
    </ZOVTouchable>
  );
};

interface Props {
  /** URL of the picture on the product's card, shown while the product loads. */
  readonly preview: string | undefined;
  /** Paths. The page shows the first picture, the viewer all of them. */
  readonly productImages: readonly string[];
  /**
   * Also the loading signal: keep it empty until the product is there.
   */
  readonly productName: string;
  readonly style: ProductDetailStyles;
  /**
   * Without it, neither the play button nor the video modal is rendered.
   */
  readonly videoUrl?: string | undefined;
  readonly tagText?: TextKey | undefined;
}

export function ProductGallery({ preview, productImages, productName, style, videoUrl, tagText }: Props) {
  const styles = useStyles();
  const [viewerOpen, setViewerOpen] = useState(false);
  const [videoOpen, setVideoOpen] = useState(false);
  // Needs a stable identity: the viewer memoizes its header component on this callback, and a new
  // function in each render would remount that header.
  const closeViewer = useCallback(() => setViewerOpen(false), []);
  const [first] = productImages;
  const isLoading = !productName;
  // Stays mounted when the product has loaded, since the picture would otherwise fade in again.
  const picture = first === undefined ? isLoading && preview : resize(first, size.MEDIUM);
  // With no paths there are three outcomes: loading with a preview shows the preview, loading
  // without one shows the placeholder, and a loaded product shows no picture at all. The play
  // button and the viewer both need a first path.
  return (
    <View style={styles.gallery}>
      {!!tagText && (
        <View style={styles.tag}>
          <ZOVText v4 semiBold textKey={tagText} style={styles.tagText} />
        </View>
      )}
      {videoUrl && (
        <ProductVideo videoUrl={videoUrl} isModalOpen={videoOpen} requestClose={() => setVideoOpen(false)} />
      )}
      {picture ? (
        <ProductImage imageUrl={picture} isLoading={isLoading} onPress={() => setViewerOpen(true)} />
      ) : (
        isLoading && <Bone width={200} height={200} />
      )}
      {first !== undefined && (
        <>
          {videoUrl && (
            // Covers only the middle, so that the picture around it still opens the viewer.
            <ZOVTouchable
              onPress={() => setVideoOpen(true)}
              accessibilityLabel="store-product-detail:play-video"
              style={styles.play}
            >
              <ZOVIcon name="play" size={32} style={styles.playIcon} />
            </ZOVTouchable>
          )}
          <ProductImageViewerSection
            title={productName}
            images={productImages.map((path) => resize(path, size.BIG))}
            visible={viewerOpen}
            onClosePress={closeViewer}
            style={style}
          />
        </>
      )}
    </View>
  );
}

/**
 * The gallery's minimum height equals the picture's 200, so the area keeps its size when there is
 * nothing to draw. The tag precedes the picture in the tree and needs its `zIndex` to stay on top.
 */
const useStyles = createStoreStyles({
  gallery: { minHeight: 200, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 200, height: 200 },
  tag: {
    position: 'absolute',
    top: 8,
    right: 16,
    zIndex: 1,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: '$pearlV2Colors',
  },
  tagText: { fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
  play: {
    position: 'absolute',
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  playIcon: { color: '$whiteIconColor', marginLeft: 4 },
});
