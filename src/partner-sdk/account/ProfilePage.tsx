/*
 * Shows the member's record as rows and, for the ORBY partner, lets them open the forms that
 * change it. The rows come from profileFields, with the date of birth added last. One flag decides
 * the arrows, the presses and the bar at the foot, which offers either the help centre or the way
 * into the Orby app.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { openOutside } from '@/platform/linking/openOutside';
import { birthDay } from '@/utils/birthDay';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { isStandalone, partnerInitials } from '../config/environments';
import { Header } from '../design-system/Header';
import { ListWithIcon } from '../design-system/ListWithIcon';
import { MessageBar } from '../design-system/MessageBar';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useParams } from '../providers/ParamsProvider';
import { useHelpCentre } from '../providers/useHelpCentre';
import { useUser } from '../providers/UserProvider';
import { goBackOrHome, navigate } from '../services/navigation';
import { formatToCPF } from '../utils/cpf';
import { AccountAvatar } from './AccountAvatar';
import { profileFields } from './profileFields';
import { usePageView } from './usePageView';
import { useRequireMember } from './useRequireMember';

const PAGE = 'minha-conta/editar-perfil';

/** The member's data, which can be changed only in the standalone app. */
export function ProfilePage() {
  const { user } = useUser();
  const { trackLogEvent } = useAnalytics();
  // Depends on the partner param; isStandalone merely picks the header's title.
  const isEditable = useParams().partner === partnerInitials.ORBY;
  useRequireMember();
  usePageView(PAGE);

  const back = () => {
    trackLogEvent(PAGE, 'clique:botao', 'voltar');
    goBackOrHome();
  };
  // Each row is a tuple of title, value and press handler. The titles are also React keys, so they
  // must differ. The date of birth has no handler and therefore never gets an arrow, even when the
  // other rows are editable.
  const rows = [
    ...Object.values(profileFields).map(({ row, title, event, type, show }) => {
      // Type and title become the route params of the form page: type selects the form, and title
      // is both its header and the end of its analytics page name.
      const change = () => {
        trackLogEvent(PAGE, 'clique:link', event);
        navigate('UpdateProfileInfo', { type, title });
      };
      // The value is worked out on each render, so a change to the user shows here without any
      // state of this page.
      return [row, show(user), change] as const;
    }),
    ['Data de nascimento', birthDay(user.DateOfBirth), undefined] as const,
  ];
  return (
    <View style={styles.page}>
      <Header
        titleCenter={isStandalone ? 'Atualizar perfil' : 'Meu perfil'}
        iconLeft={{ iconSource: 'chevron-left', onPress: back }}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <AccountAvatar />
        <Text align="center" colorName="grey5" style={styles.cpf}>
          CPF nº {formatToCPF(user.MemberNumber)}
        </Text>
        {rows.map(([title, value, onPress]) => (
          <ListWithIcon
            key={title}
            title={title}
            // Keeps the row's height for an empty value.
            label={value || ' '}
            labelCustomSpace
            withSeparator
            isIconRight={isEditable && !!onPress}
            iconSourceRight={{ icon: 'chevron-right', size: 18 }}
            onPress={isEditable ? onPress : undefined}
          />
        ))}
        <View style={styles.foot}>{isEditable ? <AskForChange /> : <OpenOwnApp />}</View>
      </ScrollView>
    </View>
  );
}

/**
 * Foot of the page when editing is off. The address comes from the API configuration, not from a
 * constant, and is read on render.
 */
function OpenOwnApp() {
  const { deeplink } = useApiConfig().config;
  return (
    <MessageBar
      text="Para zure detalhes da sua conta e editar seu perfil acesse o app Orby."
      showIconNavigation
      onPress={() => void openOutside(deeplink)}
    />
  );
}

/**
 * Foot of the page when editing is on. It covers what the rows don't offer a form for, such as the
 * date of birth.
 */
function AskForChange() {
  const { trackLogEvent } = useAnalytics();
  const callRightNow = useHelpCentre();
  // Serves as analytics label and as visible text. The full stop is added only for display, so the
  // label is logged without it.
  const text = 'Para alterar seu nome ou data de nascimento entre em contato';
  const ask = () => {
    trackLogEvent(PAGE, 'clique:link', text);
    callRightNow(PAGE);
  };
  return <MessageBar icon="comments" text={`${text}.`} showIconNavigation onPress={ask} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { flexGrow: 1, paddingTop: 8 },
  cpf: { marginTop: 4, marginBottom: 16 },
  foot: { flexGrow: 1, justifyContent: 'flex-end', marginTop: 24 },
});
