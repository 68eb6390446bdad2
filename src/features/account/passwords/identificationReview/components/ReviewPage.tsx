/*
 * Lays out the pages of the photo review: scrolling content above an action that stays in place,
 * and a frame that gives each page its own title with the same white background and bottom inset.
 * The action is a sibling of the scroll view, not its child, so long content moves behind nothing
 * and never pushes the button away.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import type { ScreenFrame } from '@/components/screen/withBaseScreen';
import { ZOVPageTypeEnum } from '@/core/enums/ZOVPageTypeEnum';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

export const reviewFrame = (title: string): ScreenFrame => ({
  reportsOpening: { pageType: ZOVPageTypeEnum.auth },
  topBar: { title: { text: title } },
  layout: { backgroundColor: 'white', forceSafeAreaViewInset: { bottom: 'always' } },
});

interface Props {
  readonly children: ReactNode;
  /** Fixed at the bottom of the screen. */
  readonly action: ReactNode;
  readonly testID?: string;
}

/** Page of a step, with a button for the next one. */
export const ReviewPage = ({ children, action, testID }: Props) => (
  <View style={styles.page}>
    <ScrollView contentContainerStyle={styles.content} testID={testID}>
      {children}
    </ScrollView>
    {action}
  </View>
);

/**
 * With flexGrow instead of flex, short content fills the height and longer content can still grow
 * past it and scroll.
 */
const styles = createStyles({
  page: { flex: 1, width: '100%', maxWidth: 600, alignSelf: 'center' },
  content: { flexGrow: 1, padding: PAGE_MARGIN, paddingTop: 24 },
});
