import { StyleSheet, View } from 'react-native';

import { isStandalone } from '../config/environments';
import { Header } from '../design-system/Header';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, navigationRef } from '../services/navigation';
import { ErrorApi } from './ErrorApi';
import { LoadingSticks } from './LoadingSticks';

interface PageLoadingProps {
  readonly onGoBack?: () => void;
  /** Set when loading failed. */
  readonly onRetry?: (() => void) | undefined;
}

/** The standalone app's tabs have no back button. */
const isTab = () => isStandalone && navigationRef.isReady() && !navigationRef.canGoBack();

/** Shown while a page loads. Its back button is where the page's own will be. */
export const PageLoading = ({ onGoBack = goBackOrHome, onRetry }: PageLoadingProps) => (
  <View style={styles.page}>
    <Header iconLeft={isTab() ? undefined : { iconSource: 'chevron-left', onPress: onGoBack }} />
    {onRetry ? (
      <View style={styles.failed}>
        <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={onRetry} />
      </View>
    ) : (
      <LoadingSticks />
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  failed: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
});
