import type { Feature } from '../routes.ts';
import { controls } from './controls.ts';
import { shell } from './shell.ts';
import { vendors } from './vendors.ts';

/** Every area of the back-end. */
export const features: readonly Feature[] = [controls, vendors, shell];
