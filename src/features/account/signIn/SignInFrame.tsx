import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenFrame } from '@/components/screen/withBaseScreen';
import { ZOVPageTypeEnum } from '@/core/enums/ZOVPageTypeEnum';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

/** Frame of a screen with the tinted header, whose colour extends below the status bar. */
export const signInFrame: ScreenFrame = {
  reportsOpening: { pageType: ZOVPageTypeEnum.auth },
  topBar: { visible: false },
  layout: {
    backgroundColor: 'white',
    forceSafeAreaViewInset: { top: 'never', bottom: 'always' },
    statusBar: { color: 'transparent', translucent: true },
  },
};

interface Props {
  /** Logo and picture of the brand. */
  readonly head: ReactNode;
  readonly children: ReactNode;
  readonly headStyle: StyleProp<ViewStyle>;
}

/** Tinted header with a white sheet that overlaps its lower edge. */
export function SignInFrame({ head, children, headStyle }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <View style={[styles.head, { paddingTop: top }, headStyle]}>
        <View style={styles.tint} />
        <View style={styles.headColumn}>{head}</View>
      </View>
      <View style={styles.sheet}>
        <View style={styles.column}>{children}</View>
      </View>
    </>
  );
}

const RADIUS = 24;

const styles = createStyles({
  head: { paddingBottom: RADIUS },
  tint: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    opacity: 0.4,
    backgroundColor: brandSelect({ ru: '$berylGreenV2Colors', ke: '$secondaryLightColorV2Colors' }),
  },
  sheet: {
    marginTop: -RADIUS,
    padding: PAGE_MARGIN,
    paddingTop: 32,
    paddingBottom: 24,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: '$secondaryBackgroundColor',
  },
  // On tablets, lines and buttons stay as narrow as on a phone.
  column: { width: '100%', maxWidth: 480, alignSelf: 'center' },
  headColumn: { flexGrow: 1, width: '100%', maxWidth: 528, alignSelf: 'center' },
});
