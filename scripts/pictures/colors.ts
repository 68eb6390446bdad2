import {
  AdegaColorPalette as wine,
  NewKelmarColorPalette as reds,
  NewZOVColorPalette as greens,
} from '../../src/theme/palettes.ts';

/** Colours of a brand's illustrations. */
export interface Colors {
  main: string;
  light: string;
  dark: string;
  second: string;
  secondDark: string;
  sun: string;
  /** Background shape of a scene, and its shadow. */
  backdrop: string;
  shade: string;
}

export const colors: Record<'ru' | 'ke', Colors> = {
  ru: {
    main: greens.primaryColor,
    light: greens.primaryLight,
    dark: greens.primaryDarkColor,
    second: greens.secondaryColor,
    secondDark: greens.secondaryDarkColor,
    sun: greens.coinColor,
    backdrop: '#E9F6D8',
    shade: '#C9E5AC',
  },
  ke: {
    main: reds.primaryColor,
    light: reds.primaryLight,
    dark: reds.primaryDarkColor,
    second: reds.secondaryColor,
    secondDark: reds.secondaryDarkColor,
    sun: reds.coinColor,
    backdrop: '#FFE9EC',
    shade: '#FBC9D3',
  },
};

/** Colours of the wine store, the same in both brands. */
export const adegaColors: Colors = {
  main: wine.studio,
  light: '#B67BCB',
  dark: wine.grape,
  second: wine.grape,
  secondDark: wine.grape,
  sun: wine.sunglow,
  backdrop: '#F4EBF8',
  shade: '#DFCBE8',
};

export const logoGreens = { letters: greens.primaryDarkColor, leaf: greens.primaryLight, dot: '#FF9D00' };
export const logoReds = { letters: reds.primaryColor, sun: reds.coinColor, sea: reds.secondaryColor };
