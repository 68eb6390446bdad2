/*
 * Lays out a picture above a text in one card, which the introduction and the closing pages of the
 * survey share. The caller chooses the picture, its height and whether the text counts as the
 * heading.
 */
import type { Ref } from 'react';
import type { HostInstance } from 'react-native';

import { images } from '#images';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';
import type { Picture } from '@/theme/images/Images';

interface Props {
  readonly picture: Picture;
  readonly pictureHeight: number;
  /** Text or text key. */
  readonly text: string;
  readonly center?: boolean;
  /** Marks the text as the page's heading. */
  readonly isHeading?: boolean;
  readonly titleRef?: Ref<HostInstance>;
}

/**
 * Padding is zero and overflow hidden in the card style, so the picture reaches the edges and is
 * clipped to the card's shape. The text brings its own padding in return.
 */
export const SurveyCard = ({ picture, pictureHeight, text, center, isHeading, titleRef }: Props) => (
  <ZOVCard base style={styles.card}>
    <ZOVImage source={picture} resizeMode="cover" style={{ width: '100%', height: pictureHeight }} />
    <ZOVText
      v4
      center={center}
      accessibilityRole={isHeading ? 'header' : undefined}
      getRef={titleRef}
      textKey={text}
      style={styles.text}
    />
  </ZOVCard>
);

/** First page of the survey. */
export const IntroductionSection = (props: Pick<Props, 'text' | 'titleRef'>) => (
  <SurveyCard {...props} isHeading picture={images.RESEARCH.INTRODUCTION_COVER} pictureHeight={152} />
);

const styles = createStyles({
  card: { padding: 0, overflow: 'hidden' },
  text: {
    paddingTop: 20,
    paddingBottom: 24,
    paddingHorizontal: 16,
    fontSize: 16,
    lineHeight: 24,
    color: '$graphiteV2Colors',
  },
});
