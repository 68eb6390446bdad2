/*
 * Lays out a page with a header, a picture that scales with the window up to a limit, and the
 * caller's content, which scrolls together with the picture.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Drawing } from '@/platform/vector/drawing';

import { Header } from '../design-system/Header';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome } from '../services/navigation';

interface EarnPageProps {
  readonly title: string;
  readonly Picture: Drawing;
  readonly children: ReactNode;
}

const MAX_HEIGHT = 300;

/** Page with a picture across its top. */
export function EarnPage({ title, Picture, children }: EarnPageProps) {
  const { width } = useWindowDimensions();
  // A window 360 wide gives a height of 226. From about 478 the height stays at 300.
  const height = Math.min((width * 226) / 360, MAX_HEIGHT);
  return (
    <View style={styles.page}>
      <Header titleCenter={title} iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={[styles.picture, { height }]}>
          <Picture width={(height * 390) / 245} height={height} />
        </View>
        {children}
      </ScrollView>
    </View>
  );
}

const { backgrounds } = OrbyThemeDefault.colorsOrby;

/**
 * The drawing is about as wide as the window until the height reaches its limit. On wider windows
 * it stays centred and the sky colour fills both sides.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  picture: { alignItems: 'center', overflow: 'hidden', backgroundColor: backgrounds.sky },
});
