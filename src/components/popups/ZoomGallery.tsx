/*
 * Measures its own box first and mounts the zoomable `Gallery` once the width is known, with each
 * picture sized to that box. Swipes and arrow keys both end in `onIndexChange`, which updates the
 * index that `renderIndicator` receives.
 */
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery, type GalleryRefType } from 'react-native-zoom-toolkit';

import { getText } from '@/core/getText';

import { ZOVImage } from '../media/ZOVImage';

export interface ZoomGalleryProps {
  images: readonly string[];
  /**
   * Gets the index counted from 0, and is called even before the gallery has been measured.
   */
  renderIndicator?: ((index: number, total: number) => ReactNode) | undefined;
}

/** Pictures to swipe through and to zoom with two fingers or a double tap. */
export function ZoomGallery({ images, renderIndicator }: ZoomGalleryProps) {
  const gallery = useRef<GalleryRefType>(null);
  const [index, setIndex] = useState(0);
  // Without the position, which browsers include in a layout and which would offset the pictures.
  const [room, setRoom] = useState({ width: 0, height: 0 });
  // Stops at both ends: at index 0 a step of -1 reads `images[-1]`, which is undefined. The state
  // isn't set here but follows from the gallery's report, so the two can't drift apart.
  const turn = (step: number) => {
    if (images[index + step] !== undefined) gallery.current?.setIndex(index + step);
  };
  const press = (key: string) => {
    if (key === 'ArrowLeft') turn(-1);
    if (key === 'ArrowRight') turn(1);
  };

  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <View
        role="group"
        aria-label={getText('accessibility:image-viewer')}
        tabIndex={0}
        onKeyDown={({ nativeEvent }) => press(nativeEvent.key)}
        style={{ flex: 1 }}
        onLayout={({ nativeEvent: { layout } }) => setRoom({ width: layout.width, height: layout.height })}
      >
        {room.width > 0 && (
          <Gallery
            ref={gallery}
            data={[...images]}
            keyExtractor={(image, at) => `${at} ${image}`}
            renderItem={(image) => <ZOVImage source={{ uri: image }} resizeMode="contain" style={room} />}
            maxScale={4}
            onIndexChange={setIndex}
          />
        )}
        {renderIndicator?.(index, images.length)}
      </View>
    </GestureHandlerRootView>
  );
}
