/*
 * Shows a picture, a title, a subtitle and optionally a button after something failed to load. It
 * only displays: the caller decides when it appears and what the button does. The alert role lets
 * screen readers announce it when it appears.
 */
import { StyleSheet, View } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';

interface ErrorApiProps {
  /** Unused. */
  readonly status?: number | undefined;
  /** An empty title or subtitle is hidden. */
  readonly title?: string | null | undefined;
  /**
   * Leaving it out brings the default text, because defaults replace only `undefined`. Pass `null`
   * to hide it.
   */
  readonly subtitle?: string | null | undefined;
  /**
   * The button depends on this flag alone, so passing `buttonAction` isn't enough to show it.
   */
  readonly hasButton?: boolean | undefined;
  /**
   * Called without the press event. If it is missing, the button still shows but does nothing.
   */
  readonly buttonAction?: (() => void) | undefined;
  readonly buttonTitle?: string | undefined;
}

/** Error panel for a failed request, with an optional retry button. */
export function ErrorApi({
  title = 'Erro inesperado 😵',
  subtitle = 'Estamos com instabilidade em nossos sistemas da Orby, tente carregar o app novamente.',
  hasButton = false,
  buttonAction,
  buttonTitle = 'Carregar novamente',
}: ErrorApiProps) {
  // Adds side padding to the subtitle, which otherwise spans the full width of the panel.
  const hasLargeText = useHasLargeText();
  return (
    <View role="alert" style={styles.panel}>
      <Images.errorPanel width={225} height={180} />
      {title ? (
        <Text type="h3" align="center" role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Text align="center" style={[styles.subtitle, hasLargeText && styles.inset]}>
          {subtitle}
        </Text>
      ) : null}
      {hasButton && <Button text={buttonTitle} onPress={() => buttonAction?.()} style={styles.button} />}
    </View>
  );
}

/**
 * The title and button take only part of the width and are centred by the panel, so they need no
 * inset.
 */
const styles = StyleSheet.create({
  panel: { width: '100%', alignItems: 'center' },
  title: { width: '75%', marginTop: 16 },
  subtitle: { width: '100%', marginTop: 8 },
  // Not all pages have margins, which large letters would miss.
  inset: { paddingHorizontal: 16 },
  button: { width: '60%', marginTop: 24 },
});
