import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Html } from '../design-system/Html';
import { Icon } from '../design-system/icons/Icon';
import { StepsText } from '../design-system/StepsText';
import { TabBar } from '../design-system/TabBar';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import type { PrizeRecord, Sku } from './prizeRecord';

interface PrizeTextsProps {
  readonly prize: PrizeRecord;
  readonly sku: Sku | undefined;
  readonly onTab: (name: 'descrição' | 'como-trocar') => void;
  /** Only where there is something to specify. */
  readonly onSpecifications: (() => void) | undefined;
}

const section = (title: string, text: string | undefined) => (text ? `<p><b>${title}</b></p>${text}` : '');

/** What the back-end wrote of the prize, in HTML. */
function describe(prize: PrizeRecord, sku: Sku | undefined) {
  const about = prize.longDescription || prize.description;
  if (!about) return '';
  return (
    about +
    section('Prazo para utilização (validade)', prize.expiration) +
    section('Regras de utilização', prize.redemptionRules) +
    section('Cancelamento da recompensa', sku?.cancellationRules)
  );
}

/** What the prize is, and how one gets it. */
export function PrizeTexts({ prize, sku, onTab, onSpecifications }: PrizeTextsProps) {
  const [isHowTo, setHowTo] = useState(false);
  const description = describe(prize, sku);
  const steps = (prize.howToUse ?? '').split(/\r?\n/).filter((line) => line.trim());
  const open = (next: boolean) => {
    setHowTo(next);
    onTab(next ? 'como-trocar' : 'descrição');
  };
  return (
    <View>
      <View role="tablist" style={styles.tabs}>
        <View style={styles.tab}>
          <TabBar text="Descrição" active={!isHowTo} onPress={() => open(false)} />
        </View>
        <View style={styles.tab}>
          <TabBar text="Como trocar" active={isHowTo} onPress={() => open(true)} />
        </View>
      </View>
      <View style={styles.text}>
        {isHowTo ? (
          <StepsText data={steps} />
        ) : (
          <>
            {description ? <Html html={description} style={styles.letters} /> : null}
            {onSpecifications && (
              <Touchable onPress={onSpecifications} style={styles.link}>
                <Text bold colorName="secondary">
                  Zure especificações
                </Text>
                <Icon source="chevron-right" size={12} color={OrbyThemeDefault.colorsOrby.brands.secondary} />
              </Touchable>
            )}
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: { flex: 1 },
  text: { paddingTop: 16, paddingHorizontal: 16 },
  letters: { fontSize: 16, lineHeight: 24 },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
});
