import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type ScrollView, useWindowDimensions, View } from 'react-native';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVHeaderBackButton } from '@/components/screen/ZOVHeaderBackButton';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { brandSelect } from '@/environments/brand';
import { keyboard } from '@/platform/keyboard/keyboard';
import { createStyles } from '@/theme/createStyles';

import { signInFrame, SignInFrame } from './SignInFrame';

/** Scroll position that keeps field and button above the keyboard; short phones must scroll further. */
const typingOffset = (windowHeight: number) => (windowHeight < 700 ? 136 : 80);
/** Height of the header as a share of the window, so that the form starts at the same position on every step. */
const HEAD_SHARE = 0.26;

const logoLabel = brandSelect({ ru: 'common:accessibility:brand-logo', ke: 'common:accessibility:fidelity-logo' });

/** Hides the warning about the location, which would cover the back button. The previous screen shows it. */
export const signInPageFrame = { ...signInFrame, shouldRenderAbsoluteNoLocationStripe: false };

interface Props {
  readonly navigation: NavigationProp<ParamListBase>;
  readonly children: ReactNode;
}

/** Page of the sign-in with back button, logo and form. */
export function SignInPage({ navigation, children }: Props) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const isTyping = useRef(false);
  const { height } = useWindowDimensions();
  const showForm = () => {
    if (isTyping.current && navigation.isFocused())
      scroll.current?.scrollTo({ y: typingOffset(height), animated: true });
  };

  const followKeyboard = useEffectEvent((isOpen: boolean) => {
    isTyping.current = isOpen;
    showForm();
  });
  useEffect(() => keyboard.listen((isOpen) => followKeyboard(isOpen)), []);

  const head = (
    <>
      <View style={styles.back}>
        <ZOVHeaderBackButton
          navigation={navigation}
          type={undefined}
          accessibilityLabel="signin:accessibility:back-to-initial-screen"
          backButtonIconColor={styles.backIcon}
        />
      </View>
      <View style={styles.logo}>
        <ZOVIcon name="brand-with-label" size={105} accessibilityLabel={logoLabel} />
      </View>
    </>
  );
  return (
    <ZOVScrollView
      ref={scroll}
      // The page may shrink only after the keyboard event.
      onLayout={showForm}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      <SignInFrame head={head} headStyle={{ minHeight: HEAD_SHARE * height }}>
        {children}
      </SignInFrame>
    </ZOVScrollView>
  );
}

const styles = createStyles({
  content: { flexGrow: 1 },
  // The back button overlaps the header, in whose centre the logo stands.
  back: { height: 55, marginBottom: -55, zIndex: 1, alignSelf: 'flex-start' },
  backIcon: { color: '$primaryDarkColorV2Colors' },
  logo: { flexGrow: 1, paddingVertical: 16, alignItems: 'center', justifyContent: 'center' },
});
