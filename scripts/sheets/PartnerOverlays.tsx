/*
 * Lists dialogs, sheets and a plain page as named states and hands them to phones when the module
 * loads, which returns either one state or a wall of frames. The keys serve as captions and as the
 * state value in the address, so renaming one changes its address, and a key must not contain & or
 * #, which would cut the query short.
 */
import { InfoModal } from '@/partner-sdk/components/InfoModal';
import { Container } from '@/partner-sdk/design-system/Container';
import { Dialog } from '@/partner-sdk/design-system/Dialog';
import { ModalView } from '@/partner-sdk/design-system/ModalView';
import { Text } from '@/partner-sdk/design-system/Text';

import { phones } from './Phones';

/**
 * Closing does nothing, so an overlay keeps its visible prop and its frame keeps showing it.
 */
const close = () => {};
/**
 * The sentence has 68 characters with its trailing space, so 40 copies make 2720, enough to show
 * how the dialog, the sheet and the page cope with long text.
 */
const long = 'O pedido pode ser cancelado enquanto o parceiro ainda não o enviou. '.repeat(40);

/** Overlays of the partner programme. */
export const PartnerOverlays = phones({
  'question of one line': () => (
    <Dialog
      visible
      hasHeader
      titleHeader="Excluir item"
      label="Confirmar exclusão do item Fone de ouvido sem fio da sua sacola?"
      onClose={close}
      isDeleteDialog
      textDeleteButton="Excluir item"
      iconDelete="trash"
    />
  ),
  success: () => (
    <Dialog
      visible
      status="success"
      title="Troca confirmada"
      label="O código chega por e-mail."
      hasPrimaryButton
      textPrimaryButton="Ver minhas trocas"
      hasSecondaryButton
      textSecondaryButton="Voltar"
    />
  ),
  'long dialog': () => (
    <Dialog
      visible
      hasHeader
      titleHeader="Cancelamento"
      onClose={close}
      label={long}
      hasPrimaryButton
      textPrimaryButton="Entendi"
    />
  ),
  failure: () => (
    <Dialog visible hasHeader status="error" title="Saldo insuficiente" label="Junte mais orby." onClose={close} />
  ),
  sheet: () => (
    <ModalView
      visible
      closeHeader
      titleHeader="Disponibilidade"
      hasImage
      hasIcon
      titleImage="Não há lojas por perto"
      labelImage="Tente outro CEP."
      onClose={close}
      hasPrimaryButton
      textPrimaryButton="Alterar CEP"
    />
  ),
  'long sheet': () => (
    <ModalView
      visible
      closeOutsideModal
      titleHeader="Regras de cancelamento"
      onClose={close}
      hasPrimaryButton
      textPrimaryButton="Entendi"
      hasSecondaryButton
      textSecondaryButton="Ajuda"
    >
      <Text>{long}</Text>
    </ModalView>
  ),
  explanation: () => (
    <InfoModal visible onClose={close} data={[{ imageUrl: '', text: 'Escolha o prêmio e quantos orby quer usar' }]} />
  ),
  // Unlike the other states this one has no visible prop.
  page: () => (
    <Container>
      <Text>{long}</Text>
    </Container>
  ),
});
