/*
 * Makes one component per ribbon name with a single factory: a box of fixed size, whose background
 * and content both come from `RibbonContent.tsx`. `VerticalRibbons.tsx` exports the same component
 * names, so the path of an import decides which direction is drawn.
 */
import { StyleSheet, View } from 'react-native';

import { ribbonBackground, RibbonContent, type RibbonName } from './RibbonContent';

/** Flat ribbon above the header of a promotion. */
const tag = (name: RibbonName) =>
  function HorizontalRibbon() {
    return (
      <View accessible style={[styles.tag, ribbonBackground(name)]}>
        <RibbonContent name={name} />
      </View>
    );
  };

export const FidelityRibbon = tag('fidelity');
export const NurRibbon = tag('nur');
export const KillerRibbon = tag('killer');
export const SpecialForYouRibbon = tag('specialForYou');
export const OfferRibbon = tag('offer');
export const GoldenCardRibbon = tag('goldenCard');
export const WholeSaleRibbon = tag('wholeSale');
export const BlackFridayRibbon = tag('blackFriday');

const styles = StyleSheet.create({
  tag: {
    width: 88,
    height: 28,
    marginTop: 15,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
