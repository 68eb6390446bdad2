import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import type { ScreenFrame } from '@/components/screen/withBaseScreen';
import { ZOVPageTypeEnum } from '@/core/enums/ZOVPageTypeEnum';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { sheet } from '@/theme/sheet';

/** The frame of the white screens that ask for one thing each. */
export const formFrame: ScreenFrame = {
  reportsOpening: true,
  layout: { backgroundColor: 'white', forceSafeAreaViewInset: { bottom: 'always' } },
};
/** The same on the way into the app. */
export const authFormFrame: ScreenFrame = { ...formFrame, reportsOpening: { pageType: ZOVPageTypeEnum.auth } };

interface Props {
  readonly children: ReactNode;
  /** The button for the next step, under the content. */
  readonly action?: ReactNode;
  readonly testID?: string;
}

/** Content, and the button for the next step above the keyboard. */
export const FormPage = ({ children, action, testID }: Props) => (
  <ZOVScrollView
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.page}
    testID={testID}
  >
    <View>{children}</View>
    {action}
  </ZOVScrollView>
);

const styles = sheet({
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    paddingVertical: 24,
    paddingHorizontal: PAGE_MARGIN,
  },
});
