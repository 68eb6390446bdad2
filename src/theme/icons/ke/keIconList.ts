import { glyphs } from '../drawing';
import { family } from './family';
import { logos } from './logos';
import { own } from './own';

export const keIconList = { ...glyphs(family), ...glyphs(own), ...logos, brand: logos['brand-with-label'] };
