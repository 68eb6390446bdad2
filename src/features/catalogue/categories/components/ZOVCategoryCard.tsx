/*
 * Draws one category tile, with a picture and a name of at most two lines. The layout adapts to
 * the screen in two independent ways: a narrow window tightens the spacing and shrinks picture and
 * text, and large text stacks the name below the picture.
 */
import { type ImageRequireSource, useWindowDimensions, View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly name: string | null | undefined;
  /** Position in the grid of two columns. */
  readonly index: number;
  /** URL when `networkImage` is set, otherwise a bundled picture. */
  readonly image: string | ImageRequireSource;
  /**
   * Has to match the type of `image`, since the casts below rely on this flag and check nothing at
   * run time.
   */
  readonly networkImage?: boolean;
}

/** Tile of a category. The surrounding grid handles presses. */
export function ZOVCategoryCard({ name, index, image, networkImage }: Props) {
  const { width, fontScale } = useWindowDimensions();
  // Dividing by the font scale treats enlarged text like a smaller screen: 390 wide is not narrow
  // at scale 1, but at 1.2 it counts as 325 and is.
  const isNarrow = width / fontScale < 370;
  const hasLargeText = useHasLargeText();
  return (
    <ZOVCard
      base
      style={[
        styles.card,
        index % 2 ? styles.right : styles.left,
        isNarrow && styles.narrowCard,
        hasLargeText && styles.stackedCard,
      ]}
    >
      <View style={[styles.frame, isNarrow && styles.narrowFrame]}>
        <ZOVImage
          source={networkImage ? { uri: image as string, priority: 'low' } : (image as ImageRequireSource)}
          resizeMode="contain"
          style={[styles.picture, isNarrow && styles.narrowPicture]}
        />
      </View>
      <ZOVText
        v4
        medium
        numberOfLines={2}
        maxFontSizeMultiplier={maxFontScale.word}
        textKey={name}
        style={[styles.name, isNarrow && styles.narrowName, hasLargeText ? styles.stackedName : styles.besidePicture]}
      />
    </ZOVCard>
  );
}

/**
 * The margins of 10 outside and 5 inside leave an equal gap of 10 between the columns; index 0 is
 * left, 1 is right. Later styles win, so a tile both narrow and stacked ends with a right padding
 * of 0.
 */
const styles = createStyles({
  card: { flexGrow: 1, minHeight: 57, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 0, paddingRight: 8 },
  left: { marginLeft: 10, marginRight: 5 },
  right: { marginLeft: 5, marginRight: 10 },
  frame: { borderRadius: '$defaultBorderRadiusV2Borders', overflow: 'hidden', padding: 4 },
  picture: { width: 48, height: 49 },
  narrowCard: { gap: 4, paddingRight: 2 },
  narrowFrame: { paddingHorizontal: 2 },
  narrowPicture: { width: 40 },
  narrowName: { fontSize: 13 },
  stackedCard: { flexDirection: 'column', paddingRight: 0, paddingBottom: 8 },
  stackedName: { textAlign: 'center' },
  besidePicture: { flex: 1 },
  name: { fontSize: 14, lineHeight: 18, color: '$graphiteV2Colors' },
});
