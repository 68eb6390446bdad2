import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { getText } from '@/core/getText';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { sheet } from '@/theme/sheet';

import { ZOVContentLoader } from './ZOVContentLoader';

interface BoneProps {
  readonly width?: DimensionValue;
  readonly height?: DimensionValue;
  readonly style?: StyleProp<ViewStyle>;
}

/** Stands for a text, a picture or a button that is still to come. */
export const Bone = ({ width = '100%', height = 12, style }: BoneProps) => (
  <ZOVContentLoader isDarkFirst style={[styles.bone, { width, height }, style]} />
);

interface SkeletonProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** A place that is loading, in its final shape. Screen readers hear so once, however many bones it has. */
export const Skeleton = ({ style, children }: SkeletonProps) => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel={getText('loading')} style={style}>
    {children}
  </View>
);

interface SkeletonCardsProps {
  readonly count?: number;
  /** The widths of the lines of text. */
  readonly lines: readonly DimensionValue[];
  /** The side of a picture before the texts; with `isRound`, of a mark or an icon. */
  readonly picture?: number;
  readonly isRound?: boolean;
  /** How many buttons follow, each as wide as the card. */
  readonly buttons?: number;
  /** Rows from edge to edge, with lines between them, in place of cards. */
  readonly isFlat?: boolean;
  /** Of the list: by default it keeps the margins of a page. */
  readonly style?: StyleProp<ViewStyle>;
  readonly cardStyle?: StyleProp<ViewStyle>;
}

/** A list of cards that is loading. */
export function SkeletonCards({ count = 3, isFlat = false, style, cardStyle, ...card }: SkeletonCardsProps) {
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
}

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

const styles = sheet({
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
