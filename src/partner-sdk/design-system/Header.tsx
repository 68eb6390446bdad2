/*
 * Lays out a bar whose side items are positioned absolutely, so that the title stays centred
 * whatever stands beside it. The centre title, or `ComponentLeft` when there is no such title, is
 * in the normal flow and can make the bar taller. Icons go through SlotButton, which finds their
 * default label in `controls` by icon name; Header reads the test IDs from the same table. Both
 * titles go through Title, which lifts the line limit when the phone's text is enlarged.
 */
import type { ComponentType, ReactNode } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';

import { useParams } from '../providers/ParamsProvider';
import { ValuePx } from '../utils/ValuePx';
import { IconButton } from './IconButton';
import { iconName, type IconSource } from './icons/Icon';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';

export interface IconSlot {
  iconSource: IconSource;
  onPress?: (() => void) | undefined;
  small?: boolean | undefined;
  disabled?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
  /** Required for icons that have no default label. */
  accessibilityLabel?: string | undefined;
}

/**
 * Other View props, such as `testID`, go to the bar itself. The unused props are taken out first,
 * so that they don't reach the View.
 */
export interface HeaderProps extends Omit<ViewProps, 'children'> {
  /**
   * Takes the same place as `iconLeft`, so a header should have only one of the two.
   */
  titleLeft?: string | undefined;
  titleCenter?: string | undefined;
  /** Unlimited while the phone's texts are enlarged. */
  numberOfTitleLines?: number | undefined;
  titleCenterStyle?: StyleProp<TextStyle>;
  iconLeft?: IconSlot | undefined;
  /** Shown beside the left icon. */
  secondComponentLeft?: (() => ReactNode) | undefined;
  /**
   * Shares the right edge with `componentRight` and with the second icon of `doubleIconRight`; use
   * one of the three at a time.
   */
  iconRight?: IconSlot | undefined;
  /**
   * `secondIcon` stands at the edge and `firstIcon` further in. Neither gets the hint or the test
   * ID that `iconRight` gets.
   */
  doubleIconRight?: { firstIcon: IconSlot; secondIcon: IconSlot } | undefined;
  /**
   * Rendered as an element, so it may use hooks, but it must keep its identity between renders or
   * it is mounted anew. `componentRight` and `secondComponentLeft` are plain functions, called
   * while the header renders.
   */
  ComponentLeft?: ComponentType | undefined;
  componentRight?: (() => ReactNode) | undefined;
  /** Unused, like `displacement` and `partnerName`. */
  children?: unknown;
  displacement?: unknown;
  partnerName?: unknown;
}

const backHint = `Voltar para a tela anterior [botão], ${Platform.OS === 'ios' ? 'toque duas vezes para ativar.' : ''}`;

interface Control {
  readonly label: string;
  readonly leftTestID?: string;
  readonly rightTestID?: string;
}
/**
 * Keyed by icon name; an icon that isn't listed has no default label. The label applies wherever
 * the icon stands, the test ID only on its own side: `times` is labelled "Fechar" on both sides,
 * but "btn Fechar" is used only on the right.
 */
const controls: Partial<Record<string, Control>> = {
  'chevron-left': { label: 'Voltar', leftTestID: 'btn Voltar' },
  times: { label: 'Fechar', rightTestID: 'btn Fechar' },
  search: { label: 'Pesquisar', rightTestID: 'btn PesquisaLupa' },
  bell: { label: 'Notificações' },
  'info-circle': { label: 'Informações' },
};

