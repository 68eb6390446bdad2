/*
 * Loads a regulation by name through `useRegulation` and shows its HTML, a spinner while there is
 * none, or an error with a retry.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ErrorApi } from '../components/ErrorApi';
import { HTML } from '../components/HTML';
import { OrbyThemeDefault } from '../design-system/theme';
import type { RegulationName } from './openRegulation';
import { useRegulation } from './useRegulation';

/** Full text of a regulation. */
export function RegulationText({ name }: { readonly name: RegulationName }) {
  const { htmlData, hasFailed, retry } = useRegulation(name);
  // Checked before `hasFailed`, so text that has been loaded stays on screen whatever the flag
  // says. An empty string counts as no text and falls through to the spinner or the error.
  if (htmlData) {
    return (
      <View style={styles.room}>
        <HTML html={htmlData} />
      </View>
    );
  }
  return (
    <View style={[styles.room, styles.middle]}>
      {hasFailed ? (
        <ErrorApi
          title="Erro inesperado 😵"
          subtitle="Ocorreu um problema temporário ao consultar o regulamento, caso o erro persista você poderá verificar os termos zure tarde em minha conta."
          hasButton
          buttonTitle="Tentar novamente"
          buttonAction={retry}
        />
      ) : (
        <ActivityIndicator size="large" color={OrbyThemeDefault.colorsOrby.brands.primary} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  middle: { justifyContent: 'center', paddingHorizontal: 16 },
});
