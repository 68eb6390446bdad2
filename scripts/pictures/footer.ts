import type { Drawing } from './svg.ts';

/** A tab bar with a bump in the middle for a round button. Phones show the middle of its tablet width. */
export const footerBackground = (): Drawing => ({
  width: 768,
  height: 72,
  body: `
<defs><filter id="shadow" x="-5%" y="-50%" width="110%" height="200%"><feGaussianBlur stdDeviation="2.500"/></filter></defs>
<path id="bar" d="M0 20H332C346 20 350 15 356 10C372-1 396-1 412 10C418 15 422 20 436 20H768V72H0Z" filter="url(#shadow)" opacity=".16"/>
<path d="M0 20H332C346 20 350 15 356 10C372-1 396-1 412 10C418 15 422 20 436 20H768V72H0Z" fill="#fff"/>`,
});

export const lineIndicator = (): Drawing => ({
  width: 48,
  height: 3,
  body: '<path d="M0 0H48A3 3 0 0 1 45 3H3A3 3 0 0 1 0 0Z" fill="#4A4A4A"/>',
});
