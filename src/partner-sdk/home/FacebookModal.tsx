/*
 * Renders a yes-or-no permission dialog whose visibility belongs to the parent. Both buttons
 * report through the same callback, "Aceito" with true and "Não aceito" with false. Nothing here
 * closes the dialog, so the parent has to set visibleFacebookPermission to false once it has the
 * answer.
 */
import { ModalView } from '../design-system/ModalView';
import { Text } from '../design-system/Text';

interface FacebookModalProps {
  readonly visibleFacebookPermission: boolean;
  readonly facebookPolicyAccept: (isAccepted: boolean) => void;
}

/** Asks for permission to share the member's data with the social network. Can't be dismissed without an answer. */
export const FacebookModal = ({ visibleFacebookPermission, facebookPolicyAccept }: FacebookModalProps) => (
  <ModalView
    visible={visibleFacebookPermission}
    titleHeader="Permissões"
    hasBackButton={false}
    hasPrimaryButton
    textPrimaryButton="Aceito"
    onPressPrimaryButton={() => facebookPolicyAccept(true)}
    hasSecondaryButton
    textSecondaryButton="Não aceito"
    onPressSecondaryButton={() => facebookPolicyAccept(false)}
  >
    <Text>
      Com essa permissão podemos oferecer prêmios e descontos personalizados para você. Seus dados não serão
      compartilhados nem usados para outra finalidade.
    </Text>
  </ModalView>
);
