/*
 * Renders the invitation page: header, description, code, balance and explanation, all from one
 * slice of the state. Opening the screen dispatches a fetch, and the selector then redraws the
 * page as the slice changes. The loader and the error notice appear only while there is no code,
 * so a page that has content stays visible during a refetch or after a failed one.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { HtmlText } from '@/components/media/HtmlText';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { fetchPromoInfo } from '../actions';
import { HeaderSection } from '../invite/HeaderSection';
import { HistoricSection } from '../invite/HistoricSection';
import { ShareCodeSection } from '../invite/ShareCodeSection';
import { selectMemberGetMember } from '../selectors';
import { ZOVHowMGMWorks } from '../ZOVHowMGMWorks';

const title = 'mgm:create-share:title';

function InviteScreen({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const info = useAppSelector(selectMemberGetMember);
  // Hides the global `fetch` inside this component; it serves as the retry handler.
  const fetch = () => void dispatch(fetchPromoInfo());

  // A deep link opens this screen without the home, which fetches the data as well.
  useEffect(() => void dispatch(fetchPromoInfo()), [dispatch]);

  const value = Money.reais(info.value);
  // The static title is set below, but its spoken version names the promotion's value, which is
  // known only after the data arrives. The parameters are therefore set again when the value
  // changes.
  useEffect(() => {
    const accessibilityLabel = getText('mgm:accessibility-banner', { value });
    navigation.setParams({ topBar: { title: { text: title, accessibilityLabel } } });
  }, [navigation, value]);

  // Checked before loading. A retry has to clear the error flag for the loader to replace this
  // notice.
  if (!info.code && info.errorFetchingDetail) return <LoadFailed reason="unexpected:error" onRetry={fetch} />;
  if (!info.code && info.isLoadingPromoInfo) return <ZOVLoader style={styles.loader} />;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <HeaderSection image={info.image} />
      <View style={styles.content}>
        {!!info.description && <HtmlText v4 html={info.description} style={styles.description} tagStyles={tagStyles} />}
        <View>
          <ShareCodeSection code={info.code} shareMessage={info.shareMessage} />
        </View>
        <HistoricSection balance={info.balance} />
      </View>
      <ZOVHowMGMWorks html={info.aboutHtml} />
    </ScrollView>
  );
}

export const MGMCreateAndShareScreenConnected = withBaseScreen(InviteScreen, {
  topBar: { title: { text: title } },
  reportsOpening: true,
});

const styles = createStyles({
  loader: { flex: 1 },
  page: { paddingBottom: 40 },
  content: { gap: 24, paddingTop: 24, paddingBottom: 12, paddingHorizontal: 16 },
  description: { fontSize: 15, lineHeight: 22, fontFamily: '$primaryFontMediumV2Fonts', color: '$graphiteV2Colors' },
});
/**
 * Kept outside the component so that `HtmlText` receives the same object on each render.
 */
const tagStyles = { p: { marginBottom: 0 } };
