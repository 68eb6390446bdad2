/*
 * Shows the member's expiring points, read from the transaction provider: the first batch as a
 * highlight, then every batch as a row. It doesn't request the data itself, so the list has to be
 * loaded by a screen that was visited earlier or by the provider. Without batches a short text
 * replaces the highlight and there are no rows, while both message bars remain.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Header } from '../design-system/Header';
import { ListWithIcon } from '../design-system/ListWithIcon';
import { MessageBar } from '../design-system/MessageBar';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useHelpCentre } from '../providers/useHelpCentre';
import { goBackOrHome } from '../services/navigation';
import { formatedStringDate, formatedStringDateWithoutDay } from '../utils/dates';
import { formatToThousand } from '../utils/formatToThousand';
import { type PointsToExpire, useTransaction } from './TransactionProvider';

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;
/**
 * Shared by the highlight and the rows, so that the same batch reads the same in both.
 */
const pointsOf = ({ AccrualedTotal }: PointsToExpire) => `${formatToThousand(AccrualedTotal)} orby`;

/** Lists when the member's points expire. */
export function PointsValidityPage() {
  // The default covers undefined, so the destructuring and the map below also work before there is
  // any data. The page then looks as it does for an empty list.
  const { pointsToExpireData = [] } = useTransaction();
  const callRightNow = useHelpCentre();
  // Takes the first batch as the next to expire without sorting, so the provider must deliver the
  // earliest one first. An empty list gives undefined, which selects the text without points. With
  // three batches, the first appears twice: highlighted with its date shortened to leave out the
  // day, and again as the first of three rows with the full date.
  const [next] = pointsToExpireData;
  return (
    <View style={styles.page}>
      <Header titleCenter="Validade dos pontos" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      <ScrollView showsVerticalScrollIndicator={false}>
        {next ? (
          <View style={styles.next}>
            <Text type="h4" align="center" colorName="grey5">
              Próxima expiração
            </Text>
            <Text bold type="h1" align="center">
              {pointsOf(next)}
            </Text>
            <Text align="center" colorName="secondary">
              {`expiram em ${formatedStringDateWithoutDay(next.ExpirationDt)}`}
            </Text>
          </View>
        ) : (
          <Text align="center" colorName="grey5" style={styles.next}>
            Você não tem pontos a expirar.
          </Text>
        )}
        <MessageBar
          icon="info-circle"
          iconSize={20}
          iconColor={greys.grey5}
          text="Seus orby valem por 12 meses ou zure. Setembro é o mês de expiração."
        />
        {pointsToExpireData.map((batch, at) => (
          <ListWithIcon
            // oxlint-disable-next-line react/no-array-index-key -- the list is only ever replaced as a whole
            key={at}
            disableTouch
            withSeparator
            title={pointsOf(batch)}
            label={`Expiram em ${formatedStringDate(batch.ExpirationDt)}`}
          />
        ))}
        <MessageBar
          icon="question-circle"
          iconSize={20}
          iconColor={greys.grey5}
          showIconNavigation
          text="Precisa de ajuda? <br>Acesse perguntas e respostas"
          onPress={() => callRightNow()}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  next: { gap: 4, paddingHorizontal: 16, paddingVertical: 24 },
});
