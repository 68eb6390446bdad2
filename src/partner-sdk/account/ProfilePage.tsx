import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { openOutside } from '@/platform/linking/openOutside';
import { birthDay } from '@/utils/birthDay';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Header } from '../design-system/Header';
import { ListWithIcon } from '../design-system/ListWithIcon';
import { MessageBar } from '../design-system/MessageBar';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useUser } from '../providers/UserProvider';
import type { Member } from '../services/memberChanges';
import { goBackOrHome } from '../services/navigation';
import { formatToCPF } from '../utils/cpf';
import { AccountAvatar } from './AccountAvatar';

const PAGE = 'minha-conta/editar-perfil';

const genders: Record<NonNullable<Member['Gender_c']>, string> = {
  FEMALE: 'Feminino',
  MALE: 'Masculino',
  TRANSGENDER: 'Transgênero',
  OTHER: 'Não listado',
  UNKNOWN: 'Prefiro não responder',
};

const showPhone = (phone = '') => phone.replace(/^(\d{2})(\d{2})(\d)(\d{4})(\d{4})$/, '+$1 ($2) $3 $4-$5');

/** What the programme knows of the member. Inside a host it is only shown: the programme's own app changes it. */
export function ProfilePage() {
  const { user } = useUser();
  const { deeplink } = useApiConfig().config;
  const { trackScreenView, trackLogEvent } = useAnalytics();
  useFocusEffect(useCallback(() => trackScreenView('page_view', PAGE), [trackScreenView]));

  const back = () => {
    trackLogEvent(PAGE, 'clique:botao', 'voltar');
    goBackOrHome();
  };
  const rows = [
    ['Email', user.Email_c],
    ['Celular', showPhone(user.Phone_c)],
    ['Gênero', genders[user.Gender_c ?? 'UNKNOWN']],
    ['Data de nascimento', birthDay(user.DateOfBirth)],
  ] as const;
  return (
    <View style={styles.page}>
      <Header titleCenter="Meu perfil" iconLeft={{ iconSource: 'chevron-left', onPress: back }} />
      <ScrollView contentContainerStyle={styles.content}>
        <AccountAvatar />
        <Text align="center" colorName="grey5" style={styles.cpf}>
          CPF nº {formatToCPF(user.MemberNumber)}
        </Text>
        {rows.map(([title, value]) => (
          // An empty value keeps the row's height.
          <ListWithIcon key={title} title={title} label={value || ' '} labelCustomSpace withSeparator disableTouch />
        ))}
        <View style={styles.foot}>
          <MessageBar
            text="Para zure detalhes da sua conta e editar seu perfil acesse o app Orby."
            showIconNavigation
            onPress={() => void openOutside(deeplink)}
          />
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { flexGrow: 1, paddingTop: 8 },
  cpf: { marginTop: 4, marginBottom: 16 },
  foot: { flexGrow: 1, justifyContent: 'flex-end', marginTop: 24 },
});
