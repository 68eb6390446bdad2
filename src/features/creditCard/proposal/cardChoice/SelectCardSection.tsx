/*
 * Lets the customer choose a variant by chip or swipe and a network by radio button, then passes
 * the choice on. Only the customer's own picks are kept as state. The effective variant, network
 * and card details are derived from these and the store on each render, so a pick that is no
 * longer offered gives way to a default. Chips, swiper, heading and details all read the derived
 * values and therefore stay in step.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVChip } from '@/components/forms/ZOVChip';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { useCardSettings } from '../cardSettings';
import type { NurProposalData } from '../NurProposalData';
import { firstVariant, networksOf, sortedVariants } from './cardChoices';
import { CardSwiper } from './CardSwiper';
import { ContentCard } from './ContentCard';
import { infoOf } from './infoCards';
import { NetworkChoice } from './NetworkChoice';
import { SelectCardFooter } from './SelectCardFooter';

interface Props {
  /**
   * `minIncome` is formatted text such as "1.000,00". It comes from infoOf with the same arguments
   * that ContentCard uses, so the customer continues with the amount on display.
   */
  readonly onContinue: (choice: Pick<NurProposalData, 'brand' | 'cardName' | 'minIncome'>) => void;
}

/** Selects a variant of the card and a network that offers it. */
export function SelectCardSection({ onContinue }: Props) {
  const { offeredVariants, brands, cardsInfo } = useAppSelector(({ nurOffer }) => nurOffer);
  const { footer } = useCardSettings();
  // Empty until the first pick. A chip stores the variant alone and so drops the network, while a
  // swipe keeps the network that was picked before.
  const [picked, setPicked] = useState<{ variant?: string; network?: string | undefined }>({});

  const variants = sortedVariants(offeredVariants, cardsInfo);
  // The pick counts while it is still offered, then comes the default of firstVariant. With
  // nothing offered this is an empty string, for which networksOf returns no networks.
  const variant = variants.find((name) => name === picked.variant) ?? firstVariant(variants) ?? '';
  // Say Mastercard offers only Internacional and was picked there. Swiping to Gold falls back to
  // Visa, but `picked.network` is still Mastercard, so swiping back selects Mastercard again.
  const networks = networksOf(brands, variant);
  // Not every network offers every variant.
  const network = networks.find((name) => name === picked.network) ?? networks[0] ?? '';
  // Undefined if the back-end sent no details for this pair. Minimum income and points then come
  // from the app's own table, and the fee stays empty.
  const card = cardsInfo.find((one) => one.variant === variant && one.creditBrand === network);

  return (
    <View>
      <View style={styles.choice}>
        <View style={styles.chips}>
          {variants.map((name) => {
            // Compares with the derived variant, so the default is marked before anything has been
            // picked.
            const isSelected = name === variant;
            return (
              <ZOVChip
                key={name}
                text={name}
                isSelected={isSelected}
                onPress={() => setPicked({ variant: name })}
                styles={{
                  content: [styles.chip, isSelected && styles.chosenChip],
                  text: [styles.chipText, isSelected && styles.chosenText],
                }}
              />
            );
          })}
        </View>
        <NetworkChoice
          networks={networks}
          chosen={network}
          onChoose={(name) => setPicked({ variant, network: name })}
        />
        <ZOVText
          v4
          semiBold
          center
          accessibilityRole="header"
          textKey="nur-card:pre-approved:card-name"
          textParams={{ brand: network, name: variant }}
          style={styles.name}
        />
      </View>
      <CardSwiper
        variants={variants}
        chosen={variants.indexOf(variant)}
        caption="nur-card:pre-approved:subject-approval"
        onSwipe={(at) => setPicked({ variant: variants[at]!, network: picked.network })}
      />
      <View style={styles.choice}>
        <ZOVButton
          large
          text="nur-card:pre-approved:request-card"
          onPress={() =>
            onContinue({ brand: network, cardName: variant, minIncome: infoOf(variant, card).minimuIncomeValue })
          }
          containerStyle={styles.button}
        />
        <ContentCard variant={variant} network={network} card={card} />
      </View>
      {footer && <SelectCardFooter {...footer} />}
    </View>
  );
}

/**
 * The negative margins of the heading and the button take back half of the 16 that the surrounding
 * block adds as gap or padding.
 */
const styles = createStyles({
  choice: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16, gap: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    height: 44,
    marginHorizontal: 0,
    paddingVertical: 0,
    paddingHorizontal: 18,
    borderColor: '$lightGrayV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  chosenChip: { borderColor: '$primaryColorV2Colors', backgroundColor: '$primaryColorV2Colors' },
  chipText: { color: '$graphiteV2Colors' },
  chosenText: { fontFamily: '$primaryFontSemiBoldV2Fonts', color: '$tertiaryFontColor' },
  name: { marginTop: 8, marginBottom: -8, fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  button: { margin: 0, marginTop: -8 },
});
