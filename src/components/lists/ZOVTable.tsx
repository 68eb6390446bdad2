/*
 * Draws rows of texts as a table, with an optional title and HTML note above it and a footnote
 * below. Row 0 becomes the column headers and the later rows become values; each cell goes through
 * `ZOVText` as a text key. Style props that have a default replace it when passed, so a caller who
 * overrides one must repeat the parts worth keeping. With large text the rows turn into columns,
 * and the cells drop their share of the width.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { getText } from '@/core/getText';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { HtmlText } from '../media/HtmlText';
import { ZOVText } from '../text/ZOVText';

/**
 * Defaults are set while destructuring, so an `undefined` style picks the default, but a `null`
 * one switches it off.
 */
export interface ZOVTableProps {
  /** Rows of cells; the first row is the header. */
  data: readonly (readonly string[])[] | null | undefined;
  /**
   * Text key of the heading. It also names the table for screen readers unless
   * `accessibilityLabel` is given.
   */
  title?: string;
  /** Index of the column with a width of its own, by default a wider one. */
  priorityColumn?: number;
  /** HTML. */
  subtitle?: string;
  /**
   * Text key, shown only together with `subtitle`, because it is rendered inside the same block.
   */
  shortDescription?: string;
  /** HTML, or its text key. */
  footnote?: string;
  additionalInfoContainerStyle?: StyleProp<ViewStyle>;
  subtitleTextStyle?: StyleProp<TextStyle>;
  shortDescriptionTextStyle?: StyleProp<TextStyle>;
  footnoteContainerStyle?: StyleProp<ViewStyle>;
  footnoteTextStyle?: StyleProp<TextStyle>;
  /**
   * For row 0 alone. The stacking style comes later in the array, so with large text its
   * `flexDirection` wins over one given here.
   */
  headerContainerStyle?: StyleProp<ViewStyle>;
  headerTextStyle?: StyleProp<TextStyle>;
  rowContainerStyle?: StyleProp<ViewStyle>;
  rowTextStyle?: StyleProp<TextStyle>;
  /**
   * Comes after `rowContainerStyle`, so it wins where both set a property. It starts at row 2:
   * with a header and two rows of values, only the last row gets it.
   */
  rowSeparatorStyle?: StyleProp<ViewStyle>;
  itemContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Takes the place of `itemContainerStyle` in the priority column and isn't merged with it.
   * Neither applies with large text.
   */
  priorityItemContainerStyle?: StyleProp<ViewStyle>;
  /** Text key or text, for tables whose title is outside. */
  accessibilityLabel?: string;
}

/** Small table of texts, with notes. The cells of a row stand below each other with large text. */
export function ZOVTable({
  data,
  title,
  priorityColumn,
  subtitle = '',
  shortDescription = '',
  footnote = '',
  additionalInfoContainerStyle = styles.info,
  subtitleTextStyle,
  shortDescriptionTextStyle,
  footnoteContainerStyle = styles.footnote,
  footnoteTextStyle = styles.footnoteText,
  headerContainerStyle = styles.header,
  headerTextStyle = styles.headerText,
  rowContainerStyle = styles.row,
  rowTextStyle = styles.rowText,
  rowSeparatorStyle = styles.separator,
  itemContainerStyle = styles.cell,
  priorityItemContainerStyle = styles.wideCell,
  accessibilityLabel = title,
}: ZOVTableProps) {
  // Must stay above the early return, since React needs the same hooks in each render and `data`
  // may arrive later.
  const hasLargeText = useHasLargeText();
  // Without rows nothing is shown at all, not even the title or the notes.
  if (!data?.length) return null;
  return (
    <View style={styles.table}>
      {title && (
        <>
          <View style={styles.line} />
          <ZOVText bold accessibilityRole="header" textKey={title} style={styles.title} />
        </>
      )}
      {!!subtitle && (
        <View style={additionalInfoContainerStyle}>
          <HtmlText html={subtitle} style={subtitleTextStyle} testID="subtitle-nutritional-header-info-product" />
          {!!shortDescription && <ZOVText textKey={shortDescription} style={shortDescriptionTextStyle} />}
        </View>
      )}
      <View role="table" aria-label={getText(accessibilityLabel)}>
        {data.map((cells, row) => (
          <View
            key={`${row} ${cells.join(' ')}`}
            role="row"
            style={[
              row === 0 ? headerContainerStyle : [rowContainerStyle, row > 1 && rowSeparatorStyle],
              hasLargeText && styles.stacked,
            ]}
          >
            {cells.map((text, column) => (
              <View
                key={`${column} ${text}`}
                role={row === 0 ? 'columnheader' : 'cell'}
                style={!hasLargeText && (column === priorityColumn ? priorityItemContainerStyle : itemContainerStyle)}
              >
                <ZOVText textKey={text} style={row === 0 ? headerTextStyle : rowTextStyle} />
              </View>
            ))}
          </View>
        ))}
      </View>
      <View style={footnoteContainerStyle}>
        <HtmlText
          html={getText(footnote)}
          style={footnoteTextStyle}
          testID="subtitle-nutritional-footer-info-product"
        />
      </View>
    </View>
  );
}

/**
 * With `flex` 3 against 2, a priority column among three gets 3/7 of the width left after the
 * margins. The second object sets its `flex` to 2, equal to `cell`; with that value only the left
 * margin of 24 against 16 sets the column apart.
 */
const styles = createStyles(
  {
    table: { width: '100%', marginVertical: 10 },
    line: { marginVertical: 15, borderTopWidth: 1, borderColor: '$defaultBorderColor' },
    title: { marginBottom: 8, fontSize: 18 },
    info: { marginTop: 12, marginBottom: 10 },
    header: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
    headerText: { fontSize: 13, fontFamily: '$quaternaryFont', fontWeight: 'bold' },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      marginBottom: 10,
      paddingVertical: 16,
      borderRadius: 4,
      backgroundColor: '$secondaryBackgroundColor',
    },
    stacked: { flexDirection: 'column', alignItems: 'flex-start', gap: 0 },
    rowText: { fontSize: 14 },
    separator: { borderTopWidth: 1, borderColor: '$defaultBorderColor' },
    cell: { flex: 2, marginLeft: 16 },
    wideCell: { flex: 3, marginLeft: 24 },
    footnote: { marginTop: 16 },
    footnoteText: { fontSize: 14, color: '$leadV2Colors' },
  },
  { wideCell: { flex: 2 } },
);
