/*
 * Shows a centred picture with a title below it, which screen readers announce as a header.
 */
import { View } from 'react-native';

import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import type { Picture } from '@/theme/images/Images';

import { expressSheet } from './expressSheet';

/**
 * Both are required, so a screen can't leave out the picture or the title.
 */
interface Props {
  readonly image: Picture;
  /** Text key or finished text. */
  readonly text: string;
}

/** Picture and title at the top of the express cashier's screens. */
export const ExpressCashierTitleSection = ({ image, text }: Props) => (
  <View style={styles.section}>
    <ZOVImage source={image} style={styles.picture} />
    <ZOVText
      v4
      bold
      center
      accessibilityRole="header"
      maxFontSizeMultiplier={maxFontScale.word}
      textKey={text}
      style={styles.title}
    />
  </View>
);

/**
 * The second set shrinks the picture from 135 to 100 and the title from 26 to 22, with its line
 * height; width, gap and colour stay the same. The `maxWidth` keeps the section from stretching on
 * wide screens.
 */
const styles = expressSheet(
  {
    section: { width: '100%', maxWidth: 350, alignSelf: 'center', alignItems: 'center', gap: 8, marginBottom: 16 },
    picture: { width: 135, height: 135 },
    title: { fontSize: 26, lineHeight: 32, color: '$primaryDarken' },
  },
  { picture: { width: 100, height: 100 }, title: { fontSize: 22, lineHeight: 28 } },
);
