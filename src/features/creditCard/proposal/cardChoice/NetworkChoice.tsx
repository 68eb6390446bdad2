/*
 * Shows the networks as a group of radio buttons, each on its own card. It keeps no choice itself:
 * `chosen` comes from the parent, and a press only reports the name through onChoose, so the mark
 * moves once the parent passes the new value back.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ChoiceMark } from '@/components/forms/ChoiceMark';
import { spokenRadio } from '@/components/forms/spokenRadio';
import { ChoiceFrame } from '@/components/layout/ChoiceFrame';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { cardLogos } from '@/theme/cardLogos';
import { createStyles, styleText } from '@/theme/createStyles';

import { CHOICE } from '../textStyles';

interface Props {
  readonly networks: readonly string[];
  readonly chosen: string | undefined;
  readonly onChoose: (network: string) => void;
}

/**
 * A network that isn't listed here is still offered, by name only. The cast at the lookup merely
 * satisfies the compiler, and the result can be undefined, hence the check before Logo is drawn.
 */
const logos = { Visa: cardLogos.CartaoVisa, Mastercard: cardLogos.CartaoMastercard, Elo: cardLogos.ELO };

/** Networks that offer the selected variant. */
export function NetworkChoice({ networks, chosen, onChoose }: Props) {
  const hasLargeText = useHasLargeText();
  return (
    <View role="radiogroup" aria-label={getText('nur-card:pre-approved:network')} style={styles.row}>
      {networks.map((network) => {
        // The chosen network ignores presses, and its activeOpacity of 1 keeps it from fading as
        // if something had happened.
        const isChosen = network === chosen;
        const Logo = logos[network as keyof typeof logos];
        return (
          <ZOVCard key={network} base style={[styles.card, hasLargeText && styles.whole]}>
            <ZOVTouchable
              onPress={() => !isChosen && onChoose(network)}
              activeOpacity={isChosen ? 1 : undefined}
              {...spokenRadio(network, isChosen)}
              style={styles.inside}
            >
              <ChoiceMark checked={isChosen} color={styleText(CHOICE)} />
              <ZOVText v4 accessible={false} numberOfLines={1} textKey={network} style={styles.name} />
              {Logo && <Logo width={33} height={21} />}
            </ZOVTouchable>
            {isChosen && <ChoiceFrame style={styles.frame} />}
          </ZOVCard>
        );
      })}
    </View>
  );
}

/**
 * Two cards side by side need 160 + 8 + 160 = 328, and in a narrower row they wrap. With large
 * text each card takes a whole row, because the name is limited to one line.
 */
const styles = createStyles({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  card: { flexGrow: 1, flexBasis: 160, padding: 0 },
  whole: { flexBasis: '100%' },
  inside: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 56, paddingHorizontal: 10 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  frame: { borderColor: CHOICE },
});
