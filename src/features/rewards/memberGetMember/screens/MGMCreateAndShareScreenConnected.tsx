import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { RetryLink } from '@/components/lists/RetryLink';
import { HtmlText } from '@/components/media/HtmlText';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { sheet } from '@/theme/sheet';
import { Money } from '@/utils/Money';

import { accentColor } from '../accentColor';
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
  const fetch = () => void dispatch(fetchPromoInfo());

  // A deep link opens this screen without the home, which fetches the data as well.
  useEffect(() => void dispatch(fetchPromoInfo()), [dispatch]);

  const value = Money.reais(info.value);
  useEffect(() => {
    const accessibilityLabel = getText('mgm:accessibility-banner', { value });
    navigation.setParams({ topBar: { title: { text: title, accessibilityLabel } } });
  }, [navigation, value]);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <HeaderSection image={info.image} />
      <View style={styles.content}>
        {!!info.description && <HtmlText v4 html={info.description} style={styles.description} tagStyles={tagStyles} />}
        {info.errorFetchingDetail && !info.code && (
          <View>
            <ZOVText v4 center accessibilityRole="alert" textKey="unexpected:error" style={styles.error} />
            <RetryLink onPress={fetch} color={accentColor} />
          </View>
        )}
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

const styles = sheet({
  page: { paddingBottom: 40 },
  content: { gap: 24, paddingTop: 24, paddingBottom: 12, paddingHorizontal: 16 },
  description: { fontSize: 15, lineHeight: 22, fontFamily: '$primaryFontMediumV2Fonts', color: '$graphiteV2Colors' },
  error: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
const tagStyles = { p: { marginBottom: 0 } };
