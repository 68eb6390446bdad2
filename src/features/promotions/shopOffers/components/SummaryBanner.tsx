/*
 * Draws the picture behind the whole banner and puts the title and text over its right part. The
 * layout reacts to the width of the window as well as the font size chosen on the device.
 */
import { useWindowDimensions, View } from 'react-native';

import { images } from '#images';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

interface SummaryBannerProps {
  /**
   * Both are text keys, which `ZOVText` resolves.
   */
  readonly title: string;
  readonly text: string;
}

/** Banner above the strip, with its text beside the motif of the picture. */
export function SummaryBanner({ title, text }: SummaryBannerProps) {
  const { width, fontScale } = useWindowDimensions();
  // Larger letters count as a narrower window: 400 at a font scale of 1.2 gives 333 and the
  // smaller title, at a scale of 1 the normal one.
  const isNarrow = width / fontScale < 370;
  return (
    <View style={styles.banner}>
      <ZOVImage source={images.GUIDED_PURCHASE_ECOM_HOME_BANNER} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <ZOVText
          v4
          bold
          // Longer words don't fit beside the motif in larger letters.
          maxFontSizeMultiplier={maxFontScale.line}
          accessibilityRole="header"
          textKey={title}
          style={[styles.title, isNarrow && styles.narrowTitle]}
        />
        <ZOVText v4 semiBold maxFontSizeMultiplier={maxFontScale.word} textKey={text} style={styles.text} />
      </View>
    </View>
  );
}

/**
 * `minHeight` lets the banner grow with larger text, and the picture, being absolute, grows along.
 * `overflow` clips it to the rounded corners. The 43% margin keeps the texts off the motif.
 */
const styles = createStyles({
  banner: {
    minHeight: 128,
    marginHorizontal: 16,
    justifyContent: 'center',
    borderRadius: '$defaultBorderRadiusV2Borders',
    overflow: 'hidden',
  },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  texts: { marginLeft: '43%', paddingVertical: 12, paddingRight: 16, gap: 4 },
  title: { fontSize: 18, lineHeight: 24, color: '$tertiaryFontColor' },
  narrowTitle: { fontSize: 16 },
  text: { fontSize: 12, lineHeight: 16, color: '$tertiaryFontColor' },
});
