import type { Fonts } from './loadFonts';

const weights = { Light: 300, Medium: 500, SemiBold: 600, ExtraBold: 800, Bold: 700, Black: 900 };

// expo-font would load all files at once, several megabytes; with these rules the browser loads only the fonts in use.
function rule(name: string, file: number | string) {
  // Without its weight the browser would embolden a bold font again.
  const weight = Object.entries(weights).find(([word]) => name.includes(`-${word}`))?.[1] ?? 400;
  const style = name.endsWith('Italic') ? 'italic' : 'normal';
  return `@font-face{font-family:"${name}";src:url("${file}");font-weight:${weight};font-style:${style};font-display:swap}`;
}

export function loadFonts(fonts: Fonts) {
  const id = `fonts ${Object.keys(fonts).join(' ')}`;
  if (!document.getElementById(id)) {
    const element = document.createElement('style');
    element.id = id;
    element.textContent = Object.entries(fonts)
      .map(([name, file]) => rule(name, file))
      .join('\n');
    document.head.append(element);
  }
  return Promise.resolve();
}
