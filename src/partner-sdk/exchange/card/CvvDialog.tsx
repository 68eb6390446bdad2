/*
 * Shows a modal that tells the member to look for the three-digit code on the back of the card,
 * beside a small card drawn from plain views instead of an image. It holds no state of its own:
 * the parent decides through `visible` whether it appears, and both the button and the modal's
 * close action call the same `handleContinue`.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '../../design-system/Button';
import { ModalView } from '../../design-system/ModalView';
import { Text } from '../../design-system/Text';
import { OrbyThemeDefault } from '../../design-system/theme';

interface CvvDialogProps {
  readonly visible: boolean;
  /**
   * Can't tell a dismissal from a confirmation. The parent has to set `visible` to false in it,
   * since nothing in this component does so.
   */
  readonly handleContinue: () => void;
}

/** Explains where to find the security code. */
export const CvvDialog = ({ visible, handleContinue }: CvvDialogProps) => (
  <ModalView visible={visible} titleHeader="CVV" hasBackButton={false} onClose={handleContinue}>
    <View style={styles.row}>
      <Text style={styles.text}>O código de 3 dígitos está localizado no verso do seu cartão de crédito.</Text>
      <View aria-hidden style={styles.card}>
        <View style={styles.stripe} />
        <View style={styles.signature}>
          <Text bold type="cap1" style={styles.code}>
            123
          </Text>
        </View>
      </View>
    </View>
    <Button text="Entendi" buttonBackgroundColor="primaryLight" onPress={handleContinue} style={styles.button} />
  </ModalView>
);

/**
 * Evaluated once when the module loads. `CvvDialog` refers to `styles` above its definition, which
 * works because the function body doesn't run before a render.
 */
const { brands, greys } = OrbyThemeDefault.colorsOrby;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  text: { flex: 1 },
  card: { width: 112, height: 72, paddingTop: 10, borderRadius: 8, backgroundColor: brands.primary },
  stripe: { height: 14, backgroundColor: brands.secondary },
  signature: { alignItems: 'flex-end', margin: 8, paddingRight: 4, borderRadius: 2, backgroundColor: greys.white },
  code: { paddingHorizontal: 4, borderWidth: 2, borderRadius: 8, borderColor: brands.pink },
  button: { marginTop: 8 },
});
