/*
 * Shows a full-screen layer that tells the member how many points expire and until when they can
 * be used. It keeps no state: the parent decides on visibility and reacts to the callbacks. The
 * member can leave by closing it, by going to the "Explore" page, or by asking not to see it
 * again.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ModalLayer } from '@/platform/modal/ModalLayer';
import { screenEdges } from '@/platform/screen/screenEdges';

import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { Images } from '../design-system/images/Images';
import { Link } from '../design-system/Link';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { navigate } from '../services/navigation';
import { formatToThousand } from '../utils/formatToThousand';
import { ValuePx } from '../utils/ValuePx';
import { dayAndMonth } from './dayAndMonth';

interface ExpiringPointsModalProps {
  /**
   * The buttons don't hide the layer themselves; it stays until the parent changes this prop.
   */
  readonly visible: boolean;
  /**
   * Passed on unchecked to `formatToThousand`, which therefore has to cope with text and missing
   * values.
   */
  readonly orbyToExpire: number | string | null | undefined;
  /** Last day on which the points can be used. */
  readonly expiresOn: string | undefined;
  /**
   * Called by the cross in the header, by the layer's own close request, and after the button for
   * exchanging points.
   */
  readonly onDismis: () => void;
  /**
   * The link calls this alone, without `onDismis`, so the parent's handler must also hide the
   * layer.
   */
  readonly onDontShowAgain: () => void;
}

/** Full-screen notice of points that expire soon. */
export function ExpiringPointsModal({
  visible,
  orbyToExpire,
  expiresOn,
  onDismis,
  onDontShowAgain,
}: ExpiringPointsModalProps) {
  // Exchanging counts as dismissing too; otherwise the layer would remain above the page that was
  // just opened.
  const exchange = () => {
    navigate('Explore');
    onDismis();
  };
  return (
    <ModalLayer
      isVisible={visible}
      accessibilityLabel="Pontos que expiram"
      animationIn="fadeIn"
      onRequestClose={onDismis}
      style={styles.layer}
    >
      <View style={styles.page}>
        <Header iconRight={{ iconSource: 'times', onPress: onDismis }} />
        <ScrollView contentContainerStyle={styles.content}>
          <Images.expiring width={ValuePx(300)} height={ValuePx(300)} />
          <Text type="h2" align="center" role="heading" style={styles.title}>
            {'Você possui '}
            <Text bold type="h2" colorName="secondary">
              {`${formatToThousand(orbyToExpire)} orby`}
            </Text>
            {' que expiram este mês!'}
          </Text>
          <Text align="center" colorName="grey5">
            {`Faça uma troca até ${dayAndMonth(expiresOn)} para não perdê-los`}
          </Text>
          <View style={styles.actions}>
            <Button text="Quero trocar agora" onPress={exchange} />
            <Link text="Não visualizar novamente" onPress={onDontShowAgain} textStyle={styles.underlined} />
          </View>
        </ScrollView>
      </View>
    </ModalLayer>
  );
}

/**
 * The layer has no margin and fills the screen, so the page adds the screen's edges as padding to
 * keep its content clear of them. Both `content` and `actions` can grow, which pushes the buttons
 * to the bottom on tall screens; on short ones, or with large text, everything scrolls.
 */
const styles = StyleSheet.create({
  layer: { margin: 0 },
  page: {
    flex: 1,
    paddingTop: screenEdges.top,
    paddingBottom: screenEdges.bottom,
    backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault,
  },
  content: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 16, paddingBottom: 16 },
  title: { marginTop: 16, marginBottom: 12, marginHorizontal: 8 },
  actions: { width: '100%', flexGrow: 1, justifyContent: 'flex-end', gap: 12, paddingTop: 24 },
  underlined: { textDecorationLine: 'underline' },
});
