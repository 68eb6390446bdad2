/*
 * Renders a wrapping row of pressable tags, one for each entry that has a label, and marks the one
 * whose `term` equals `selectedSubCategory`. The component holds no selection: a press hands the
 * tag to `onPressFilter`, and the highlight moves only when the caller passes another term.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVText } from '@/components/text/ZOVText';
import { createStoreStyles } from '@/theme/storeColors';

/**
 * `term` identifies a tag, both as its React key and in the comparison with the selected term, so
 * it has to be unique within the list.
 */
export interface FilterTag {
  /** Text key or text. */
  readonly label?: string | null;
  /** Search term of the subcategory. */
  readonly term: string;
}

interface Props<Tag extends FilterTag> {
  readonly filters: readonly Tag[];
  /** The term of the active tag. */
  readonly selectedSubCategory: string | null | undefined;
  /**
   * Receives the same object that was passed in `filters`, including any further fields of `Tag`.
   * It is also called for a press on the tag that is already active.
   */
  readonly onPressFilter: (filter: Tag) => void;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly filterStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after `filterStyle` and the built-in active style, so it wins over both;
   * `activeTextStyle` does the same for the text.
   */
  readonly activeFilterStyle?: StyleProp<ViewStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
  readonly activeTextStyle?: StyleProp<TextStyle>;
}

/** Tags for selecting a subcategory. */
export const ZOVFilterTag = <Tag extends FilterTag>({
  filters,
  selectedSubCategory,
  onPressFilter,
  containerStyle,
  filterStyle,
  activeFilterStyle,
  textStyle,
  activeTextStyle,
}: Props<Tag>) => {
  const styles = useStyles();
  return (
    <View style={[styles.tags, containerStyle]}>
      {filters.map((filter) => {
        // A tag without a label takes no space in the row and cannot be pressed.
        if (!filter.label) return null;
        // When the selected term is null or undefined, no tag is active.
        const isActive = filter.term === selectedSubCategory;
        return (
          <ZOVTouchable
            key={filter.term}
            onPress={() => onPressFilter(filter)}
            accessibilityLabel={filter.label}
            accessibilityState={{ selected: isActive }}
            style={[styles.tag, filterStyle, isActive && [styles.active, activeFilterStyle]]}
          >
            <ZOVText
              v4
              medium
              accessible={false}
              textKey={filter.label}
              style={[styles.text, textStyle, isActive && [styles.activeText, activeTextStyle]]}
            />
          </ZOVTouchable>
        );
      })}
    </View>
  );
};

/**
 * The radius of 22 is half the height of 44, which gives the tags round ends. Change the two
 * together.
 */
const useStyles = createStoreStyles({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: '$primaryColor',
  },
  active: { backgroundColor: '$primaryColor' },
  text: { fontSize: 14, lineHeight: 20, color: '$primaryColor' },
  activeText: { color: '$tertiaryFontColor' },
});
