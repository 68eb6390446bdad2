import { glyphs } from '../drawing';
import { family } from './family';
import { logos } from './logos';
import { own } from './own';

export const ruIconList = { ...glyphs(family), ...glyphs(own), ...logos };
