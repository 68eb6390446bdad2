import type { Texts } from '../../Texts';

export const myAddresses: Texts = {};
