/*
 * Introduces the programme with illustrated steps and a button that leads to JoinOrby. Both the
 * button and the back arrow log their click before navigating.
 */
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { goBackOrHome, navigate } from '../services/navigation';
import { MenuPage } from './MenuPage';
import { Steps } from './Steps';
import { usePageView } from './usePageView';
import { useRequireMember } from './useRequireMember';

const PAGE = 'minha-conta/quem-somos';
/**
 * Created once, as nothing in it depends on the member. Steps uses each label as a key, so a new
 * entry needs a label of its own.
 */
const steps = [
  {
    drawing: Images.WalletOrby,
    label: 'Ganhe pontos orby',
    caption: 'Faça compras nos parceiros Orby e comece a juntar pontos.',
  },
  {
    drawing: Images.GiftOrby,
    label: 'Troque pontos por prêmios',
    caption: 'Use seus pontos para trocar por prêmios ou enviar para amigos.',
  },
  {
    drawing: Images.PhoneOrby,
    label: 'Use orby como descontos',
    caption: 'Use seus pontos para trocar por vale-compras nas lojas dos parceiros Orby.',
  },
];

/** Introduction to the programme. */
export function WhoWeArePage() {
  const { trackLogEvent } = useAnalytics();
  useRequireMember();
  usePageView(PAGE);

  // Fixes the page and the kind of event, so the handlers below pass only the label.
  const report = (label: string) => trackLogEvent(PAGE, 'clique:botao', label);
  // Replaces MenuPage's default back action, hence the call to goBackOrHome after the log.
  const leave = () => {
    report('voltar');
    goBackOrHome();
  };
  const earn = () => {
    report('conheca-os-parceiros-para-ganhar');
    navigate('JoinOrby');
  };
  return (
    <MenuPage title="Quem somos" onBack={leave}>
      <View style={styles.steps}>
        <Steps firstLine="Conheça" secondLine="o programa Orby" steps={steps} />
      </View>
      <View style={styles.action}>
        <Button text="Conheça os parceiros para ganhar" onPress={earn} />
      </View>
    </MenuPage>
  );
}

/**
 * The action area takes the height left in MenuPage's growing content and puts the button at its
 * end. When the steps fill the screen, the button simply follows them, 32 below.
 */
const styles = StyleSheet.create({
  steps: { paddingTop: 16 },
  action: { flexGrow: 1, justifyContent: 'flex-end', paddingHorizontal: 16, paddingTop: 32 },
});
