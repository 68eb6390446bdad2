import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { lazyComponent, type LoadingProps } from '@/platform/lazy/lazyComponent';

import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { OrbyThemeDefault } from '../design-system/theme';

const PageLoading = ({ onRetry }: LoadingProps) => (
  <View style={styles.page}>
    {onRetry ? <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={onRetry} /> : <LoadingSticks />}
  </View>
);

/**
 * Creates a page whose code loads when it is first shown: `lazyPage(async () => (await import('./BagPage')).BagPage)`.
 */
export const lazyPage = <P extends object>(load: () => Promise<ComponentType<P>>) => lazyComponent(load, PageLoading);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault,
  },
});
