/*
 * Draws a thin progress bar above a message in Portuguese. The two props work independently:
 * `progress` sets the bar, while `remainingOrby` alone decides between the text with the missing
 * points and the one that says the goal is reached. The component holds no state, so the parent
 * has to keep both values consistent.
 */
import { StyleSheet, View } from 'react-native';

import { formatToThousand } from '../utils/formatToThousand';
import { Images } from './images/Images';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

/**
 * The width of the bar is limited to 0 to 100 percent, so a `progress` of 130 fills the track and
 * one of -5 leaves it empty. Without `remainingOrby`, the default of 0 leads to the message of
 * success.
 */
interface OrbyMoneyStatusProps {
  /** In percent. */
  readonly progress?: number | undefined;
  /** Missing points. */
  readonly remainingOrby?: number | undefined;
}

/** Progress towards the number of points from which a member can pay with points and money. */
export const OrbyMoneyStatus = ({ progress = 0, remainingOrby = 0 }: OrbyMoneyStatusProps) => (
  <View style={styles.panel}>
    <View role="progressbar" aria-valuenow={progress} aria-label="Orby + dinheiro" style={styles.track}>
      <View style={[styles.fill, { width: `${Math.min(100, Math.max(0, progress))}%` }]} />
    </View>
    <View style={styles.row}>
      {remainingOrby > 0 ? (
        <Text bold style={styles.text}>
          {`Faltam ${formatToThousand(remainingOrby)} orby`}
          <Text> para você habilitar a opção orby + dinheiro</Text>
        </Text>
      ) : (
        <>
          <View style={styles.drawing}>
            <Images.Done width={56} height={47} />
          </View>
          <Text bold style={styles.text}>
            Oba!
            <Text> Você já pode finalizar a sua troca utilizando a opção orby + dinheiro</Text>
          </Text>
        </>
      )}
    </View>
  </View>
);

/**
 * `overflow` on the track clips the fill to the rounded ends.
 */
const styles = StyleSheet.create({
  panel: {
    width: '100%',
    alignItems: 'center',
    padding: 16,
    paddingTop: 20,
    borderRadius: 8,
    backgroundColor: brands.purpleLight,
  },
  track: { width: '100%', height: 4, overflow: 'hidden', borderRadius: 4, backgroundColor: greys.grey2 },
  fill: { height: 4, borderRadius: 4, backgroundColor: brands.secondary },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  drawing: { marginRight: 10 },
  text: { flex: 1 },
});