/** Top bar of a page or sheet. */
export function Header({
  titleLeft,
  titleCenter,
  numberOfTitleLines = 1,
  titleCenterStyle,
  iconLeft,
  secondComponentLeft,
  iconRight,
  doubleIconRight,
  ComponentLeft,
  componentRight,
  children: _children,
  displacement: _displacement,
  partnerName: _partnerName,
  style,
  ...others
}: HeaderProps) {
  const { partnerFriendlyName } = useParams();
  // Read out for the right icon and, as the label, for `componentRight`.
  const hostHint = `Você está acessando a Orby dentro do épi ${partnerFriendlyName}`;
  return (
    <View {...others} style={[styles.bar, style]}>
      {titleLeft ? (
        <View style={styles.left}>
          <Title>{titleLeft}</Title>
        </View>
      ) : null}
      {iconLeft && (
        <View style={styles.left}>
          <SlotButton
            {...iconLeft}
            accessibilityHint={backHint}
            testID={controls[iconName(iconLeft.iconSource)]?.leftTestID ?? ''}
          />
        </View>
      )}
      {iconLeft && secondComponentLeft && (
        <View
          accessible
          role="heading"
          aria-label="Orby, o ponto das grandes marcas, [título]"
          style={styles.besideIcon}
        >
          {secondComponentLeft()}
        </View>
      )}
      {titleCenter ? (
        <View style={[styles.middle, doubleIconRight && styles.narrowMiddle]}>
          <Title numberOfLines={numberOfTitleLines} style={titleCenterStyle}>
            {titleCenter}
          </Title>
        </View>
      ) : null}
      {iconRight && (
        <View style={styles.right}>
          <SlotButton
            {...iconRight}
            accessibilityHint={hostHint}
            testID={controls[iconName(iconRight.iconSource)]?.rightTestID ?? ''}
          />
        </View>
      )}
      {doubleIconRight && (
        <>
          <View style={styles.furtherIn}>
            <SlotButton {...doubleIconRight.firstIcon} />
          </View>
          <View style={styles.right}>
            <SlotButton {...doubleIconRight.secondIcon} />
          </View>
        </>
      )}
      {ComponentLeft && (
        <View style={titleCenter ? styles.left : styles.alone}>
          <ComponentLeft />
        </View>
      )}
      {componentRight && (
        <View accessible role="img" aria-label={hostHint} style={styles.right}>
          {componentRight()}
        </View>
      )}
    </View>
  );
}

interface TitleProps {
  readonly children: string;
  readonly numberOfLines?: number;
  readonly style?: StyleProp<TextStyle>;
}

/**
 * With a font scale above 1 the title may wrap freely, and the centred one then makes the bar
 * taller, as the bar has only a minimum height. At 1 or below, `numberOfLines` applies; without it
 * there is no limit.
 */
function Title({ style, numberOfLines, ...others }: TitleProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <Text
      {...others}
      numberOfLines={fontScale > 1 ? undefined : numberOfLines}
      role="heading"
      aria-level={1}
      type="h4"
      align="center"
      colorName="secondary"
      // Larger words don't fit between the buttons of narrow screens.
      maxFontSizeMultiplier={maxFontScale.word}
      style={[styles.title, style]}
    />
  );
}

interface SlotButtonProps extends IconSlot {
  readonly accessibilityHint?: string;
  readonly testID?: string;
}

/**
 * The holder sets the width, because IconButton fills its parent. The widths of 32 and 24 equal
 * IconButton's normal and small heights, which makes the pill a circle. A label given in the slot
 * wins over the one in `controls`.
 */
const SlotButton = ({ iconSource, small = false, accessibilityLabel, ...others }: SlotButtonProps) => (
  <View style={small ? styles.smallHolder : styles.holder}>
    <IconButton
      {...others}
      small={small}
      iconSource={iconSource}
      accessibilityLabel={accessibilityLabel ?? controls[iconName(iconSource)]?.label}
    />
  </View>
);

const SIDE = ValuePx(16);

/**
 * The title's paddings follow from the buttons' places. One button ends at 16 + 32 = 48, so a
 * padding of 56 leaves 8 free; with two, the inner one ends at 56 + 32 = 88, and 96 leaves 8
 * again. Change these numbers together.
 */
const styles = StyleSheet.create({
  bar: {
    width: '100%',
    minHeight: ValuePx(64),
    paddingVertical: ValuePx(4),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault,
  },
  left: { position: 'absolute', left: SIDE },
  // The bar grows with it.
  alone: { flexShrink: 1, marginHorizontal: SIDE },
  besideIcon: { position: 'absolute', left: ValuePx(40) },
  // The padding keeps the title clear of the buttons at both ends, which stay pressable below it.
  middle: { pointerEvents: 'box-none', flexShrink: 1, marginHorizontal: 'auto', paddingHorizontal: ValuePx(56) },
  narrowMiddle: { paddingHorizontal: ValuePx(96) },
  right: { position: 'absolute', right: SIDE },
  furtherIn: { position: 'absolute', right: ValuePx(56) },
  title: { maxWidth: ValuePx(250) },
  holder: { width: ValuePx(32) },
  smallHolder: { width: ValuePx(24) },
});
