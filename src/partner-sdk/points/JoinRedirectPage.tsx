/*
 * Posts the visit to the back-end and opens the store's address once that has succeeded. useFetch
 * runs the recording and yields the address, an error or a retry. On native platforms an effect
 * then opens the address at once, while on the web a button appears in place of the loading text.
 * Either way the same open function runs, and it finishes by resetting to Home.
 */
import { useCallback, useEffect, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';

import { openOutside } from '@/platform/linking/openOutside';

import { ErrorApi } from '../components/ErrorApi';
import { InfoAboutOrbyCardList } from '../components/InfoAboutOrbyCardList';
import { type AffiliatePartner, isWebAddress } from '../content/affiliates';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { Loading } from '../design-system/Loading';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useMain } from '../providers/MainProvider';
import { apiClient } from '../services/clients';
import { getCurrentVisit, goBackOrHome, type PageProps, resetTo } from '../services/navigation';
import { useFetch } from '../services/useFetch';

declare module '../services/navigation' {
  interface RouteParams {
    JoinRedirect: JoinRedirectParams;
  }
}

interface JoinRedirectParams {
  readonly partner: AffiliatePartner;
  /** CPF of a visitor who isn't signed in; the points go to this member. */
  readonly memberNumber?: string;
}

/** Browsers only open a window directly after a press, not after a response. */
const OPENS_BY_ITSELF = Platform.OS !== 'web';

/** Records the visit, so that the purchase earns points, and then opens the store. */
export function JoinRedirectPage({ route }: PageProps<'JoinRedirect'>) {
  // Params are frozen at the first render, so a later change of the route can't alter the request
  // or record a second visit for another store.
  const [{ partner, memberNumber }] = useState(route.params);
  const { name, currency, commissionGroup, url } = partner;
  const { memberNumberContext } = useMain();
  // A CPF passed by the route wins over the member in the context. Only null or undefined falls
  // back to the context.
  const memberId = memberNumber ?? memberNumberContext;
  // Memoised because useFetch receives it: a new function on each render would look like a
  // different request. Any value used in the body must also be in the dependencies.
  const record = useCallback(async () => {
    // Checked before the request, so that no visit is recorded for a store that can't be opened.
    if (!isWebAddress(url)) throw new Error('the store has no address');
    const body = { memberId, partner: name, orby: currency, commissionGroup };
    const { data } = await apiClient.post('create-partner-redirect', body);
    // A response without data counts as a failure, because the address is returned only for a
    // recorded visit.
    if (!data) throw new Error('the visit to the store was not recorded');
    return url;
  }, [memberId, name, currency, commissionGroup, url]);
  const { data: address, error, retry } = useFetch(record);

  // Runs only once address is set, which both callers check, hence the assertion. The visit is
  // taken before waiting, since the user may leave while the store opens; if it has ended by then,
  // the reset to Home is skipped. A rejected opening is swallowed and still leads to Home.
  const open = useCallback(async () => {
    const visit = getCurrentVisit();
    await openOutside(address!).catch(() => false);
    if (!visit.hasEnded()) resetTo('Home');
  }, [address]);
  useEffect(() => {
    if (address && OPENS_BY_ITSELF) void open();
  }, [address, open]);

  return (
    <View style={styles.page}>
      <Header titleCenter="Juntar Orby" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      {error ? (
        <View style={styles.failed}>
          <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={retry} />
        </View>
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          {address && !OPENS_BY_ITSELF ? (
            <Button text={`Ir para ${name}`} iconRight iconSource="external-link-alt" onPress={open} />
          ) : (
            <>
              <Loading />
              <Text bold align="center" colorName="primaryDark" role="heading">
                Estamos ativando seu ganho de orby
              </Text>
              <Text type="cap1" align="center">
                Aguarde um momento, você está sendo redirecionado para o site do parceiro {name} para ganhar
              </Text>
            </>
          )}
          <Text bold align="center">
            {currency} orby por R$ 1
          </Text>
          <InfoAboutOrbyCardList direction="row" type="cap1" />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  failed: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
  content: { gap: 16, padding: 16, paddingTop: 32 },
});
