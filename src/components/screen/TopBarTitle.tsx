/*
 * Renders a bar's title as a custom component, as text that slides in, or not at all, in that
 * order of precedence.
 */
import { Platform, type TextStyle, useWindowDimensions, View } from 'react-native';

import { getText } from '@/core/getText';
import { Motion } from '@/platform/modal/Motion';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import { titleLabel } from '../text/titleLabel';
import { ZOVText } from '../text/ZOVText';
import { RenderProp } from './RenderProp';
import type { TopBarParams } from './ScreenParams';

interface TopBarTitleProps {
  title: TopBarParams['title'];
  color: TextStyle;
  /**
   * Adds 16 points of padding on the left, to a text title only.
   */
  isFirst: boolean;
}

const IS_WEB = Platform.OS === 'web';

export function TopBarTitle({ title = {}, color, isFirst }: TopBarTitleProps) {
  // Called before the early returns, since React needs the same hooks on each render. The text may
  // take 80% of the window: 320 of 400 points.
  const { width } = useWindowDimensions();
  if (title.component) {
    return (
      <View style={styles.custom}>
        <RenderProp by={title.component} />
      </View>
    );
  }
  // An empty text counts as no title too.
  if (!title.text) return null;
  return (
    <Motion play="fadeInLeftwards" delayMs={60} durationMs={350} style={[styles.place, isFirst && styles.first]}>
      <ZOVText
        v4
        semiBold
        // Two lines fit into the bar at this maximum size.
        numberOfLines={2}
        maxFontSizeMultiplier={maxFontScale.line}
        textKey={title.text}
        accessibilityLabel={title.accessibilityLabel ?? titleLabel(getText(title.text), '')}
        accessibilityRole={IS_WEB ? 'header' : 'text'}
        isPageTitle
        style={[styles.text, color, { maxWidth: width * 0.8 }]}
      />
    </Motion>
  );
}

/**
 * `flexShrink` lets a long title give way to its neighbours in the row.
 */
const styles = createStyles({
  custom: { flex: 1 },
  place: { flexShrink: 1 },
  first: { paddingLeft: 16 },
  text: { fontSize: 17, lineHeight: 20 },
});
