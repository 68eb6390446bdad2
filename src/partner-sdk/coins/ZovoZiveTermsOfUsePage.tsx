/*
 * Loads the latest terms, shows them and sends the member's consent. The result goes to the
 * welcome page as route params: saved, failed, or not given if the member leaves. The provider's
 * loading flag covers both requests, so the whole body gives way to an indicator during either of
 * them. The loaded text stays in the state of this page, and the version that came with it is the
 * one accepted.
 */
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { navigate } from '../services/navigation';
import { useCoinPage } from './useCoinNavigation';
import { useZovoZive } from './ZovoZiveProvider';

const { backgrounds } = OrbyThemeDefault.colorsOrby;
const CREATED = 201;

/** Returns to the welcome page, whose checkbox shows the decision. */
const leave = () => navigate('ZovoZiveWelcome', { agreeTermsOfUse: false });

interface Props {
  readonly navigation: { isFocused(): boolean };
}

/** Terms of use for the coins, with a button to accept them. */
export function ZovoZiveTermsOfUsePage({ navigation }: Props) {
  const { loading, getTermsOfUse, agreeTermsOfUse } = useZovoZive();
  /** Undefined until the request has ended. */
  const [terms, setTerms] = useState<{ readonly text?: string; readonly version?: number }>();
  // An empty text can mean that the request is still open, that it failed or that the answer had
  // no text. Whether terms is set separates the first case from the other two, so that the error
  // doesn't show too early.
  const { text = '', version = 0 } = terms ?? {};
  useCoinPage('/quon_coin_terms_of_use', backgrounds.lightDefault);
  useBackPress(leave);

  // A failed request resolves to an error, which has no text property and is stored as an empty
  // object. That makes terms defined but leaves the text empty, which brings up the button to try
  // again and keeps the consent button disabled.
  const load = useCallback(
    () => void getTermsOfUse().then((answer) => setTerms('text' in answer ? answer : {})),
    [getTermsOfUse],
  );
  useEffect(() => load(), [load]);

  const accept = async () => {
    const result = await agreeTermsOfUse(version);
    // The result is undefined without a member number and an error after a failure. Neither has
    // the status 201, so both are reported as failed.
    const isSaved = result?.status === CREATED;
    // The member may have left the page meanwhile.
    if (navigation.isFocused()) navigate('ZovoZiveWelcome', { agreeTermsOfUse: isSaved, hasFailed: !isSaved });
  };

  return (
    <View style={styles.page}>
      <Header titleCenter="Termos e Condições de uso" iconLeft={{ iconSource: 'chevron-left', onPress: leave }} />
      {loading ? (
        <LoadingSticks />
      ) : (
        <>
          <Text bold type="h4" colorName="secondary" role="heading" style={styles.title}>
            TERMOS E CONDIÇŌES DE USO - ZOVOZIVE
          </Text>
          <ScrollView
            showsVerticalScrollIndicator={false}
            tabIndex={0}
            style={styles.room}
            contentContainerStyle={styles.text}
          >
            {terms && !text ? (
              <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={load} />
            ) : (
              <Text>{text}</Text>
            )}
          </ScrollView>
          <View style={styles.action}>
            <Button
              text="Li e estou de acordo"
              iconLeft
              iconSource="check-circle"
              buttonBackgroundColor="green"
              disabled={!text}
              onPress={accept}
            />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  title: { padding: 16 },
  room: { flex: 1 },
  text: { paddingHorizontal: 16, paddingBottom: 24 },
  action: { padding: 16 },
});
