import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { LoadingProps } from '@/platform/lazy/lazyComponent';
import { screenEdges } from '@/platform/screen/screenEdges';

import { IconButton } from '../design-system/IconButton';
import { Loading } from '../design-system/Loading';
import { ValuePx } from '../utils/ValuePx';

interface OpeningProps extends LoadingProps {
  /** Leaves the programme. */
  readonly onGoBack?: (() => void) | undefined;
}

/**
 * Shown while the programme's code or the host's token loads. Looks like the programme's own loading pages, but uses none
 * of its fonts, which aren't loaded yet.
 */
export const Opening = ({ onRetry, onGoBack }: OpeningProps) => (
  <View style={styles.page}>
    {onGoBack && (
      <View style={styles.back}>
        <IconButton iconSource="chevron-left" accessibilityLabel="Sair da Orby" onPress={onGoBack} />
      </View>
    )}
    {onRetry ? (
      <Pressable role="button" onPress={onRetry} style={styles.retry}>
        <Text style={styles.text}>Não foi possível abrir a Orby. Toque para tentar novamente.</Text>
      </Pressable>
    ) : (
      <Loading label="Abrindo a Orby" />
    )}
  </View>
);

const styles = StyleSheet.create({
  // Leaves room for the header of the first page.
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 64, backgroundColor: '#fff' },
  // As in the header of the first page.
  back: { position: 'absolute', top: screenEdges.top + ValuePx(16), left: ValuePx(16), width: ValuePx(32) },
  retry: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 32 },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: '#16074A' },
});
