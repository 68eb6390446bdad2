/*
 * Puts a heading above a list of picture cards and has a default for every prop, so it can be
 * rendered without any. The cards themselves are left to ImageDescriptionFlex, for which the
 * direction is translated into a position: "column" becomes "top", "row" becomes "left".
 */
import { StyleSheet, View } from 'react-native';

import { Images } from '../design-system/images/Images';
import { type ColorName, Text } from '../design-system/Text';
import type { TextType } from '../design-system/theme';
import { type DescriptionItem, ImageDescriptionFlex } from './ImageDescriptionFlex';

interface InfoAboutOrbyCardListProps {
  readonly title?: string;
  readonly type?: TextType;
  readonly colorName?: ColorName;
  /**
   * Only undefined falls back to the tips; an empty array shows the heading without cards.
   */
  readonly items?: readonly DescriptionItem[];
  /** "column" places the pictures above the texts, "row" beside them. */
  readonly direction?: 'column' | 'row';
}

/**
 * The descriptions double as React keys in the list, so they must differ. The first two end in a
 * zero-width space, which is invisible but counts when the whole string is compared.
 */
const tips: readonly DescriptionItem[] = [
  { SVG: Images.tipCart, description: 'Certifique-se no site do parceiro que o seu carrinho está vazio.\u200B' },
  { SVG: Images.tipCookies, description: 'Você precisa aceitar os cookies para identificarmos a sua compra.\u200B' },
  { SVG: Images.tipTotal, description: 'Os orby serão calculados a partir do valor total da compra, sem frete' },
  {
    SVG: Images.tipHistory,
    description: 'Os orby estarão na sua conta em até 45 dias. Acompanhe através do "histórico de atividades”',
  },
];

/** Tips for earning points with purchases in the partners' online stores. */
export const InfoAboutOrbyCardList = ({
  title = 'Informações importantes para garantir seus orby',
  type = 'h3',
  colorName = 'secondary',
  items = tips,
  direction = 'column',
}: InfoAboutOrbyCardListProps) => (
  <View style={styles.section}>
    <Text bold role="heading" type={type} colorName={colorName}>
      {title}
    </Text>
    <ImageDescriptionFlex data={items} position={direction === 'column' ? 'top' : 'left'} />
  </View>
);

const styles = StyleSheet.create({ section: { gap: 12 } });
