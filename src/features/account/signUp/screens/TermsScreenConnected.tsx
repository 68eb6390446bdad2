/*
 * Shows the terms of use and an accept button to a customer who is already signed in. Pressing the
 * button dispatches the acceptance, and a saga saves it and then opens the home or ends the
 * session. The screen doesn't wait for that result itself.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectRegulationUrl } from '@/features/account/about/selectRegulationUrl';
import { createStyles } from '@/theme/createStyles';

import { acceptPrivacyPolicy } from '../actions';
import { DocumentPage } from '../components/DocumentPage';
import { useSignOutOnBack } from '../useSignOutOnBack';

/** Mandatory step for customers who haven't accepted the terms. Leaving it signs them out. */
function TermsScreen({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const uri = useAppSelector((state) => selectRegulationUrl(state, 'terms_of_use'));
  // Never reset, since another screen replaces this one after success and after failure.
  const [isAccepted, setAccepted] = useState(false);
  // The button turns to loading before the dispatch and stays so, whatever the outcome.
  const accept = () => {
    setAccepted(true);
    dispatch(acceptPrivacyPolicy());
  };

  // Covers the ways back that remain although the top bar's back button is hidden.
  useSignOutOnBack(navigation);

  return (
    <View style={styles.page}>
      <DocumentPage uri={uri} title="term-screen:title" />
      <View style={styles.foot}>
        <ZOVButton
          large
          text="term-screen:acept"
          onPress={accept}
          loading={isAccepted}
          containerStyle={styles.button}
          testID="terms:accept"
        />
      </View>
    </View>
  );
}

/**
 * The back button is hidden because going back here isn't a plain return to the screen before.
 */
export const TermsScreenConnected = withBaseScreen(TermsScreen, {
  reportsOpening: true,
  topBar: { title: { text: 'term-screen:title' }, hideBackButton: true },
  layout: { backgroundColor: 'white', forceSafeAreaViewInset: { bottom: 'always' } },
});

const styles = createStyles({
  page: { flex: 1 },
  foot: {
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: '$silverV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  button: { margin: 0 },
});
