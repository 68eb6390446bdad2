/*
 * Lays out a failed operation: a coloured block with a drawing, title and message, then an
 * optional second text, then the caller's own buttons. While it is shown, it also sets the status
 * bar colour and handles the back button. It keeps no state, so what it displays follows directly
 * from the props.
 */
import { type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useStatusBarColor } from '../providers/StatusBarProvider';
import { goBackOrHome } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';

const { backgrounds, status } = OrbyThemeDefault.colorsOrby;

interface FailurePageProps {
  /**
   * The explicit `undefined` lets callers hand on a value that may be missing, even under
   * `exactOptionalPropertyTypes`.
   */
  readonly title?: string | undefined;
  readonly message?: string | undefined;
  /** Shown below the red block. */
  readonly secondMessage?: string | undefined;
  /**
   * Required because the layout has no button of its own.
   */
  readonly children: ReactNode;
}

/** Layout of the pages for failed operations. */
export function FailurePage({ title, message, secondMessage, children }: FailurePageProps) {
  // The same colour as the block, so the two look like one surface.
  useStatusBarColor(status.error);
  // The back button ignores what the buttons in `children` do.
  useBackPress(goBackOrHome);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View role="alert" style={styles.block}>
        <Images.errorBlock width={ValuePx(120)} height={ValuePx(120)} />
        <Text bold type="h2" align="center" colorName="white" role="heading">
          {title}
        </Text>
        <Text align="center" colorName="white">
          {message}
        </Text>
      </View>
      {secondMessage ? (
        <Text align="center" colorName="grey5" style={styles.second}>
          {secondMessage}
        </Text>
      ) : null}
      <View style={styles.ways}>{children}</View>
    </ScrollView>
  );
}

/**
 * `content` and `ways` both grow, which pushes the buttons to the bottom when the text is short;
 * longer content scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { flexGrow: 1 },
  block: {
    alignItems: 'center',
    gap: 8,
    paddingTop: 32,
    paddingBottom: 40,
    paddingHorizontal: 32,
    backgroundColor: status.error,
  },
  second: { padding: 24 },
  ways: { flexGrow: 1, justifyContent: 'flex-end', gap: 12, paddingHorizontal: 16, paddingVertical: 24 },
});
