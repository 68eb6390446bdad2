import { type ReactNode, type Ref, useRef } from 'react';
import {
  type HostInstance,
  Platform,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { useScrollEnd } from '@/platform/scroll/useScrollEnd';
import { createStyles } from '@/theme/createStyles';

import { ZOVImage, type ZOVImageProps } from '../media/ZOVImage';
import { tutorialLayout } from './tutorialLayout';

/** Tolerance for the end of the row. */
const END = 20;

interface TutorialSlideProps {
  picture: ZOVImageProps['source'];
  texts: readonly ReactNode[];
  /** Moves the texts below the picture, so that a swipe changes the slide. */
  isAtLastText: boolean;
  onReachEnd: (isAtEnd: boolean) => void;
  /** Called when another text has been scrolled to. */
  onTurn: (text: number) => void;
  textRef: (text: number) => Ref<HostInstance>;
}

/** Picture with one or more texts below, which are swiped one by one. */
export function TutorialSlide({ picture, texts, isAtLastText, onReachEnd, onTurn, textRef }: TutorialSlideProps) {
  const window = useWindowDimensions();
  const place = tutorialLayout(window, Platform.OS);
  const offset = useRef(0);
  const rest = useScrollEnd(() => onTurn(Math.round(offset.current / window.width)));
  const follow: ScrollViewProps['onScroll'] = (event) => {
    rest.onScroll?.(event);
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    offset.current = contentOffset.x;
    onReachEnd(layoutMeasurement.width + contentOffset.x >= contentSize.width - END);
  };

  const pages = texts.map((text, at) => (
    <View
      // oxlint-disable-next-line react/no-array-index-key -- a text is its place
      key={at}
      ref={textRef(at)}
      accessible
      importantForAccessibility="yes"
      style={[styles.page, { width: window.width, height: window.height, paddingTop: place.textTop }]}
    >
      {text}
    </View>
  ));
  return (
    <View style={layout.fill}>
      <View style={isAtLastText ? layout.under : layout.over}>
        {texts.length > 1 ? (
          <ScrollView
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator
            decelerationRate="fast"
            scrollEventThrottle={16}
            {...rest}
            onScroll={follow}
          >
            {pages}
          </ScrollView>
        ) : (
          pages
        )}
      </View>
      <View
        style={[styles.band, Platform.OS === 'ios' && styles.shadow, { top: place.bandTop, height: place.bandHeight }]}
      >
        <ZOVImage source={picture} resizeMode="contain" style={{ width: '100%', height: place.pictureHeight }} />
      </View>
    </View>
  );
}

const layout = StyleSheet.create({
  fill: { flex: 1 },
  over: { zIndex: 3, elevation: 3 },
  under: { zIndex: 1, elevation: 1 },
});

const styles = createStyles({
  page: { paddingHorizontal: 15, justifyContent: 'center' },
  band: {
    position: 'absolute',
    right: 0,
    left: 0,
    zIndex: 2,
    elevation: 2,
    pointerEvents: 'none',
  },
  // Set on the picture: on the parent it would follow the parent's shape.
  shadow: { shadowColor: '$shadowColor', shadowOffset: { width: 0, height: 0 }, shadowOpacity: 0.2, shadowRadius: 5 },
});
