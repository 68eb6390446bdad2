import { glyphs } from '../drawing';
import { family } from './family';
import { own } from './own';

export const ruIconList = { ...glyphs(family), ...glyphs(own) };
