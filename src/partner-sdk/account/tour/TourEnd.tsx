/*
 * Covers the page once the tour has ended, whether by its last step or by leaving early. Its
 * single button saves that the tour was seen and, once that has succeeded, resets the navigation
 * to `JoinOrby`. Going elsewhere without pressing it leaves the tour unseen.
 */
import { StyleSheet, View } from 'react-native';

import { Motion } from '@/platform/modal/Motion';

import { Button } from '../../design-system/Button';
import { Images } from '../../design-system/images/Images';
import { Text } from '../../design-system/Text';
import { OrbyThemeDefault } from '../../design-system/theme';
import { resetTo } from '../../services/navigation';
import { saveTourSeen } from './saveTourSeen';

/** Dialog at the end of the tour. */
export const TourEnd = () => (
  <View style={styles.layer}>
    <Motion play="zoomIn" style={styles.card}>
      <Images.tourEnd width={150} height={120} />
      <Text type="h4" align="center" role="heading">
        Tutorial concluído
      </Text>
      <Text align="center">Descubra a Orby e comece a ganhar orby nas suas compras do dia a dia.</Text>
      <Button text="Como ganhar pontos" onPress={() => saveTourSeen(() => resetTo('JoinOrby'))} style={styles.action} />
    </Motion>
  </View>
);

/**
 * `layer` fills the page that `Tour` draws. The card is 300 wide unless 92% of the layer is less:
 * a layer of 320 gives 294.4.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  card: {
    width: 300,
    maxWidth: '92%',
    minHeight: 300,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
    borderRadius: 8,
    backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault,
  },
  action: { marginTop: 12 },
});
