/*
 * Lays out a drawing, a heading, a text and the caller's buttons in one centred, scrollable
 * column. It holds no state: the pages that use it supply the texts and handle the presses.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { Drawing } from '@/platform/vector/drawing';

import { Text } from '../design-system/Text';
import { type OrbyTheme, OrbyThemeDefault } from '../design-system/theme';
import { ValuePx } from '../utils/ValuePx';

interface NoticePageProps {
  /**
   * A component, not an element: the page renders it with its own size. It is renamed with a
   * capital because JSX takes lower-case names for built-in elements.
   */
  readonly drawing: Drawing;
  readonly title: string;
  readonly text: string;
  readonly titleType?: keyof OrbyTheme['typography'];
  readonly children: ReactNode;
}

/** Layout of pages with an illustration, a message and buttons. */
export const NoticePage = ({ drawing: Drawing, title, text, titleType = 'h3', children }: NoticePageProps) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <Drawing width={ValuePx(270)} height={ValuePx(216)} />
    <Text bold type={titleType} align="center" role="heading">
      {title}
    </Text>
    <Text align="center" style={styles.text}>
      {text}
    </Text>
    {children}
  </ScrollView>
);

/**
 * `flexGrow` lets short content fill the page and be centred, while longer content can still grow
 * and scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  text: { marginBottom: 12 },
});
