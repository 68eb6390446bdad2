/*
 * Gathers the sets of drawing functions into one lookup and wraps finished drawings in an SVG
 * document.
 */
import { cups } from './cups.ts';
import { devices } from './devices.ts';
import { dishes } from './dishes.ts';
import { fresh } from './fresh.ts';
import { household } from './household.ts';
import { packages } from './packages.ts';

/**
 * When two sets share a key, the later one wins.
 */
export const shapes = { ...packages, ...fresh, ...dishes, ...household, ...devices, ...cups } as const;

/**
 * Doubles the size, so the default is 400 by 400 for a view of 200. A `shown` of other proportions
 * gets stretched.
 */
export const frame = (content: string, width = 200, height = 200, shown = `0 0 ${width} ${height}`) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="${shown}" preserveAspectRatio="none">
  <defs><linearGradient id="round"><stop offset="0" stop-opacity=".2"/><stop offset=".18" stop-color="#fff" stop-opacity=".28"/>
  <stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-opacity=".22"/></linearGradient></defs>${content}</svg>`;
