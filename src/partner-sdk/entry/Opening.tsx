import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import type { LoadingProps } from '@/platform/lazy/lazyComponent';

/**
 * Shown while the programme's code or the host's token loads. Uses none of the programme's fonts and colours, which
 * aren't loaded yet.
 */
export const Opening = ({ onRetry }: LoadingProps) => (
  <View style={styles.page}>
    {onRetry ? (
      <Pressable role="button" onPress={onRetry} style={styles.retry}>
        <Text style={styles.text}>Não foi possível abrir a Orby. Toque para tentar novamente.</Text>
      </Pressable>
    ) : (
      <ActivityIndicator size="large" color="#20B4FE" accessibilityLabel="Abrindo a Orby" />
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: '#fff' },
  retry: { minHeight: 48, justifyContent: 'center' },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: '#16074A' },
});
