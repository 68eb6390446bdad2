/*
 * Presents one online store, its earning rate and common questions, and starts the way to the
 * store. A signed-in visitor can go on directly, whereas others first enter a CPF. The page mostly
 * wires things together: useCpfCheck owns the CPF, the busy state, the captcha callbacks and the
 * obstacle, and JoinOrbyDialog displays that obstacle. Clearing the obstacle is what closes the
 * dialog, so each of its exits has to do so.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import settings from '#settings';

import { InfoAboutOrbyCardList } from '../components/InfoAboutOrbyCardList';
import { MenuRow } from '../components/MenuRow';
import { type AffiliatePartner, brandColor } from '../content/affiliates';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { ImageCustom } from '../design-system/ImageCustom';
import { Text } from '../design-system/Text';
import { TextField } from '../design-system/TextField';
import { OrbyThemeDefault } from '../design-system/theme';
import { useAuth } from '../providers/AuthProvider';
import { useHelpCentre } from '../providers/useHelpCentre';
import { goBackOrHome, navigate, type PageProps } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';
import { JoinOrbyDialog } from './JoinOrbyDialog';
import { storeQuestions } from './storeQuestions';
import { useCpfCheck } from './useCpfCheck';

declare module '../services/navigation' {
  interface RouteParams {
    JoinPartner: { readonly partner?: AffiliatePartner } | undefined;
  }
}

/**
 * Stands in when the route has no partner. Its empty name keeps the main button disabled, so the
 * check can't begin without a store.
 */
const unknown: AffiliatePartner = { name: '', commissionGroup: '' };
/**
 * The same CPF is counted in two ways: 11 digits alone, or 14 characters with the mask, as in
 * 000.000.000-00 with its two dots and one hyphen.
 */
const [CPF_DIGITS, CPF_LENGTH] = [11, 14];

/** An online store with its conditions for earning points. */
export function JoinPartnerPage({ route }: PageProps<'JoinPartner'>) {
  // State keeps the partner of the first render, so later changes of the route params don't swap
  // the store in the middle of a check.
  const [partner] = useState(route.params?.partner ?? unknown);
  const { name, currency, logoUrl, predominantColor } = partner;
  const { isLogged } = useAuth();
  const callRightNow = useHelpCentre();
  const check = useCpfCheck(partner);
  const { Recaptcha, cpf, obstacle, clearObstacle } = check;

  // The field delivers masked text but the hook stores bare digits: 000.000.000-00 is kept as
  // 00000000000. Completeness is therefore measured against 14 here and against 11 at the button;
  // mixing up the two constants would leave the button disabled.
  const type = (masked: string) => {
    check.setCpf(masked.replace(/[.-]/g, ''));
    if (masked.length === CPF_LENGTH) Keyboard.dismiss();
  };
  // Builds a handler that clears the obstacle before moving on. Without that step the dialog would
  // still be visible on this page when the visitor is sent to the login or the help centre.
  const leaveAnd = (go: () => void) => () => {
    clearObstacle();
    go();
  };
  // A signed-in visitor needs just a named store for the button, while others also need 11 digits.
  // The length alone is tested here, not the check digits. The captcha is invisible and rendered
  // for visitors who aren't signed in, once the hook supplies a component; expiry and error both
  // end in giveUp.
  return (
    <View style={styles.page}>
      <Header titleCenter="Juntar Orby" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={[styles.band, { backgroundColor: brandColor(predominantColor) || undefined }]}>
          <ImageCustom imagePartner source={{ uri: logoUrl }} resizeMode="contain" style={styles.logo} />
        </View>
        <View style={styles.texts}>
          <Text bold type="h3" colorName="secondary" role="heading">
            Compre na {name} na Loja Orby:
          </Text>
          <Text bold type="h3">
            Ganhe {currency} orby a cada R$ 1
          </Text>
          {isLogged ? (
            <Text type="cap2" colorName="grey5">
              Os orby serão creditados na conta que está logada. Para juntar orby em outro CPF, faça o login com outro
              usuário.
            </Text>
          ) : (
            <>
              <Text type="h4" style={styles.caption}>
                Para ganhar, insira o seu CPF e vá para a loja
              </Text>
              <TextField
                type="cpf"
                label="Insira seu CPF"
                accessibilityLabel="Insira seu CPF"
                value={cpf}
                onChangeText={type}
              />
            </>
          )}
        </View>
        <View style={styles.texts}>
          <InfoAboutOrbyCardList />
        </View>
        <Text bold type="h3" colorName="secondary" role="heading" style={styles.heading}>
          Outras informações
        </Text>
        <View>
          {storeQuestions.map((one, at) => (
            <MenuRow
              key={one.question}
              title={one.question}
              onPress={() => navigate('JoinOrbyFaq', { question: at })}
            />
          ))}
        </View>
      </ScrollView>
      <View style={styles.action}>
        <Button
          text="Ganhar orby na loja parceira"
          iconRight
          iconSource="chevron-right"
          disabled={!name || (!isLogged && cpf.length < CPF_DIGITS)}
          loading={check.isBusy}
          onPress={check.begin}
        />
      </View>
      {!isLogged && Recaptcha && (
        <Recaptcha
          ref={check.challenge}
          siteKey={settings.RECAPTCHA_KEY}
          baseUrl={`https://${settings.APP_ID}`}
          size="invisible"
          onVerify={check.proceed}
          onExpire={check.giveUp}
          onError={check.giveUp}
        />
      )}
      <JoinOrbyDialog
        obstacle={obstacle}
        partner={partner}
        onClose={clearObstacle}
        onRegister={leaveAnd(() => navigate('Login'))}
        onHelp={leaveAnd(callRightNow)}
      />
    </View>
  );
}

/**
 * Content is spaced by a gap of 24, and the heading's bottom margin of -12 reduces that to 12, so
 * that it sits closer to the questions below it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { gap: 24, paddingBottom: 24 },
  band: { height: ValuePx(129), alignItems: 'center', justifyContent: 'center' },
  logo: { width: ValuePx(206), height: ValuePx(40), backgroundColor: 'transparent' },
  texts: { gap: 4, paddingHorizontal: 16 },
  caption: { marginVertical: 12 },
  heading: { marginHorizontal: 16, marginBottom: -12 },
  action: { padding: 16, paddingTop: 8 },
});
