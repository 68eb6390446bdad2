/*
 * Makes the vertical counterpart of each horizontal ribbon from the same names, texts and
 * backgrounds. `ZOVRibbon` forms the ribbon, and the words reach it as `content`, already turned
 * by `RibbonContent`.
 */
import { StyleSheet } from 'react-native';

import { ZOVRibbon } from '../layout/ZOVRibbon';
import { ribbonBackground, RibbonContent, type RibbonName } from './RibbonContent';

/** Ribbon with a folded tail at the left edge of a card, read from bottom to top. */
const tag = (name: RibbonName) =>
  function VerticalRibbon() {
    return (
      <ZOVRibbon
        color={undefined}
        isLeftAligned
        isVertical
        isLeftMinus={false}
        text=""
        contentStyle={undefined}
        containerStyle={[styles.tag, ribbonBackground(name)]}
        content={<RibbonContent name={name} isVertical />}
      />
    );
  };

/**
 * The factory runs once per ribbon, while the module loads. Called during a render, it would
 * create a new component type each time, and React would mount the ribbon anew.
 */
export const FidelityRibbon = tag('fidelity');
export const NurRibbon = tag('nur');
export const KillerRibbon = tag('killer');
export const SpecialForYouRibbon = tag('specialForYou');
export const OfferRibbon = tag('offer');
export const GoldenCardRibbon = tag('goldenCard');
export const WholeSaleRibbon = tag('wholeSale');
export const BlackFridayRibbon = tag('blackFriday');

const styles = StyleSheet.create({ tag: { top: 15, height: 88, width: 28, overflow: 'hidden' } });
