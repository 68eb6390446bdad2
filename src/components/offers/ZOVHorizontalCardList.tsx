import { Children, type ReactNode, useRef, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { useScrollEnd } from '@/platform/scroll/useScrollEnd';
import { createStyles } from '@/theme/createStyles';

import { ZOVDotsPagination } from '../lists/ZOVDotsPagination';

/** Scroll positions are rounded to whole pixels. */
const TOLERANCE = 0.01;
/** Margin beside the first and the last card. */
const SIDE = 12;

/** Horizontal row of cards with equal width, and one dot per page. */
export function ZOVHorizontalCardList({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  const [contentWidth, setContentWidth] = useState(0);
  const [page, setPage] = useState(0);

  const cardWidth = contentWidth / Math.max(Children.count(children), 1);
  const pageWidth = cardWidth * Math.max(Math.floor(width / cardWidth), 1);
  const pages = Math.ceil(contentWidth / pageWidth - TOLERANCE) || 0;

  const offset = useRef(0);
  const rest = useScrollEnd(() => setPage(Math.ceil(offset.current / pageWidth - TOLERANCE)));

  return (
    <View style={styles.box}>
      <ScrollView
        {...rest}
        horizontal
        onScroll={(event) => {
          offset.current = event.nativeEvent.contentOffset.x;
          rest.onScroll?.(event);
        }}
        scrollEventThrottle={16}
        scrollEnabled={pages > 1}
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        snapToInterval={cardWidth || undefined}
        // Phones snap to `snapToInterval`; browsers ignore it and snap to the cards.
        pagingEnabled
        decelerationRate="fast"
        disableIntervalMomentum
        onContentSizeChange={setContentWidth}
        style={styles.row}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      <View style={styles.dots}>
        <ZOVDotsPagination
          total={pages}
          index={Math.min(page, pages - 1)}
          dotStyle={styles.dot}
          activeDotStyle={styles.activeDot}
        />
      </View>
    </View>
  );
}

// Supported by react-native-web, but missing in React Native's types.
const snapping = { scrollPaddingLeft: SIDE } as object;

const styles = createStyles({
  box: { alignItems: 'center' },
  row: { maxWidth: '100%', ...snapping },
  content: { paddingHorizontal: SIDE, paddingVertical: 5 },
  dots: { margin: 12 },
  dot: {
    width: 4,
    height: 4,
    marginHorizontal: 2,
    marginBottom: 0,
    borderRadius: 2,
    backgroundColor: '$lightGrayV2Colors',
  },
  activeDot: { width: 4, backgroundColor: '$leadV2Colors' },
});
