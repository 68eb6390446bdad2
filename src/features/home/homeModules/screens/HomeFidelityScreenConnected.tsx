/*
 * Renders the loyalty home from a list of sections in the store: each entry's id is looked up in
 * `homeSections`, which gives the component to draw. A local toggle switches between two layouts,
 * which differ in their header, in the shade behind the status bar and in the sections they
 * accept. Customer data is requested on mount, while the check for a queued modal and the screen's
 * analytics run again on every focus. The alerts sit after the scroll view and don't depend on the
 * list's entries.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ScrollView } from 'react-native';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { useLocalFeatureToggle } from '@/components/hooks/useLocalFeatureToggle';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { HiddenTitle } from '@/components/text/HiddenTitle';
import { emitter } from '@/core/emitter';
import { ZOVHomeSectionsEnum } from '@/core/enums/ZOVHomeSectionsEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { ProfileMonitoring } from '@/core/reporting/ProfileMonitoring';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchFeatureToggle } from '@/core/toggles/featureToggleActions';
import { fetchCustomerInfo, setUserAccess } from '@/features/account/customer/actions';
import { selectUser } from '@/features/account/customer/selectors';
import { useNotification } from '@/features/support/notification/useNotification';
import { createStyles } from '@/theme/createStyles';

import { fetchHomeModules, validateHasNextModal } from '../actions';
import { CompleteRegistrationSection, DeleteUserDataAlertSection, SocialLoginAlertSection } from '../alerts/homeAlerts';
import { Header } from '../headers/Header';
import { OldHomeHeaderSectionConnnected } from '../headers/OldHomeHeaderSectionConnnected';
import { StatusBarShade } from '../headers/StatusBarShade';
import { homeFrame } from '../homeFrame';
import { homeSections } from '../homeSections';
import { RetryFailedRequests } from '../RetryFailedRequests';
import { selectHomeSections } from '../selectors';

/** Loyalty home: the sections that the home modules name, and the alerts of its queue. */
function HomeFidelityScreen({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const [isNewHome] = useLocalFeatureToggle(ZOVStorageEnum.IS_NEW_HOME_ACTIVE);
  const sections = useAppSelector(selectHomeSections);
  const user = useAppSelector(selectUser);
  const listenToPushMessages = useNotification();

  // Must stay the first effect: analytics needs the customer before any event of this screen.
  useEffect(() => {
    // Runs again whenever the selected user changes, and stays silent until there is one.
    if (user) emitter.emit(AnalyticsService.SEND_CUSTOMER_TO_ANALYTICS, user);
  }, [user]);
  // The hook's function is itself the effect, so React treats what it returns as the cleanup.
  useEffect(listenToPushMessages, [listenToPushMessages]);
  useEffect(() => {
    dispatch(fetchCustomerInfo());
    dispatch(setUserAccess());
    dispatch(fetchFeatureToggle());
  }, [dispatch]);
  // No `useIsFocused` here: its state would render the whole page again whenever the customer leaves it.
  useFocusEffect(
    useCallback(() => {
      // The callback must keep its identity between renders, because `useFocusEffect` runs again
      // for a new one even without a change of focus.
      dispatch(validateHasNextModal());
      sendToAnalytics();
    }, [dispatch, sendToAnalytics]),
  );

  // Must stay below the hooks, which have to run in the same order on every render. An empty list
  // is truthy and still draws the page without sections.
  if (!sections) return <LoadFailed onRetry={() => dispatch(fetchHomeModules())} />;
  return (
    <ProfileMonitoring name="HomeFidelityScreen">
      <HiddenTitle textKey="app-name" />
      {isNewHome && <Header />}
      <ScrollView testID="scrollHome" style={styles.page} contentContainerStyle={styles.content}>
        {!isNewHome && <OldHomeHeaderSectionConnnected />}
        {sections.map((section, index) => {
          const placed = homeSections[section.id];
          // Drops unknown ids, and sections meant for the other layout: with `isForNewHome` true
          // and the old home active, `true === true` skips it. A section that leaves
          // `isForNewHome` undefined equals neither boolean and shows in both.
          if (!placed || placed.isForNewHome === !isNewHome) return null;
          // Dividers may repeat, so the position tells them apart: at 2 and 5 their keys end in
          // `-2` and `-5`. Other ids must occur once, or their keys collide.
          const key = section.id === ZOVHomeSectionsEnum.DIVIDER ? `${section.id}-${index}` : section.id;
          return <placed.Section key={key} section={section} />;
        })}
      </ScrollView>
      {!isNewHome && <StatusBarShade />}
      <CompleteRegistrationSection />
      <SocialLoginAlertSection />
      <DeleteUserDataAlertSection />
      <RetryFailedRequests />
    </ProfileMonitoring>
  );
}

export const HomeFidelityScreenConnected = withBaseScreen(HomeFidelityScreen, homeFrame);

const styles = createStyles({
  page: { flex: 1 },
  content: { paddingBottom: 24 },
});
