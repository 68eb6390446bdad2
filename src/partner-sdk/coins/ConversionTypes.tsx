/*
 * Shows the two directions of a conversion as radio options and reports a press through the
 * callback. The chosen direction is held by the parent and comes back as a prop, so the selection
 * moves only when the parent renders again. The available amounts come from the coin context.
 */
import { StyleSheet, View } from 'react-native';

import { Radio } from '../design-system/Radio';
import { Text } from '../design-system/Text';
import { formatToThousand } from '../utils/formatToThousand';
import { CONVERSION_TYPE, type ConversionType } from './conversion';
import { useZovoZive } from './ZovoZiveProvider';

const { ORBY_TO_QUON_COIN, QUON_COIN_TO_ORBY } = CONVERSION_TYPE;

interface ConversionTypesProps {
  readonly type: ConversionType;
  readonly onChoose: (type: ConversionType) => void;
}

/** Choice of the direction, with the available amount for each. */
export function ConversionTypes({ type, onChoose }: ConversionTypesProps) {
  // While hasNoCoins is true, the coin direction is disabled and gets undefined instead of an
  // amount, so that no figure appears before the balance is known.
  const { finalBalance, zovoZiveAmount, hasNoCoins } = useZovoZive();
  return (
    <View role="radiogroup" aria-label="Tipo de conversão">
      <Radio
        checked={type === ORBY_TO_QUON_COIN}
        testID="de orby para quoncoin"
        onPress={() => onChoose(ORBY_TO_QUON_COIN)}
      >
        <Way title="De orby para Zovozive" available={`${formatToThousand(finalBalance)} pts disponíveis`} />
      </Radio>
      <Radio
        checked={type === QUON_COIN_TO_ORBY}
        disabled={hasNoCoins}
        testID="de quoncoin para orby"
        onPress={() => onChoose(QUON_COIN_TO_ORBY)}
      >
        <Way
          title="De Zovozive para orby"
          available={hasNoCoins ? undefined : `${formatToThousand(zovoZiveAmount)} QUON disponíveis`}
        />
      </Radio>
    </View>
  );
}

interface WayProps {
  readonly title: string;
  /** Undefined if there is nothing to convert. */
  readonly available: string | undefined;
}

/**
 * A missing amount greys the title and drops the second line. Zero points still arrive as a text
 * that is not empty, so that option keeps its normal colour.
 */
const Way = ({ title, available }: WayProps) => (
  <View style={styles.option}>
    <Text colorName={available ? 'grey8' : 'grey4'}>{title}</Text>
    {available ? (
      <Text type="body2" colorName="grey5">
        {available}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({ option: { flex: 1, minHeight: 44, justifyContent: 'center', padding: 12 } });
