/*
 * Builds complete HTML documents in the look of a brand. `page` looks up colour, font and store
 * name by the brand's key and fills them into a fixed template with inline styles. It escapes the
 * title but inserts the content unchanged, so callers pass finished HTML and put plain text
 * through `escape` themselves. The result is an `Answer` with status and content type, ready to be
 * returned by a handler.
 */
import type { Brand } from './data/brands.ts';
import { names } from './data/brands.ts';
import type { Answer } from './routes.ts';

/**
 * Reaches the styles through the `--brand` variable, which header, links and focused buttons
 * share.
 */
const colors = { ru: '#409A3C', ke: '#D20041' } as const;
export const fonts = { ru: 'Montserrat', ke: 'Roboto' } as const;

/**
 * The address contains only the weight, so weight 700 loads `/web/fontes/700.ttf` for either
 * brand, whatever the family is called.
 */
const face = (family: string, weight: number) =>
  `@font-face { font-family: ${family}; font-weight: ${weight}; src: url(/web/fontes/${weight}.ttf); }`;

/**
 * Works in a single pass, so the ampersand of a reference it has just written isn't escaped again.
 * Quotes are included, which makes the result fit for attribute values too.
 */
export const escape = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Returns a page of the brand's website with this HTML content. Inside the app it has no header. */
export const page = (brand: Brand, title: string, content: string, status = 200, isInApp = false): Answer => ({
  status,
  headers: { 'content-type': 'text/html; charset=utf-8' },
  body: `<!doctype html>
<html lang="pt-BR">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)} · ${names[brand].store}</title>
<style>
  ${face(fonts[brand], 400)}
  ${face(fonts[brand], 700)}
  :root { --brand: ${colors[brand]}; color-scheme: light; }
  * { box-sizing: border-box; }
  body { margin: 0; font: 16px/1.55 ${fonts[brand]}, system-ui, sans-serif; color: #2d2d34; background: #fff; }
  header { padding: 14px 20px; background: var(--brand); color: #fff; font-weight: 700; font-size: 18px; }
  main { max-width: 680px; margin: 0 auto; padding: ${isInApp ? '0 16px 32px' : '8px 20px 40px'}; }
  h1 { font-size: 24px; line-height: 1.25; margin: 20px 0 12px; }
  h2 { font-size: 18px; margin: 28px 0 4px; }
  p { margin: 8px 0; }
  a { color: var(--brand); }
  img { display: block; width: 100%; height: auto; margin: 14px 0; border-radius: 14px; }
  .button { display: flex; flex-direction: column; justify-content: center; min-height: 56px; margin: 12px 0;
    padding: 8px 16px; border: 1px solid #d5d5dc; border-radius: 12px; color: inherit; text-decoration: none; }
  .button:hover, .button:focus-visible { border-color: var(--brand); }
  small { color: #62626c; }
  table { width: 100%; border-collapse: collapse; }
  td { padding: 12px 8px 12px 0; border-top: 1px solid #e6e6ea; vertical-align: top; }
  iframe { width: 100%; height: 75vh; border: 0; }
</style>
${isInApp ? '' : `<header>${names[brand].store}</header>`}
<main>
<h1>${escape(title)}</h1>
${content}
</main>
</html>
`,
});
