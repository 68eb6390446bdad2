/*
 * Shows one button per social provider, to link the customer's account or to unlink it. The
 * provider stored with the customer decides the label of each button, which ones are disabled and
 * what a press dispatches. The store has a single loading flag for all of them, so the section
 * remembers the pressed button itself and shows the progress there.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVSocialAccountProviderEnum } from '@/core/enums/ZOVSocialAccountProviderEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { isSignInWithAppleEnabled } from '@/utils/platform';

import { ZOVSocialButton } from '../../signIn/ZOVSocialButton';
import { connectAppleAccount, connectFacebookAccount, connectGoogleAccount, removeSocialAccount } from '../actions';
import { selectIsUserLoading, selectUser } from '../selectors';

const { FACEBOOK, APPLE, GOOGLE } = ZOVSocialAccountProviderEnum;

/**
 * The order here is the order on the screen. `connect` is the action creator itself, called only
 * on a press.
 */
const accounts = [
  {
    provider: FACEBOOK,
    Button: ZOVSocialButton.Facebook,
    connect: connectFacebookAccount,
    connectLabel: 'my-account:social:connect-facebook',
    disconnectLabel: 'my-account:social:disconnect-facebook',
  },
  {
    provider: APPLE,
    Button: ZOVSocialButton.Apple,
    connect: connectAppleAccount,
    connectLabel: 'my-account:social:connect-apple',
    disconnectLabel: 'my-account:social:disconnect-apple',
  },
  {
    provider: GOOGLE,
    Button: ZOVSocialButton.Google,
    connect: connectGoogleAccount,
    connectLabel: 'my-account:social:connect-google',
    disconnectLabel: 'my-account:social:disconnect-google',
  },
] as const;

/** Links or unlinks a social account. */
export function ConnectSocialAccountSection() {
  const dispatch = useAppDispatch();
  const linked = useAppSelector(selectUser)?.firebaseProvider;
  const isLoading = useAppSelector(selectIsUserLoading);
  // Isn't reset after the request. An old value does no harm, because it is read only together
  // with `isLoading`.
  const [pressed, setPressed] = useState<ZOVSocialAccountProviderEnum>();
  const shown = accounts.filter(({ provider }) => provider !== APPLE || isSignInWithAppleEnabled);

  return (
    <View style={styles.buttons}>
      {shown.map(({ provider, Button, connect, connectLabel, disconnectLabel }) => {
        const label = linked === provider ? disconnectLabel : connectLabel;
        // Undefined doesn't count as another provider, so with nothing linked all buttons are
        // enabled. With Google linked, it is true for Facebook and false for Google.
        const isOther = (one: string | undefined) => !!one && one !== provider;
        const press = () => {
          setPressed(provider);
          // Testing for any linked provider is enough: the buttons of the others are disabled
          // then, so the press comes from the linked one. That is why the removal needs no
          // provider.
          dispatch(linked ? removeSocialAccount() : connect());
        };
        return (
          <Button
            key={provider}
            ultraWide
            label={label}
            accessibilityLabel={label}
            loading={isLoading && pressed === provider}
            disabled={isOther(linked) || (isLoading && isOther(pressed))}
            onPress={press}
          />
        );
      })}
    </View>
  );
}

const styles = createStyles({ buttons: { gap: 12, marginBottom: 24 } });
