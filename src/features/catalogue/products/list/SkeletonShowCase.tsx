/*
 * Shows two card placeholders side by side, which keep their full width and are cut off at the
 * edge of the row where the screen is too narrow for both.
 */
import { Bone, Skeleton } from '@/components/layout/Skeleton';
import { createStyles } from '@/theme/createStyles';

/** Placeholder for a row of products. */
export const SkeletonShowCase = ({
  width = 216,
  height = 290,
}: {
  readonly width?: number;
  readonly height?: number;
}) => (
  <Skeleton style={styles.row}>
    <Bone width={width} height={height} style={styles.card} />
    <Bone width={width} height={height} style={styles.card} />
  </Skeleton>
);

const styles = createStyles({
  row: { flexDirection: 'row', gap: 16, padding: 16, paddingVertical: 8, overflow: 'hidden' },
  card: { flexShrink: 0, borderRadius: '$defaultBorderRadiusV2Borders' },
});
