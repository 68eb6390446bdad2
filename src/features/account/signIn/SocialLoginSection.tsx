/*
 * Renders one button per social provider and starts the matching sign-in on a press. Whether a
 * sign-in is running comes from the parent, but which button started it is known only here, in
 * local state. Together they decide which button shows a spinner and which ones are locked. The
 * layout depends on Sign in with Apple: with it there are three buttons, without it two wide ones.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { SocialLoginAnalytics } from '@/analytics/events/SocialLoginAnalytics';
import { ZOVSocialAccountProviderEnum } from '@/core/enums/ZOVSocialAccountProviderEnum';
import { useAppDispatch } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { isSignInWithAppleEnabled } from '@/utils/platform';

import { appleSignin, facebookSignin, googleSignin } from './actions';
import { ZOVSocialButton } from './ZOVSocialButton';

const { FACEBOOK, GOOGLE, APPLE } = ZOVSocialAccountProviderEnum;

/**
 * The order here is the order on the screen. With "as const", each entry keeps its exact provider,
 * component and action creator types.
 */
const providers = [
  {
    provider: FACEBOOK,
    Button: ZOVSocialButton.Facebook,
    signin: facebookSignin,
    label: 'signin:facebook-button:accessibility',
  },
  {
    provider: GOOGLE,
    Button: ZOVSocialButton.Google,
    signin: googleSignin,
    label: 'signin:google-button:accessibility',
  },
  { provider: APPLE, Button: ZOVSocialButton.Apple, signin: appleSignin, label: 'signin:apple-button:accessibility' },
] as const;

interface Props {
  /** Whether a social sign-in is running. */
  readonly loading: boolean;
  /** Name of the current screen. */
  readonly routeName: string;
}

export function SocialLoginSection({ loading, routeName }: Props) {
  const dispatch = useAppDispatch();
  // Undefined until the first press and not reset afterwards. That does no harm, since it counts
  // only in combination with loading.
  const [pressed, setPressed] = useState<ZOVSocialAccountProviderEnum>();
  const shown = providers.filter(({ provider }) => provider !== APPLE || isSignInWithAppleEnabled);

  return (
    <View style={styles.row}>
      {shown.map(({ provider, Button, signin, label }) => {
        // The provider is remembered before the dispatch, so that the spinner appears in the right
        // button as soon as loading turns true.
        const onPress = () => {
          setPressed(provider);
          SocialLoginAnalytics.loginSocialPress(provider);
          dispatch(signin(routeName));
        };
        // The two wide buttons have no loading state.
        const state = isSignInWithAppleEnabled
          ? { loading: loading && pressed === provider, disabled: loading && !!pressed && pressed !== provider }
          : { wide: true, disabled: loading };
        // For example, with Google pressed and loading true, Google gets the spinner while
        // Facebook and Apple are disabled. In the wide layout both buttons are disabled instead.
        return <Button key={provider} {...state} onPress={onPress} accessibilityLabel={label} />;
      })}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 24, marginTop: 24 },
});
