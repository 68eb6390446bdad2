import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import type { ScreenFrame } from '@/components/screen/withBaseScreen';
import { ZOVPageTypeEnum } from '@/core/enums/ZOVPageTypeEnum';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

/** Frame of white screens with a single form. */
export const formFrame: ScreenFrame = {
  reportsOpening: true,
  layout: { backgroundColor: 'white', forceSafeAreaViewInset: { bottom: 'always' } },
};
/** The same frame for screens of the sign-in and sign-up. */
export const authFormFrame: ScreenFrame = { ...formFrame, reportsOpening: { pageType: ZOVPageTypeEnum.auth } };

interface Props {
  readonly children: ReactNode;
  /** Button for the next step, below the content. */
  readonly action?: ReactNode;
  readonly testID?: string;
}

/** Form page whose button stays above the keyboard. */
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

const styles = createStyles({
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    paddingVertical: 24,
    paddingHorizontal: PAGE_MARGIN,
  },
});
