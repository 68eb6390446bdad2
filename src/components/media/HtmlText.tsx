/*
 * Wraps the platform's HTML renderer and supplies the app's fonts, for the text as a whole and for
 * single tags. Later styles win, so callers can override both the base style and the tags.
 */
import { HtmlText as NeutralText, type HtmlTextProps as NeutralProps, type TagStyles } from '@/platform/html/HtmlText';
import { createStyles } from '@/theme/createStyles';

export interface HtmlTextProps extends NeutralProps {
  /** Uses the newer theme. */
  v4?: boolean;
}

/** HTML text in the app's fonts. */
export const HtmlText = ({ style, tagStyles, v4 = false, ...others }: HtmlTextProps) => (
  <NeutralText
    {...others}
    style={[styles.text, v4 && styles.v4, style]}
    tagStyles={{ ...ownStyles, ...(v4 ? v4Styles : undefined), ...tagStyles }}
  />
);

/**
 * `v4` changes only the font family and keeps the size and colour of `text`.
 */
const styles = createStyles({
  text: { fontSize: 14, color: '$primaryFontColor', fontFamily: '$primaryFont' },
  v4: { fontFamily: '$primaryFontRegularV2Fonts' },
});

const bold = { fontFamily: '$quaternaryFont', fontWeight: 'bold' } as const;
/**
 * Tag styles are merged by tag, not by property: a caller's `h1` replaces this one entirely,
 * including its font and margin.
 */
const ownStyles = createStyles({
  b: bold,
  strong: bold,
  h1: { ...bold, fontSize: 20, marginBottom: 8 },
  h2: { ...bold, fontSize: 18, marginBottom: 8 },
  h3: { ...bold, marginBottom: 8 },
  th: { ...bold, flex: 1 },
}) as TagStyles;
const v4Bold = { fontFamily: '$primaryFontBoldV2Fonts' } as const;
/**
 * Replaces the entries for `b` and `strong`; headings and `th` keep theirs.
 */
const v4Styles = createStyles({ b: v4Bold, strong: v4Bold }) as TagStyles;
