/*
 * Renders the path to a category as a horizontal strip that scrolls to its end whenever its
 * content changes size. Earlier crumbs navigate through their own `onPress`, while the last is the
 * page's heading and either toggles the subcategories or is plain text. The page title is updated
 * on mount and whenever the last name changes.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';
import { updatePageTitle } from '@/platform/screen/pageTitle';
import { createStyles, styleText } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { TurningChevron } from '../lists/TurningChevron';
import { ZOVText } from '../text/ZOVText';

interface BreadcrumbEntry {
  /** Text key or text. */
  readonly name: string;
  /**
   * Not called for the last crumb, which uses `onDownPress` instead.
   */
  readonly onPress: () => void;
}

export interface ZOVBreadcrumbsProps {
  /**
   * Ordered from the outermost category to the current one. An empty list renders an empty strip.
   */
  readonly history: readonly BreadcrumbEntry[];
  /**
   * Applies to the container of all crumbs, not to each crumb.
   */
  readonly crumbStyle?: StyleProp<ViewStyle>;
  /**
   * Comes last in the style list, so it also overrides the colour of the last crumb.
   */
  readonly textStyle?: StyleProp<TextStyle>;
  /** Called on a press on the last crumb, which opens or closes the list of subcategories. */
  readonly onDownPress?: (() => void) | undefined;
  /** Whether the list of subcategories is open. */
  readonly isDownOpen?: boolean;
  /**
   * False turns the last crumb into a plain title that can't be pressed.
   */
  readonly hasSubcategory?: boolean;
}

/** Breadcrumbs of a product list. Scrolls to the last one. */
export function ZOVBreadcrumbs({
  history,
  crumbStyle,
  textStyle,
  onDownPress,
  isDownOpen = false,
  hasSubcategory = true,
}: ZOVBreadcrumbsProps) {
  // Null until the strip is mounted, hence the optional call when the content size changes.
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);

  // Another category may open in the same screen.
  useEffect(updatePageTitle, [history.at(-1)?.name]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: true })}
      style={styles.strip}
      contentContainerStyle={[styles.crumbs, crumbStyle]}
    >
      {history.map(({ name, onPress }, index) => {
        // With three entries, only index 2 is last.
        const isLast = index === history.length - 1;
        // The same name can appear twice.
        const key = `${index} ${name}`;
        // Shared by the plain title and the pressable crumbs, so both look alike.
        const text = {
          v4: true,
          // The header has a fixed height, and room for one more button.
          maxFontSizeMultiplier: maxFontScale.word,
          textKey: name,
          style: [styles.text, isLast && styles.last, textStyle],
        } as const;
        // With nothing to open, the crumb needs no chevron or expanded state, and the text itself
        // carries the heading role.
        if (isLast && !hasSubcategory) {
          return <ZOVText key={key} {...text} bold accessibilityRole="header" isPageTitle />;
        }
        // The touchable carries the label, so its text is hidden from accessibility and isn't read
        // twice. Only the last crumb has an expanded state, and only its chevron turns.
        const crumb = (
          <ZOVTouchable
            key={key}
            onPress={isLast ? onDownPress : onPress}
            accessibilityLabel={name}
            accessibilityState={isLast ? { expanded: isDownOpen } : undefined}
            style={styles.crumb}
          >
            <ZOVText {...text} bold={isLast} accessible={false} />
            <TurningChevron
              name="chevron-right"
              size={20}
              color={styleText('$mediumGrayV2Colors')}
              degrees={90}
              isTurned={isLast && isDownOpen}
            />
          </ZOVTouchable>
        );
        // The heading role sits on a wrapper, because the touchable has to keep its own role and
        // expanded state.
        return isLast ? (
          <View key={key} role="heading" aria-level={1}>
            {crumb}
          </View>
        ) : (
          crumb
        );
      })}
    </ScrollView>
  );
}

/**
 * `flexGrow` lets a short path fill the strip, while a long one still scrolls.
 */
const styles = createStyles({
  strip: { flex: 1 },
  crumbs: { flexGrow: 1, alignItems: 'center' },
  crumb: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  last: { color: '$graphiteV2Colors' },
});
