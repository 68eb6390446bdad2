/*
 * Shows bones in the shape of a greeting and a first message while the chat loads, then the
 * greeting as a heading.
 */
import type { Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { Bone, Skeleton } from '@/components/layout/Skeleton';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly welcomeText: string;
  readonly loading: boolean;
  /**
   * Stays empty while loading, since only the heading takes it. Code that focuses the heading has
   * to wait until then.
   */
  readonly getRef?: Ref<HostInstance>;
}

/** The assistant's greeting, or its skeleton. */
export function HeaderList({ welcomeText, loading, getRef }: Props) {
  if (!loading) {
    return (
      <ZOVText v4 semiBold accessibilityRole="header" getRef={getRef} textKey={welcomeText} style={styles.welcome} />
    );
  }
  return (
    <Skeleton style={styles.bones}>
      <Bone height={15} style={styles.bar} />
      <Bone height={15} style={styles.bar} />
      <Bone height={15} style={styles.bar} />
      <View style={styles.row}>
        <Bone width={60} height={60} style={styles.disc} />
        <Bone height={80} style={styles.bubble} />
      </View>
    </Skeleton>
  );
}

/**
 * The disc's radius is half of its width of 60, which makes it a circle like the avatar it stands
 * for.
 */
const styles = createStyles({
  welcome: { margin: 20, marginBottom: 10, fontSize: 14, lineHeight: 18, color: '$graphiteV2Colors' },
  bones: { padding: 20, gap: 10 },
  bar: { borderRadius: '$defaultBorderRadiusMediumV2Borders' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 30 },
  disc: { borderRadius: 30 },
  bubble: { flex: 1, borderRadius: '$defaultBorderRadiusMediumV2Borders' },
});
