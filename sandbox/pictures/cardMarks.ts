import { letters, textWidth } from './lettering.ts';

const WIDTH = 120;
const HEIGHT = 80;
const FACE = 'montserrat';

/** Draws the name of a card's kind, for the card's background. */
export function drawCardMark(name: string) {
  const [word = name] = name.split(' ');
  const size = Math.min(44, (WIDTH / textWidth(word, 1, FACE)) * 0.98);
  const text = letters(word, WIDTH / 2, HEIGHT / 2 + size * 0.35, size, '#fff', FACE, true);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">${text}</svg>`;
}
