/*
 * Shows the outcome of a coin conversion, with one page for success and one for failure. Both set
 * up the screen through `useCoinPage` with the colour of their panel, and fill the shared
 * `ResultPage` layout with a panel, a note and two buttons. The success page words the amounts
 * from its route params; the failure page hands its params back to the conversion page for another
 * try.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { ResultPanel } from '../points/ResultPanel';
import { type PageProps, reset } from '../services/navigation';
import { formatToThousand } from '../utils/formatToThousand';
import { ValuePx } from '../utils/ValuePx';
import { CONVERSION_TYPE } from './conversion';
import { useCoinPage, useCoinNavigation } from './useCoinNavigation';
import type { ConversionParams } from './useOrder';
import { useZovoZive } from './ZovoZiveProvider';

/**
 * Merges the two routes into the navigation's `RouteParams`, so that `PageProps` can type
 * `route.params` for them.
 */
declare module '../services/navigation' {
  interface RouteParams {
    ZovoZiveConversionSucess: ConversionParams;
    /**
     * Partial, so code that reads these params has to cope with missing fields.
     */
    ZovoZiveConversionFail: Partial<ConversionParams>;
  }
}

const { backgrounds, brands, status } = OrbyThemeDefault.colorsOrby;

/** Success page of a conversion. */
export function ConversionDonePage({ route }: PageProps<'ZovoZiveConversionSucess'>) {
  const { conversionType, orbyInputValue, zovoZiveInputValue, amountReceivable } = route.params;
  const { goToStart, goToCoins } = useCoinNavigation();
  useCoinPage('/quon_coin_buy_sucess', brands.green);
  // Going back does the same as the “Visualizar meu saldo” button.
  useBackPress(goToCoins);

  const isFromPoints = conversionType === CONVERSION_TYPE.ORBY_TO_QUON_COIN;
  // The given amount comes from the input value of its own direction, the received one from
  // `amountReceivable` in both. From points, an input of 500 and a receivable amount of 20 read as
  // “500 orby” and “20 Dididirid”; the other way round, the units swap.
  const [given, received] = isFromPoints
    ? [`${formatToThousand(orbyInputValue)} orby`, `${formatToThousand(amountReceivable)} Dididirid`]
    : [`${formatToThousand(zovoZiveInputValue)} Dididirid`, `${formatToThousand(amountReceivable)} orby`];
  return (
    <ResultPage
      panel={
        <ResultPanel
          color={brands.green}
          ink="secondary"
          title="Conversão realizada!"
          text={`Você acabou de converter ${given}\nem ${received}`}
        >
          <Images.coinsConverted width={ValuePx(240)} height={ValuePx(170)} />
        </ResultPanel>
      }
      note={`Esta transação aparecerá no seu histórico de transações como “${isFromPoints ? 'orby para Zovozive' : 'Zovozive para orby'}”`}
    >
      <Button text="Visualizar meu saldo" onPress={goToCoins} />
      <Button text="Ir para o início" buttonBackgroundColor="primaryLight" onPress={goToStart} />
    </ResultPage>
  );
}

/** Shown when the back-end has refused the conversion. */
export function ConversionFailedPage({ route }: PageProps<'ZovoZiveConversionFail'>) {
  const { updateRefreshRequestOnPage } = useZovoZive();
  const { goToCoins } = useCoinNavigation();
  useCoinPage('/quon_coin_buy_fail', status.error);

  const tryAgain = () => {
    updateRefreshRequestOnPage('ZovoZiveConversion');
    // Replaces the navigation state with the conversion page alone, so going back can't return to
    // this failure. The params travel along unchanged.
    reset({ routes: [{ name: 'ZovoZiveConversion', params: route.params }] });
  };
  return (
    <ResultPage
      panel={
        <ResultPanel
          color={status.error}
          ink="white"
          title="Erro ao efetuar conversão!"
          text={'Tivemos um problema ao concluir\nsua conversão.'}
        >
          <Images.coinsKept width={ValuePx(240)} height={ValuePx(170)} />
        </ResultPanel>
      }
      note="Você pode tentar realizar uma nova conversão clicando no botão “Tentar novamente”."
    >
      <Button text="Tentar Novamente" onPress={tryAgain} />
      <Button text="Ir para o início" buttonBackgroundColor="primaryLight" onPress={goToCoins} />
    </ResultPage>
  );
}

interface ResultPageProps {
  readonly panel: ReactNode;
  readonly note: string;
  /** The page's buttons. */
  readonly children: ReactNode;
}

const ResultPage = ({ panel, note, children }: ResultPageProps) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <View>
      {panel}
      <Text type="body2" align="center" colorName="grey5" style={styles.note}>
        {note}
      </Text>
    </View>
    <View style={styles.ways}>{children}</View>
  </ScrollView>
);

/**
 * `flexGrow` stretches short content to the full height, where `space-between` pushes the buttons
 * to the bottom; taller content scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  note: { padding: 24 },
  ways: { gap: 16, padding: 16 },
});
