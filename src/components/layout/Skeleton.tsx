import { memo, type ReactNode } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { objectEquals } from '@/utils/objects';

import { ZOVCard } from './ZOVCard';

interface BoneProps {
  readonly width?: DimensionValue;
  readonly height?: DimensionValue;
  readonly style?: StyleProp<ViewStyle>;
}

/** Placeholder for a text, picture or button. */
export const Bone = ({ width = '100%', height = 12, style }: BoneProps) => (
  <ZOVContentLoader isDarkFirst style={[styles.bone, { width, height }, style]} />
);

interface SkeletonProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/**
 * Placeholder in the shape of the content that is loading. Screen readers announce it once, however many bones it has.
 */
export const Skeleton = ({ style, children }: SkeletonProps) => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel={getText('loading')} style={style}>
    {children}
  </View>
);

interface SkeletonCardsProps {
  readonly count?: number;
  /** Width of each line of text. */
  readonly lines: readonly DimensionValue[];
  /** Size of a picture before the texts. With `isRound`, it is a mark or an icon. */
  readonly picture?: number;
  readonly isRound?: boolean;
  /** Number of full-width buttons below the texts. */
  readonly buttons?: number;
  /** Shows full-width rows with separators instead of cards. */
  readonly isFlat?: boolean;
  /** Style of the list, which has the margins of a page by default. */
  readonly style?: StyleProp<ViewStyle>;
  readonly cardStyle?: StyleProp<ViewStyle>;
}

/** Compares the lines by content, as most callers write them in place. */
const isSameSkeleton = (before: SkeletonCardsProps, after: SkeletonCardsProps) =>
  objectEquals({ ...before, lines: before.lines.join() }, { ...after, lines: after.lines.join() });

/** Placeholder for a list of cards. */
export const SkeletonCards = memo(function SkeletonCards({
  count = 3,
  isFlat = false,
  style,
  cardStyle,
  ...card
}: SkeletonCardsProps) {
  const Frame = isFlat ? View : ZOVCard;
  return (
    <Skeleton style={[styles.list, isFlat && styles.flatList, style]}>
      {Array.from({ length: count }, (_, at) => (
        <Frame {...(!isFlat && { base: true })} key={at} style={[styles.card, isFlat && styles.flat, cardStyle]}>
          <CardBones {...card} />
        </Frame>
      ))}
    </Skeleton>
  );
}, isSameSkeleton);

const CardBones = ({
  lines,
  picture = 0,
  isRound = false,
  buttons = 0,
}: Pick<SkeletonCardsProps, 'lines' | 'picture' | 'isRound' | 'buttons'>) => (
  <>
    <View style={styles.row}>
      {picture > 0 && <Bone width={picture} height={picture} style={isRound && { borderRadius: picture / 2 }} />}
      <View style={styles.lines}>
        {lines.map((width, at) => (
          // oxlint-disable-next-line react/no-array-index-key -- a line has no name
          <Bone key={at} width={width} />
        ))}
      </View>
    </View>
    {Array.from({ length: buttons }, (_, at) => (
      <Bone key={at} height={44} style={styles.button} />
    ))}
  </>
);

const styles = createStyles({
  bone: { borderRadius: 4 },
  list: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    gap: 12,
    padding: PAGE_MARGIN,
    overflow: 'hidden',
  },
  flatList: { gap: 1, padding: 0 },
  card: { padding: 16, gap: 12 },
  flat: { backgroundColor: '$secondaryBackgroundColor' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 12 },
  button: { borderRadius: '$defaultBorderRadiusMediumV2Borders' },
});
