/*
 * Lays out a picture beside a text, with an optional title line above that text. It holds no state
 * and reads none: the preferences screen passes in the finished picture and the text keys, and
 * `ZOVText` gets the keys as they are.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly picture: ReactNode;
  /**
   * Also decides whether `sign` appears: the icon is drawn inside the heading row, so without a
   * title it is left out.
   */
  readonly title?: TextKey;
  readonly text: TextKey;
  /** An icon before the title. */
  readonly sign?: ReactNode;
}

/** A coloured box between the questions. */
export const Highlight = ({ picture, title, text, sign }: Props) => (
  <View style={styles.box}>
    {picture}
    <View style={styles.words}>
      {title && (
        <View style={styles.heading}>
          {sign}
          <ZOVText v4 bold maxFontSizeMultiplier={maxFontScale.word} textKey={title} style={styles.title} />
        </View>
      )}
      <ZOVText v4 maxFontSizeMultiplier={maxFontScale.word} textKey={text} style={styles.text} />
    </View>
  </View>
);

/**
 * `words` takes the width that the picture leaves, and `title` may shrink, so a long title wraps
 * beside its icon instead of pushing past the edge.
 */
const styles = createStyles({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '$secondaryLightColor75OpacityV2Colors',
  },
  words: { flex: 1, marginLeft: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: 4 },
  title: { flexShrink: 1, fontSize: 16, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
});
