import settings from '#settings';

const font = settings.URL_RECEIPT_FONT && `@import url("${settings.URL_RECEIPT_FONT}");`;

/** Column widths are twelfths, on every screen. The page can't be zoomed, so its text must be large enough. */
export const receiptStyle = `${font}
  body { margin: 0; background: #fff; color: #222; font: 11px/1.5 Lato, Helvetica, Arial, sans-serif }
  main { width: 99%; margin: 0 auto; padding: 8px 0 24px }
  section { padding: 10px 0; border-bottom: 1px solid #333 }
  .row { display: flow-root }
  .row > div { float: left; margin: 0 2% }
  .c3 { width: 21%; text-align: right }
  .c4 { width: 29.33%; text-align: center }
  .c8 { width: 62.66% }
  .c9 { width: 71% }
  .c12 { width: 96% }
  .middle { text-align: center }
  .bold, b { font-weight: 700 }
  .items { line-height: 1.35 }
  .items .row { margin-bottom: 3px }
  .captions { font-size: 9.3px }
  .captions span { white-space: nowrap }
  .key { overflow-wrap: anywhere }
  img { width: 80% }`;
