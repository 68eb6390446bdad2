/*
 * Introduces the coins and lets the member start once the terms are accepted. On mount it loads
 * the points and looks in the device's storage for a mark under the member's number; if there is
 * one, the coin home page takes the place of this page. Otherwise checkbox and link lead to the
 * terms page, which sends its result back in the route params. Starting stores the mark, so that
 * the next visit can skip the introduction.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Drawing } from '@/platform/vector/drawing';

import { InlineLink } from '../activation/InlineLink';
import { LoadingSticks } from '../components/LoadingSticks';
import { Button } from '../design-system/Button';
import { Checkbox } from '../design-system/Checkbox';
import { Header } from '../design-system/Header';
import { IconButton } from '../design-system/IconButton';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useMain } from '../providers/MainProvider';
import { useUser } from '../providers/UserProvider';
import { goBackOrHome, navigate, type PageProps, replace } from '../services/navigation';
import { partnerStorage, zovoZiveAgreeTermsOfUseKey } from '../services/partnerStorage';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch } from '../store/hooks';
import { ValuePx } from '../utils/ValuePx';
import { useCoinPage } from './useCoinNavigation';
import { useZovoZive } from './ZovoZiveProvider';

/**
 * Merges the params of this page into the shared interface. They are undefined on a first visit;
 * afterwards agreeTermsOfUse decides the tick and hasFailed the error message.
 */
declare module '../services/navigation' {
  interface RouteParams {
    /** Set by the page with the terms when it returns. */
    ZovoZiveWelcome: { readonly agreeTermsOfUse?: boolean; readonly hasFailed?: boolean } | undefined;
  }
}

const { backgrounds, brands } = OrbyThemeDefault.colorsOrby;

interface Props extends PageProps<'ZovoZiveWelcome'> {
  readonly navigation: { isFocused(): boolean };
}

