/*
 * Hosts the form for one profile field, chosen by the type in the route params. The page logs its
 * view and the way back, and passes its analytics name down so that a form can log under the same
 * page.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Header } from '../design-system/Header';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, type PageProps } from '../services/navigation';
import { ContactChange } from './ContactChange';
import { GenderChange } from './GenderChange';
import type { ProfileFormType } from './profileFields';

declare module '../services/navigation' {
  interface RouteParams {
    UpdateProfileInfo: { readonly type: ProfileFormType; readonly title: string };
  }
}

/**
 * The Record type demands a form for every ProfileFormType. GenderChange takes no props and so
 * ignores page. The wrappers are created once, outside the page: a new function on each render
 * would remount the form and lose the typed text.
 */
const forms: Readonly<Record<ProfileFormType, (props: { readonly page: string }) => ReactNode>> = {
  email: ({ page }) => <ContactChange type="email" page={page} />,
  phone: ({ page }) => <ContactChange type="phone" page={page} />,
  gender: GenderChange,
};

/** Form for one field of the member's record. */
export function UpdateProfileInfoPage({ route }: PageProps<'UpdateProfileInfo'>) {
  const { type, title } = route.params;
  const Form = forms[type];
  const { trackScreenView, trackLogEvent } = useAnalytics();
  // The title "Alterar E-mail" gives minha-conta/editar-perfil/Alterar E-mail.
  const page = `minha-conta/editar-perfil/${title}`;
  useEffect(() => trackScreenView('page_view', page), [trackScreenView, page]);

  const leave = () => {
    trackLogEvent(page, 'clique:botao', 'voltar');
    goBackOrHome();
  };
  return (
    <View style={styles.page}>
      <Header titleCenter={title} iconLeft={{ iconSource: 'chevron-left', onPress: leave }} />
      <Form page={page} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
});
