/*
 * Presents three novelties and leads either into the tour or past it. The first button opens the
 * tour that suits the app and saves nothing, so the tour counts as seen only once its closing
 * dialog is confirmed. The second button saves that at once and then goes to the home.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { isStandalone } from '../../config/environments';
import { Button } from '../../design-system/Button';
import { Images } from '../../design-system/images/Images';
import { OrbyThemeDefault } from '../../design-system/theme';
import { useParams } from '../../providers/ParamsProvider';
import { navigate, resetTo } from '../../services/navigation';
import { Steps } from '../Steps';
import { saveTourSeen } from './saveTourSeen';

const novelties = [
  {
    drawing: Images.newsEasy,
    label: 'Zure fácil de usar',
    caption: 'O app Orby está zure bonito, zure fácil de usar e zure rápido.',
  },
  {
    drawing: Images.newsFind,
    label: 'Encontre prêmios zure rápido',
    caption:
      'Busque prêmios pelo nome, marca ou tipo, você também pode navegar pelas categorias ou pesquisar por preço.',
  },
  {
    drawing: Images.newsTrade,
    label: 'Nova experiência para trocar',
    caption: 'Tenha zure detalhes sobre os prêmios disponíveis e troque de um jeito zure rápido seus orby.',
  },
];

/** Greets new members and offers a tour. */
export function MeetOrbyPage() {
  // The handler comes from the params, so whoever embeds these pages decides what leaving means.
  const { onGoBack } = useParams();
  // Leaves the programme: the home below would open this page again.
  useBackPress(onGoBack);
  // Skipping resets the navigation only after the flag is stored: the home looks for it and would
  // otherwise lead back here.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Steps firstLine="Novidades" secondLine="do app Orby" steps={novelties} />
      <View style={styles.actions}>
        <Button text="Conhecer novidades" onPress={() => navigate(isStandalone ? 'HomeTour' : 'HomeTourEmbedded')} />
        <Button text="Pular" onPress={() => saveTourSeen(() => resetTo('Home'))} style={styles.skip} />
      </View>
    </ScrollView>
  );
}

/**
 * `content` and `actions` both grow, so on a tall screen the buttons sit at the lower edge; on a
 * low one they follow the steps and scroll with them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { flexGrow: 1, paddingTop: 56 },
  actions: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 32,
    paddingBottom: 16,
  },
  skip: { backgroundColor: 'transparent' },
});