/** Introduction to the coins and their terms. Skipped for members who have accepted them on this device. */
export function ZovoZiveWelcomePage({ navigation, route }: Props) {
  const { memberNumberContext } = useMain();
  const { user, getUser } = useUser();
  const { updateRefreshRequestOnPage } = useZovoZive();
  const dispatch = useOrbyDispatch();
  // Starts as true so that the introduction doesn't appear briefly for members who are sent
  // straight on.
  const [isLoading, setLoading] = useState(true);
  // The tick comes only from the params and has no state of its own. Missing params and an
  // explicit false both leave the box empty and the start button disabled.
  const hasAgreed = route.params?.agreeTermsOfUse === true;
  useCoinPage('/quon_coin_welcome', brands.brown);

  // The home page renews its balance only while it is marked, so the mark is set before it opens.
  const begin = () => {
    updateRefreshRequestOnPage('ZovoZiveHome');
    // Replaced, since "back" from the coins would lead here, and from here to the coins again.
    replace('ZovoZiveHome');
  };
  // Resolves to true if the value stored for this member is the member's own number: for the
  // number 123, the key ends in 123 and the value must be 123 too. With the number in the key, the
  // mark of one member doesn't count for another on the same device.
  const hasBegun = useEffectEvent(async () => {
    dispatch(loadBalance(memberNumberContext));
    // Requests about coins need the member's number from the record.
    const member = user.MemberNumber ? user : await getUser();
    // The answer of getUser may lack a member number. The function then resolves to false without
    // reading the storage, and the introduction is shown.
    const number = 'MemberNumber' in member ? member.MemberNumber : undefined;
    return !!number && (await partnerStorage.get(`${zovoZiveAgreeTermsOfUseKey}${number}`)) === number;
  });
  // Lets the effect below call the current begin without naming it as a dependency, which would
  // repeat the check after each render.
  const proceed = useEffectEvent(begin);
  useEffect(() => {
    // Also handles a rejection: if the record or the storage can't be read, the member sees the
    // introduction and not an endless indicator.
    const showWelcome = () => setLoading(false);
    hasBegun().then((isKnown) => {
      if (!isKnown) showWelcome();
      // The member may have left the page meanwhile.
      else if (navigation.isFocused()) proceed();
    }, showWelcome);
  }, [navigation]);

  const start = async () => {
    // Without a member number there is no key to store under, but the member still moves on. The
    // write is awaited before the page is replaced, and a failed one doesn't stop begin, because
    // the catch absorbs the rejection.
    const { MemberNumber } = user;
    // If saving fails, the next visit asks again.
    if (MemberNumber)
      await partnerStorage.set(`${zovoZiveAgreeTermsOfUseKey}${MemberNumber}`, MemberNumber).catch(() => {});
    begin();
  };
  // Shared by the checkbox and the link. A press on the box never toggles it, even if it is
  // ticked, but opens the terms, so the tick can change only through that page.
  const readTerms = () => navigate('ZovoZiveTermsOfUse');

  if (isLoading) {
    return (
      <View style={styles.loading}>
        <Header iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
        <LoadingSticks />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <Text bold type="h2" align="center" colorName="white" role="heading" style={styles.title}>
        Zovozive
      </Text>
      <View style={styles.sheet}>
        <View style={styles.close}>
          <IconButton
            iconSource="times"
            accessibilityLabel="Fechar"
            accessibilityHint="Fechar"
            testID="Fechar"
            onPress={goBackOrHome}
          />
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          <Text bold type="h3" align="center" colorName="secondary" role="heading">
            {'Converta seus pontos orby\nem Dididirid, o token da Orby!'}
          </Text>
          <Text align="center">O Zovozive é o ponto da Orby que tem seu valor atrelado ao Bitcoin.</Text>
          <View style={styles.boxes}>
            <Box drawing={Images.coinsFrom} text="Troque a partir de 1.000 orby" />
            <Box drawing={Images.coinsApp} text="Faça tudo pelo app, em um passo!" />
            <Box drawing={Images.coinsBack} text={'Converta seus Dididirid em\npontos orby sempre que quiser.'} />
          </View>
          <View style={styles.room} />
          <View style={styles.agreement}>
            <Checkbox
              checked={hasAgreed}
              accessibilityLabel="Li e estou de acordo com o regulamento do produto Zovozive"
              onPress={readTerms}
            />
            <Text bold type="cap1" style={styles.words}>
              Li e estou de acordo com o{' '}
              <InlineLink underlined type="cap1" colorName="primaryDark" onPress={readTerms}>
                regulamento
              </InlineLink>{' '}
              do{'\n'}produto Zovozive.
            </Text>
          </View>
          {route.params?.hasFailed && (
            <Text type="body2" align="center" colorName="errorDark" role="alert">
              Não foi possível registrar o seu aceite. Tente novamente.
            </Text>
          )}
          <Button text="Começar agora" buttonBackgroundColor="green" disabled={!hasAgreed} onPress={start} />
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * The prop is renamed to start with a capital letter, because JSX takes a lower-case name for a
 * built-in element and not for a variable.
 */
const Box = ({ drawing: Picture, text }: { readonly drawing: Drawing; readonly text: string }) => (
  <View style={styles.box}>
    <Picture width={ValuePx(48)} height={ValuePx(48)} />
    <Text style={styles.words}>{text}</Text>
  </View>
);

/**
 * Both content and room grow: on a tall screen the empty view pushes the consent and the button to
 * the bottom, while on a short one it takes no height and the content scrolls.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, backgroundColor: backgrounds.lightDefault },
  page: { flex: 1, backgroundColor: brands.brown },
  title: { paddingVertical: 24 },
  sheet: {
    flex: 1,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: backgrounds.lightDefault,
  },
  close: { alignSelf: 'flex-end', width: ValuePx(32), marginTop: 16, marginRight: 16 },
  content: { flexGrow: 1, gap: 16, padding: 16, paddingTop: 8, paddingBottom: 24 },
  room: { flexGrow: 1 },
  boxes: { gap: 20, marginVertical: 8 },
  box: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1 },
  agreement: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 8 },
});
