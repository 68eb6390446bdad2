import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Header } from '../design-system/Header';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, type PageProps } from '../services/navigation';
import { ContactChange } from './ContactChange';
import { GenderChange } from './GenderChange';

declare module '../services/navigation' {
  interface RouteParams {
    UpdateProfileInfo: { readonly type: 'email' | 'phone' | 'gender'; readonly title: string };
  }
}

/** Form for one field of the member's record. */
export function UpdateProfileInfoPage({ route }: PageProps<'UpdateProfileInfo'>) {
  const { type, title } = route.params;
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const page = `minha-conta/editar-perfil/${title}`;
  useEffect(() => trackScreenView('page_view', page), [trackScreenView, page]);

  const leave = () => {
    trackLogEvent(page, 'clique:botao', 'voltar');
    goBackOrHome();
  };
  return (
    <View style={styles.page}>
      <Header titleCenter={title} iconLeft={{ iconSource: 'chevron-left', onPress: leave }} />
      {type === 'gender' ? <GenderChange /> : <ContactChange type={type} page={page} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
});
