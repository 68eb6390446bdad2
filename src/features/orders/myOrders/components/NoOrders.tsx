/*
 * Builds the pages that take the place of an order list. EmptyPage is the common base, with an
 * icon, a title and optional lines that scroll, followed by its children. The two sections fill it
 * with their own texts and add a Foot holding one button, whose action the caller supplies.
 * Nothing here reads the store: the caller decides which page fits.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { FootBar } from '@/components/layout/FootBar';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import type { StyleVariable } from '@/theme/styleVariables';

/**
 * What both sections take from their caller. They give iconName to EmptyPage and spread the rest
 * into Foot, so a field added here reaches Foot as well.
 */
interface Look {
  readonly iconName: IconName;
  readonly styleProps: {
    readonly buttonBackgroundColor: StyleVariable;
    readonly buttonStyle?: StyleProp<ViewStyle>;
    readonly buttonTitleStyle?: StyleProp<TextStyle>;
  };
  /**
   * Passed through to FootBar, which stands at the bottom of the page.
   */
  readonly isAboveTabBar?: boolean;
}

interface Props {
  readonly iconName: IconName;
  readonly title: string;
  /**
   * Each text key also serves as the React key of its line, so one page must not repeat a line.
   */
  readonly lines?: readonly string[];
  /**
   * Drawn after the scroll view, not inside it, so a footer stays in place while long text
   * scrolls.
   */
  readonly children?: ReactNode;
}

/** Shown instead of an empty list. */
export const EmptyPage = ({ iconName, title, lines = [], children }: Props) => (
  <>
    <ZOVScrollView contentContainerStyle={styles.page}>
      <ZOVIcon name={iconName} size={98} />
      <ZOVText v4 semiBold center accessibilityRole="header" textKey={title} style={styles.title} />
      {lines.map((line) => (
        <ZOVText key={line} v4 center textKey={line} style={styles.text} />
      ))}
    </ZOVScrollView>
    {children}
  </>
);

/**
 * The caller's buttonStyle comes last in the array and so overrides the shared button style, for
 * instance its width or margin.
 */
const Foot = ({
  text,
  onPress,
  styleProps,
  isAboveTabBar,
}: Omit<Look, 'iconName'> & { text: string; onPress: () => void }) => (
  <FootBar isAboveTabBar={isAboveTabBar}>
    <ZOVButton
      large
      color={styleProps.buttonBackgroundColor}
      text={text}
      onPress={onPress}
      containerStyle={[styles.button, styleProps.buttonStyle]}
      textStyle={styleProps.buttonTitleStyle}
    />
  </FootBar>
);

/** Shown to customers who have never ordered. */
export const NoOrderMadeSection = ({ iconName, onStart, ...look }: Look & { readonly onStart: () => void }) => (
  <EmptyPage
    iconName={iconName}
    title="productslistscreen:bought:noproducts:no-order"
    lines={[
      'productslistscreen:bought:noproducts:no-shopping-yet',
      'productslistscreen:bought:noproducts:explore-offers',
      'productslistscreen:bought:noproducts:cart-items',
    ]}
  >
    <Foot {...look} text="productslistscreen:bought:goback" onPress={onStart} />
  </EmptyPage>
);

/** Shown when a search has no results. */
export const NoOrderFoundSection = ({
  iconName,
  onClearFilters = () => {},
  ...look
}: Look & { readonly onClearFilters?: (() => void) | undefined }) => (
  <EmptyPage
    iconName={iconName}
    title="productslistscreen:bought:noproducts:we-are-sorry"
    lines={[
      'productslistscreen:bought:noproducts:no-order-found',
      'productslistscreen:bought:noproducts:with-typed-id',
    ]}
  >
    <Foot {...look} text="productslistscreen:bought:clear-filters" onPress={onClearFilters} />
  </EmptyPage>
);

/**
 * `flexGrow: 1` stretches short content to the height of the scroll view, which is what lets it be
 * centred; longer content grows past that and scrolls.
 */
const styles = createStyles({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  title: { marginTop: 24, marginBottom: 8, fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  text: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  button: { width: '100%', maxWidth: 568, alignSelf: 'center', margin: 0 },
});
