/*
 * Shows the welcome page with the brand's logo and picture above a sheet of ways to go on: the CPF
 * form, the social providers and links that need no account. Mounting it removes stored photos and
 * requests the feature toggles, while each return to it forgets an unfinished social sign-in. Two
 * loading flags from the store keep the main button and the social buttons from competing. What
 * differs between the brands is collected in one object, chosen when the module loads, so the
 * component itself contains no brand checks.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { images } from '#images';
import settings from '#settings';
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVLink } from '@/components/buttons/ZOVLink';
import { LocalFeatureToggleSection } from '@/components/forms/LocalFeatureToggleSection';
import { ZOVImage } from '@/components/media/ZOVImage';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import type { ZOVTextProps } from '@/components/text/ZOVText';
import { ZOVFeaturesEnum } from '@/core/enums/ZOVFeaturesEnum';
import { pushToAbout, pushToInitialAuthForm } from '@/core/navigation/loginStack';
import { pushToBrowser, pushToWebView } from '@/core/navigation/openPage';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { checkIfFeatureIsAvailable, fetchFeatureToggle } from '@/core/toggles/featureToggleActions';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { ScreenTitle } from '../forms/ScreenTitle';
import { removePhotosFromStorage } from '../passwords/identificationReview/actions';
import { clearSocialLoginAttempt } from './actions';
import { selectIsLoginLoading, selectIsSocialLoginLoading } from './selectors';
import { signInFrame, SignInFrame } from './SignInFrame';
import { SocialLoginSection } from './SocialLoginSection';
import { type BrandLinks, UnauthenticatedSection } from './UnauthenticatedSection';
import { WelcomeAlerts } from './WelcomeAlerts';

/**
 * What the two brands show differently. A new difference belongs here, so that brandSelect demands
 * a value for both.
 */
interface BrandLook {
  readonly logoSize: number;
  readonly logoLabel: string;
  /**
   * Spread into ScreenTitle as props, so an omitted one falls back to that component's default.
   */
  readonly greeting: Pick<ZOVTextProps, 'bold' | 'semiBold' | 'center'>;
  readonly links: BrandLinks;
}

/**
 * Selected once at module load, not per render. The labels are text keys, not finished texts.
 */
const brand = brandSelect<BrandLook>({
  ru: {
    logoSize: 74,
    logoLabel: 'common:accessibility:brand-logo',
    greeting: { semiBold: true },
    links: {
      secondFastIconName: 'blog-outline',
      // Wrapped in a function, so that the page opens on the press and not while this object is
      // built.
      secondFastIconOnPress: () => pushToWebView(settings.URL_BLOG, 'common:blog'),
      secondFastIconSize: 28,
      storeFastIconSize: 28,
    },
  },
  ke: {
    logoSize: 105,
    logoLabel: 'common:accessibility:fidelity-logo',
    greeting: { bold: true, center: true },
    links: {
      secondFastIconName: 'folheteria',
      // This brand opens its brochure with pushToBrowser, the other one its blog with
      // pushToWebView. The void discards the result, since the link expects a handler without one.
      secondFastIconOnPress: () => void pushToBrowser(settings.URL_DIGITAL_BROCHURE),
      secondFastIconSize: 32,
      storeFastIconSize: 32,
    },
  },
});

/** First screen for customers who aren't signed in. */
function LoginScreen({ route }: ScreenProps) {
  const dispatch = useAppDispatch();
  // Puts a spinner into the main button, whereas the social flag below disables that button and is
  // handed on to the social buttons.
  const isLoading = useAppSelector(selectIsLoginLoading);
  const isSocialLoading = useAppSelector(selectIsSocialLoginLoading);

  // Runs once per mounted screen, because dispatch keeps its identity. Coming back from a screen
  // above doesn't repeat these requests.
  useEffect(() => {
    dispatch(removePhotosFromStorage());
    dispatch(fetchFeatureToggle());
    dispatch(checkIfFeatureIsAvailable(ZOVFeaturesEnum.CHATBOT_LOGIN));
  }, [dispatch]);
  // Runs on each focus, so also when the customer comes back from the CPF or password form.
  // Without it, those forms would still show the texts for linking a social account. useCallback
  // is required, as a new function would run the effect again after each render, and void keeps
  // the dispatch result from being taken for a cleanup function.
  useFocusEffect(useCallback(() => void dispatch(clearSocialLoginAttempt()), [dispatch]));

  // Goes into the tinted header, while the children of SignInFrame go onto the white sheet below
  // it.
  const head = (
    <>
      <ZOVIcon name="brand-with-label" size={brand.logoSize} accessibilityLabel={brand.logoLabel} style={styles.logo} />
      <ZOVImage source={images.WELCOME} resizeMode="contain" style={styles.picture} />
    </>
  );
  // The content grows to at least the height of the window. Header and picture take up the spare
  // height on tall phones; on short ones the picture shrinks to no less than 96 and the page
  // scrolls.
  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <SignInFrame head={head} headStyle={styles.head}>
        <ScreenTitle {...brand.greeting} title="login:welcome" titleStyle={styles.greeting} />
        <ZOVButton
          large
          text="login:loginOrRegister"
          onPress={pushToInitialAuthForm}
          loading={isLoading}
          disabled={isSocialLoading}
          containerStyle={styles.button}
          testID="login:enter-register:button"
        />
        <SocialLoginSection loading={isSocialLoading} routeName={route.name} />
        <View style={styles.links}>
          <UnauthenticatedSection propsByBrand={brand.links} routeName={route.name} />
        </View>
        <View style={styles.foot}>
          <LocalFeatureToggleSection />
          <ZOVLink v4 text="login:text:fidelity" onPress={pushToAbout} style={styles.about} />
        </View>
      </SignInFrame>
      <WelcomeAlerts />
    </ScrollView>
  );
}

/**
 * Takes signInFrame itself and not signInPageFrame, so the warning about the location isn't
 * switched off here.
 */
export const LoginScreenConnected = withBaseScreen(LoginScreen, signInFrame);

/**
 * Declared below the component that uses it, which works because the component reads it only when
 * rendering, after the module has loaded.
 */
const styles = createStyles({
  page: { flexGrow: 1 },
  head: { flexGrow: 1 },
  logo: {
    marginTop: 24,
    marginBottom: 8,
    marginHorizontal: PAGE_MARGIN,
    alignSelf: brandSelect({ ru: 'flex-start', ke: 'center' }),
  },
  picture: { flexGrow: 1, minHeight: 96, marginBottom: 16 },
  greeting: { fontSize: brandSelect({ ru: 26, ke: 23 }), lineHeight: 32, color: '$graphiteV2Colors' },
  button: { marginTop: 24, marginBottom: 0, marginHorizontal: 0 },
  links: { marginTop: 32 },
  foot: { marginTop: 24, gap: 16, alignItems: 'center' },
  about: { fontSize: 14, color: '$primaryColorV2Colors', textDecorationLine: 'underline' },
});
