/*
 * Shows the customer's settings as question cards with highlights between them. On opening it
 * requests the preferences and the available features, then draws a failure notice, placeholders
 * or the page, depending on the slice's flags. The cards and the save button read the store
 * themselves, so this component passes no answers down. It hands the cards the text keys by which
 * they find their questions.
 */
import { useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';

import { images } from '#images';
import { ZOVLink } from '@/components/buttons/ZOVLink';
import { SkeletonCards } from '@/components/layout/Skeleton';
import { ZOVImage } from '@/components/media/ZOVImage';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { PERMISSION_TYPE, requestPermission } from '@/core/device/permissions';
import { pushToAvailableStores } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { fetchAvaiableFeatures } from '@/features/stores/nearestStore/actions';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { getUserPreferences } from '../actions';
import { Highlight } from '../components/Highlight';
import { QuestionCard } from '../components/QuestionCard';
import { SaveButton } from '../components/SaveButton';
import { selectPreferences } from '../selectors';

/**
 * The outcome of the permission request isn't used: the stores open whether or not the customer
 * agrees to share the location.
 */
function openStores() {
  requestPermission(PERMISSION_TYPE.LOCATION);
  pushToAvailableStores();
}

/** The customer's settings for purchases at the tills. */
function PreferencesScreen() {
  const dispatch = useAppDispatch();
  // Empty while no user is loaded. Once the CPF arrives, the effect below runs again, and the saga
  // drops the earlier load if it is still running.
  const cpf = useAppSelector(selectUser)?.cpf ?? '';
  const { preferencesLoading, hasLoadFailed } = useAppSelector(selectPreferences);
  // For the retry button; it dispatches the same action as the effect does on opening.
  const load = () => dispatch(getUserPreferences(cpf));

  // A layout effect, so that the answers of the last visit are never shown.
  useLayoutEffect(() => void dispatch(getUserPreferences(cpf)), [dispatch, cpf]);
  // `void` discards what `dispatch` returns, because React takes an effect's return value for a
  // cleanup function.
  useEffect(() => void dispatch(fetchAvaiableFeatures()), [dispatch]);

  // Tested before the loading flag, so the failure is shown if both are set. The notice replaces
  // the whole page, because without loaded answers there is nothing to choose.
  if (hasLoadFailed) {
    return (
      <View style={styles.fill}>
        <LoadFailed reason="error:connection" onRetry={load} />
      </View>
    );
  }
  // Four cards with two buttons each, like the four questions with yes and no, so the page changes
  // little when the answers arrive.
  if (preferencesLoading) return <SkeletonCards count={4} lines={['80%', '30%']} buttons={2} />;
  // The order on screen is set here, not by the slice. A new question needs both an entry in
  // `fieldByQuestion` and a card here with the same key; a card without the entry draws nothing.
  return (
    <View style={styles.page}>
      <ZOVText v4 bold accessibilityRole="header" textKey="preferences:info:1" style={styles.title} />
      <ZOVText v4 textKey="preferences:info:2" style={styles.text} />
      <Highlight
        picture={<ZOVImage source={images.LOGO_LOGIN} resizeMode="contain" style={styles.logo} />}
        text="preferences:club-text"
      />
      <ZOVText v4 textKey="preferences:info:3" style={styles.note} />
      <QuestionCard title="preferences:question:cpf" info="fidelity:preferences:info:cpf" />
      <QuestionCard title="preferences:question:mobile" />
      <QuestionCard title="preferences:question:donate" info="fidelity:preferences:info:donate" />
      <Highlight
        picture={<ZOVImage source={images.TREE} resizeMode="contain" style={styles.picture} />}
        title="preferences:happy-plannet-title"
        text="preferences:happy-plannet-text"
      />
      <QuestionCard title="preferences:question:print" info="fidelity:preferences:info:nf">
        <View style={styles.footer}>
          <ZOVLink v4 semiBold text="preferences:consult-stores" onPress={openStores} style={styles.link} />
        </View>
      </QuestionCard>
      <Highlight
        picture={<ZOVImage source={images.ECO_BAG} resizeMode="contain" style={styles.picture} />}
        sign={<ZOVImage source={images.ECO_LIGHTBULB} resizeMode="contain" style={styles.bulb} />}
        title="preferences:eco-bag-title"
        text="preferences:eco-bag-text"
      />
    </View>
  );
}

/**
 * The save button goes into the layout's footer instead of the page, so it isn't part of the
 * content above. It can be rendered there without props because it takes its state from the store.
 */
export const PreferencesScreenConnected = withBaseScreen(PreferencesScreen, {
  reportsOpening: true,
  topBar: { visible: true, hideOnScroll: true, title: { text: 'fidelity:preferences:title' } },
  layout: { hasTabBar: false, renderFooter: () => <SaveButton /> },
});

/**
 * The page fills narrow screens and stops growing at 600, where `alignSelf` centres it. The extra
 * bottom padding keeps the last highlight away from the footer.
 */
const styles = createStyles({
  // Centres the message vertically.
  fill: { flexGrow: 1 },
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: PAGE_MARGIN, paddingBottom: 32 },
  title: { fontSize: 20, lineHeight: 26, color: '$graphiteV2Colors' },
  text: { marginTop: 8, fontSize: 16, lineHeight: 22, color: '$leadV2Colors' },
  note: { marginTop: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  logo: { width: 96, height: 40 },
  picture: { width: 72, height: 72 },
  bulb: { width: 22, height: 22, marginRight: 6 },
  footer: { marginTop: 16, alignItems: 'flex-start' },
  link: { fontSize: 14, color: '$primaryColorV2Colors', textDecorationLine: 'underline' },
});
