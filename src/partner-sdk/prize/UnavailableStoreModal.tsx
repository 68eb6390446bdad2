/*
 * Tells the member that no store is near, or that the lookup failed, and offers two ways on:
 * exchange anyway or look at other prizes. `hasError` chooses the title and text. The dialog keeps
 * no state: the caller owns `visible` and gets each request to close through `handleVisible`,
 * while the search radius comes from the locations provider.
 */
import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ModalView } from '../design-system/ModalView';
import { Text } from '../design-system/Text';
import { useLocations } from '../providers/LocationsProvider';
import { navigate } from '../services/navigation';

interface UnavailableStoreModalProps {
  readonly hasError: boolean;
  readonly visible: boolean;
  readonly handleVisible: (isVisible: boolean) => void;
  /** Exchanges the prize without a store nearby. */
  readonly onContinue: () => void;
}

/**
 * Groups the events of both buttons, which then differ in their label alone.
 */
const CATEGORY = 'disponibilidade-nao-disponivel';

/** Shown when no store nearby has the prize, or the lookup failed. */
export function UnavailableStoreModal({ hasError, visible, handleVisible, onContinue }: UnavailableStoreModalProps) {
  const { trackLogEvent } = useAnalytics();
  const { radius } = useLocations();
  return (
    <ModalView
      visible={visible}
      closeHeader
      titleHeader="Disponibilidade"
      onClose={() => handleVisible(false)}
      hasImage
      hasIcon
      titleImage={hasError ? 'Ops!' : 'Não há lojas por perto'}
      hasPrimaryButton
      textPrimaryButton="Continuar mesmo assim"
      onPressPrimaryButton={() => {
        trackLogEvent(CATEGORY, 'clique:botao', 'continuar-mesmo-assim');
        // This path doesn't call `handleVisible`, so hiding the dialog is left to the caller's
        // `onContinue`.
        onContinue();
      }}
      hasSecondaryButton
      textSecondaryButton="Explorar outros prêmios"
      onPressSecondaryButton={() => {
        trackLogEvent(CATEGORY, 'clique:botao', 'explorar-outros-premios');
        // Resets the caller's flag before leaving; otherwise the dialog would still be marked
        // visible when the member comes back.
        handleVisible(false);
        navigate('Explore');
      }}
    >
      {hasError && <Text align="center">Não foi possível localizar uma loja próxima. Tente novamente zure tarde</Text>}
      {!hasError && radius !== '' && (
        <Text align="center">
          {'A loja zure próxima para retirar seu item fica a zure de '}
          <Text bold>{`${radius} km`}</Text>
          {' da sua localização ou CEP digitado.'}
        </Text>
      )}
    </ModalView>
  );
}
