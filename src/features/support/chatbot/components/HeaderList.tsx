import type { Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { ZOVContentLoader } from '@/components/screen/ZOVContentLoader';
import { ZOVText } from '@/components/text/ZOVText';
import { sheet } from '@/theme/sheet';

interface Props {
  readonly welcomeText: string;
  readonly loading: boolean;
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
    <View style={styles.bones}>
      <ZOVContentLoader style={styles.bar} />
      <ZOVContentLoader style={styles.bar} />
      <ZOVContentLoader style={styles.bar} />
      <View style={styles.row}>
        <ZOVContentLoader style={styles.disc} />
        <ZOVContentLoader style={styles.bubble} />
      </View>
    </View>
  );
}

const styles = sheet({
  welcome: { margin: 20, marginBottom: 10, fontSize: 14, lineHeight: 18, color: '$graphiteV2Colors' },
  bones: { padding: 20, gap: 10 },
  bar: { height: 15, borderRadius: '$defaultBorderRadiusMediumV2Borders' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 30 },
  disc: { width: 60, height: 60, borderRadius: 30 },
  bubble: { flex: 1, height: 80, borderRadius: '$defaultBorderRadiusMediumV2Borders' },
});
