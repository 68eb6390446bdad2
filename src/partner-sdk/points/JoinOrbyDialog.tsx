/*
 * Chooses between two dialogs from a single value, the obstacle found for a CPF. An unexpected
 * error leads to the help centre, while a missing or incomplete registration leads to signing up.
 * The component holds no state: visibility follows from the obstacle prop, so a press closes
 * nothing until the parent clears that prop in its callbacks.
 */
import { StyleSheet, View } from 'react-native';

import type { AffiliatePartner } from '../content/affiliates';
import { Button } from '../design-system/Button';
import { Dialog } from '../design-system/Dialog';
import { Link } from '../design-system/Link';
import { Text } from '../design-system/Text';
import type { Obstacle } from './useCpfCheck';

/**
 * The keys are the obstacles that registration can solve; another value of Obstacle would need its
 * own entry here or its own branch below. registerStatusText is a fragment in the middle of a
 * sentence: "tenha" gives "é necessário que você tenha cadastro na Orby."
 */
const texts = {
  clientPreRegister: {
    title: 'Complete o seu cadastro',
    registerStatusText: 'complete o seu',
    buttonText: 'Finalizar cadastro',
  },
  clientNotRegistered: {
    title: 'Faça o seu cadastro',
    registerStatusText: 'tenha',
    buttonText: 'Quero me cadastrar',
  },
} as const;

interface JoinOrbyDialogProps {
  readonly obstacle: Obstacle | undefined;
  readonly partner: AffiliatePartner;
  readonly onClose: () => void;
  readonly onRegister: () => void;
  readonly onHelp: () => void;
}

/** Explains why the entered CPF can't earn points yet, with a link to the registration or the help centre. */
export function JoinOrbyDialog({ obstacle, partner, onClose, onRegister, onHelp }: JoinOrbyDialogProps) {
  // No obstacle shares this branch so that a Dialog stays rendered with visible set to false. The
  // early return also narrows the type, which is what allows texts to be indexed by obstacle
  // afterwards.
  if (!obstacle || obstacle === 'error') {
    return (
      <Dialog visible={!!obstacle} onClose={onClose} accessibilityLabel="Ops! Aconteceu um erro inesperado">
        <View style={styles.content}>
          <Text bold type="h4" align="center" role="heading">
            {'Ops! Aconteceu um erro \n inesperado'}
          </Text>
          <Text align="center">Para continuar, entre em contato com a gente pela Central de Ajuda Orby</Text>
          <Button text="Entendi" onPress={onClose} />
          <Link text="Abrir Central de Ajuda Orby" onPress={onHelp} textStyle={styles.help} />
        </View>
      </Dialog>
    );
  }
  const { title, registerStatusText, buttonText } = texts[obstacle];
  return (
    <Dialog visible hasHeader titleHeader={title} onClose={onClose}>
      <View style={styles.content}>
        <Text align="center">
          {'Para você ganhar '}
          <Text bold>{`${partner.currency} orby a cada R$ 1`}</Text>
          {` com a sua compra no parceiro ${partner.name}, é necessário que você ${registerStatusText} `}
          <Text bold>cadastro na Orby.</Text>
        </Text>
        <Button text={buttonText} iconRight iconSource="chevron-right" onPress={onRegister} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 16 },
  help: { textDecorationLine: 'underline' },
});
