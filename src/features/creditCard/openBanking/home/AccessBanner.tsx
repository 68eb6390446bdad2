/*
 * Puts the bank card's section on a page, or nothing while its feature toggle is off. The login
 * flag in the store picks the content: a signed-in customer gets the card and, below it, the
 * limit, while others get the invitation with two buttons. `OwnLimit` fetches the card data if the
 * store lacks it and stays hidden until an account id is there. The blocks pass no props about the
 * card to one another; they meet in the store.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { View } from 'react-native';

import { images } from '#images';
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVFeaturesEnum } from '@/core/enums/ZOVFeaturesEnum';
import { pushToLoginOpenBanking } from '@/core/navigation/fidelityStack';
import { NUR_OPEN_BANKING_STACK } from '@/core/navigation/nurOpenBankingStack';
import { jumpToNurOpenBanking } from '@/core/navigation/rootNavigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { checkFlowUserToFastMenu } from '../../offer/actions';
import { checkIsFirstLogin, fetchCardData } from '../actions';
import { MyCard } from '../card/MyCard';
import { MyLimit } from '../card/MyLimit';

/** The customer's card on the loyalty home, or an invitation to sign in at the bank. */
export function AccessBanner() {
  const dispatch = useAppDispatch();
  // Compares with true, so a toggle that is missing from the store counts as off.
  const isOn = useAppSelector(
    ({ featureToggle }) => featureToggle.features[ZOVFeaturesEnum.USE_NUR_OPEN_BANKING] === true,
  );
  const isLogged = useAppSelector(({ openBankingLogin }) => openBankingLogin.isLogged);

  // Stands before the early return because hooks must run on every render, and therefore checks
  // the toggle itself. With `isOn` as a dependency, the check also goes out when the toggle turns
  // on after the banner has mounted.
  useEffect(() => {
    if (isOn) dispatch(checkIsFirstLogin());
  }, [dispatch, isOn]);

  if (!isOn) return null;
  return (
    <View style={styles.section}>
      <ZOVText v4 semiBold accessibilityRole="header" textKey="login:access-banner:card:name" style={styles.title} />
      <ZOVCard base style={styles.card}>
        <LinearGradient
          colors={[styleText('$cardNurGradient'), styleText('$secondaryBackgroundColor')]}
          style={styles.ground}
        >
          <ZOVImage source={images.NUR_CARD_LOGIN} resizeMode="contain" style={styles.picture} />
        </LinearGradient>
        <View style={styles.inside}>{isLogged ? <MyCard /> : <Invitation />}</View>
      </ZOVCard>
      {isLogged && <OwnLimit />}
    </View>
  );
}

function Invitation() {
  const dispatch = useAppDispatch();
  // With large text each button takes the full width, and the wrapping row then puts them one
  // below the other. Otherwise they share the row equally.
  const buttonStyle = useHasLargeText() ? styles.whole : styles.half;
  return (
    <>
      <ZOVText v4 center textKey="login:access-banner:info" style={styles.text} />
      <View style={styles.buttons}>
        <ZOVButton
          large
          text="login:access-banner:button:access"
          onPress={pushToLoginOpenBanking}
          containerStyle={buttonStyle}
        />
        <ZOVButton
          secondary
          large
          text="login:access-banner:button:know"
          onPress={() => dispatch(checkFlowUserToFastMenu())}
          containerStyle={buttonStyle}
        />
      </View>
    </>
  );
}

/**
 * Mounted only while the customer is signed in, so a new login after a logout mounts it again and
 * repeats the check for card data.
 */
function OwnLimit() {
  const dispatch = useAppDispatch();
  // An empty account id counts as no card, just like a missing one.
  const hasCard = useAppSelector(({ openBankingMyCard }) => !!openBankingMyCard.card.accountId);
  const isLoading = useAppSelector(({ openBankingMyCard }) => openBankingMyCard.isLoading);

  // Skips the request when the card is already in the store or another request is under way, so
  // returning to the page with loaded data costs nothing.
  useEffect(() => {
    if (!hasCard && !isLoading) dispatch(fetchCardData());
    // Only on mount: the card's block offers to try again.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  // Covers both the wait and a failed request: the limit and its button appear once an account id
  // arrives.
  if (!hasCard) return null;
  return (
    <MyLimit>
      <ZOVButton
        large
        text="login:access-banner:button:access"
        // The tab may still show another of its screens.
        onPress={() => jumpToNurOpenBanking({ state: { routes: [{ name: NUR_OPEN_BANKING_STACK.SCREEN.HOME }] } })}
        containerStyle={styles.open}
      />
    </MyLimit>
  );
}

const styles = createStyles({
  section: { width: '100%', maxWidth: 600, marginVertical: 12, paddingHorizontal: PAGE_MARGIN, gap: 12 },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  card: { padding: 0, overflow: 'hidden' },
  ground: { height: 168, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 210, height: 136 },
  inside: { padding: 16, paddingTop: 8 },
  text: { alignSelf: 'center', maxWidth: 290, marginBottom: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  half: { flex: 1, margin: 0 },
  whole: { width: '100%', margin: 0 },
  open: { margin: 0, marginBottom: 8 },
});
