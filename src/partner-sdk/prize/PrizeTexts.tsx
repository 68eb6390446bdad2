/*
 * Shows a prize's texts under two tabs, one with the HTML description and one with the steps of an
 * exchange. The active tab is local state, and the parent is told of each change through a
 * callback. The description and the steps are worked out anew on each render, so a newly chosen
 * SKU changes the cancellation rules at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TabRow } from '../components/TabRow';
import { Html } from '../design-system/Html';
import { Icon } from '../design-system/icons/Icon';
import { StepsText } from '../design-system/StepsText';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import type { PrizeRecord, Sku } from '../providers/prizeRecord';

/**
 * The keys are both the tab state and the names passed to `onTab`, which the detail page reports
 * as click labels. Renaming a key therefore changes what is reported.
 */
const tabs = { descrição: 'Descrição', 'como-trocar': 'Como trocar' };
type Tab = keyof typeof tabs;

interface PrizeTextsProps {
  readonly prize: PrizeRecord;
  readonly sku: Sku | undefined;
  readonly onTab: (name: Tab) => void;
  /** Undefined if there are no specifications. */
  readonly onSpecifications: (() => void) | undefined;
}

/**
 * Without a text the heading is dropped too, so no title stands alone.
 */
const section = (title: string, text: string | undefined) => (text ? `<p><b>${title}</b></p>${text}` : '');

/** Joins the texts from the back-end to one HTML text. */
function describe(prize: PrizeRecord, sku: Sku | undefined) {
  // An empty long description falls back to the short one. Without either, the result is empty and
  // the other sections are left out as well.
  const about = prize.longDescription || prize.description;
  if (!about) return '';
  return (
    about +
    section('Prazo para utilização (validade)', prize.expiration) +
    section('Regras de utilização', prize.redemptionRules) +
    section('Cancelamento da recompensa', sku?.cancellationRules)
  );
}

/** Tabs with the prize's description and the steps of an exchange. */
export function PrizeTexts({ prize, sku, onTab, onSpecifications }: PrizeTextsProps) {
  const [tab, setTab] = useState<Tab>('descrição');
  const description = describe(prize, sku);
  // Each non-blank line is a step, with Windows or Unix line ends. "Abra\r\n\r\nEscolha" gives two
  // steps, since the blank line between them is filtered out.
  const steps = (prize.howToUse ?? '').split(/\r?\n/).filter((line) => line.trim());
  const open = (next: Tab) => {
    setTab(next);
    onTab(next);
  };
  return (
    <View>
      <TabRow tabs={tabs} active={tab} onChange={open} />
      <View style={styles.text}>
        {tab === 'como-trocar' ? (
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
  text: { paddingTop: 16, paddingHorizontal: 16 },
  letters: { fontSize: 16, lineHeight: 24 },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
});
