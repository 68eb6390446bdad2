/*
 * Shows up to three things in one block: the coupon code, a QR code and the support code. Parts
 * without a value are left out, but the heading and the closing separator are drawn regardless, so
 * callers omit the whole block when they have nothing to show. The copy state is handed in by the
 * page, and a failed copy is reported here, right below the code.
 */
import { StyleSheet, View } from 'react-native';

import type { useCopy } from '../../components/useCopy';
import { isStandalone } from '../../config/environments';
import { Button } from '../../design-system/Button';
import { Separator } from '../../design-system/Separator';
import { Text } from '../../design-system/Text';
import { OrbyThemeDefault } from '../../design-system/theme';
import { QRCode } from './QRCode';

const { backgrounds, brands } = OrbyThemeDefault.colorsOrby;

/**
 * Either code may be null or empty, which hides its part. The QR code needs a support code and
 * also a description that contains "Burgara" in exactly this spelling: "Vale Burgara" matches,
 * "BURGARA" doesn't.
 */
interface CodeBlockProps {
  /**
   * Caption above the coupon code; it isn't shown when that code is missing.
   */
  readonly label: string;
  /** Code that is shown at the partner's till. */
  readonly code: string | null | undefined;
  /** Code that the programme's support asks for. */
  readonly supportCode: string | null | undefined;
  /** Name of the prize. The partner "Burgara" scans the support code instead. */
  readonly description: string | null | undefined;
  /** Used in the standalone app only; embedded, codes can be selected. */
  readonly copying: ReturnType<typeof useCopy>;
}

/** Codes for collecting a prize. */
export const CodeBlock = ({ label, code, supportCode, description, copying }: CodeBlockProps) => (
  <>
    <View style={styles.block}>
      <Text bold type="h4" role="heading" colorName="secondary">
        Código do item / cupom
      </Text>
      {code ? (
        <View style={styles.ticket}>
          <Text type="body2" colorName="grey5">
            {label}
          </Text>
          {isStandalone ? (
            <Button
              text={code}
              buttonBackgroundColor="primaryLight"
              iconRight
              iconSource="copy"
              accessibilityLabel={`Copiar ${code}`}
              onPress={() => copying.copy(code)}
            />
          ) : (
            <Text bold selectable type="h2" colorName="primaryDark" style={styles.code}>
              {code}
            </Text>
          )}
          {copying.hasFailed && (
            <Text type="body2" colorName="errorDark" role="alert">
              Não foi possível copiar.
            </Text>
          )}
        </View>
      ) : null}
      {supportCode && description?.includes('Burgara') ? (
        <View style={styles.scanned}>
          <Text colorName="grey5">QRcode</Text>
          <QRCode content={supportCode} />
        </View>
      ) : null}
      {supportCode ? (
        <View>
          <Text type="body2" colorName="grey5">
            Código do suporte:
          </Text>
          <Text bold selectable colorName="primaryDark">
            {supportCode}
          </Text>
        </View>
      ) : null}
    </View>
    <Separator big />
  </>
);

const styles = StyleSheet.create({
  block: { gap: 16, paddingHorizontal: 16, paddingVertical: 24 },
  ticket: {
    padding: 16,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: brands.primary,
    borderRadius: 12,
    backgroundColor: backgrounds.sky,
  },
  code: { letterSpacing: 1 },
  scanned: { gap: 8 },
});
