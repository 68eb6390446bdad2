/*
 * Renders one section of a menu: an optional title, the entry for leaving, then a touchable for
 * each option. It keeps no state and doesn't run an option's `callback` itself: a press hands the
 * whole option to `onChoose`, and the parent decides what happens next.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';
import { LeaveMenuEntry } from './LeaveMenuEntry';

export interface InfoMenuOption {
  /**
   * Serves as React key too, so it must be unique within a section.
   */
  readonly text: string;
  readonly callback: (option: InfoMenuOption) => void;
  /**
   * Falls back to `text` if undefined or empty.
   */
  readonly accessibilityLabel?: string | undefined;
}

export interface InfoMenuLook {
  /** Renders an entry instead of its text. */
  renderItem?: ((option: InfoMenuOption) => ReactNode) | null | undefined;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
}

interface InfoMenuSectionProps extends InfoMenuLook {
  title: string | null | undefined;
  /**
   * Shown in the given order; an empty list leaves just the entry for leaving.
   */
  options: readonly InfoMenuOption[];
  hasSeparator?: boolean | undefined;
  onChoose: (option: InfoMenuOption) => void;
  onLeave: () => void;
}

/**
 * The label sits on the touchable, so entries drawn by `renderItem` keep it. The default text is
 * not accessible by itself, which makes each entry a single stop for screen readers.
 */
export const InfoMenuSection = ({
  title,
  options,
  hasSeparator = false,
  renderItem,
  titleStyle,
  titleContainerStyle,
  onChoose,
  onLeave,
}: InfoMenuSectionProps) => (
  <>
    {!!title && (
      <View style={[styles.title, titleContainerStyle]}>
        <ZOVText textKey={title} style={titleStyle} />
      </View>
    )}
    <View style={[styles.options, hasSeparator && styles.separated]}>
      <LeaveMenuEntry onPress={onLeave} style={styles.leave} />
      {options.map((option) => (
        <ZOVTouchable
          key={option.text}
          onPress={() => onChoose(option)}
          accessibilityLabel={option.accessibilityLabel || option.text}
          style={styles.option}
        >
          {renderItem ? renderItem(option) : <ZOVText accessible={false} textKey={option.text} style={styles.text} />}
        </ZOVTouchable>
      ))}
    </View>
  </>
);

/**
 * Options have a minimum height, not a fixed one, so that large text can stretch them.
 */
const styles = createStyles({
  title: { padding: 18, borderBottomWidth: 1, borderBottomColor: '$lightLineSeparator' },
  options: { paddingTop: 7, paddingBottom: 8, paddingHorizontal: 12 },
  separated: { borderBottomWidth: 1, borderBottomColor: '$lightLineSeparator' },
  leave: { width: 120 },
  option: { minHeight: 44, justifyContent: 'center' },
  text: { paddingVertical: 8, fontSize: 15 },
});
