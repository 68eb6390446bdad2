import type { Drawing } from './svg.ts';

const eyes = (x: number, y: number, apart: number) => `
<g fill="#2A1B12"><ellipse cx="${x - apart}" cy="${y}" rx="7" ry="8"/><ellipse cx="${x + apart}" cy="${y}" rx="7" ry="8"/></g>
<g fill="#fff"><circle cx="${x - apart + 2.5}" cy="${y - 3}" r="2.600"/><circle cx="${x + apart + 2.5}" cy="${y - 3}" r="2.600"/></g>
<path d="M${x - 13} ${y + 13}Q${x} ${y + 32} ${x + 13} ${y + 13}Z" fill="#2A1B12" stroke="#2A1B12" stroke-width="4" stroke-linejoin="round"/>`;

/** A happy tree on a small planet. */
export const tree = (): Drawing => ({
  width: 240,
  height: 240,
  body: `
<defs>
  <linearGradient id="crown" x1=".1" y1="0" x2=".7" y2="1"><stop stop-color="#A9DC5C"/><stop offset=".55" stop-color="#5DB347"/><stop offset="1" stop-color="#2F8F3A"/></linearGradient>
  <linearGradient id="trunk" x1="0" y1="0" x2="1" y2="0"><stop stop-color="#A8693D"/><stop offset="1" stop-color="#7A4524"/></linearGradient>
  <radialGradient id="sea" cx=".35" cy=".1" r="1"><stop stop-color="#5CC8F0"/><stop offset="1" stop-color="#1484BE"/></radialGradient>
  <clipPath id="planet"><circle cx="120" cy="268" r="94"/></clipPath>
</defs>
<circle cx="120" cy="268" r="94" fill="url(#sea)"/>
<g clip-path="url(#planet)" fill="#7CC64B">
  <path d="M62 168C92 160 148 160 178 172C190 190 168 206 146 202C130 200 122 212 104 208C80 204 50 190 62 168Z"/>
  <path d="M186 214c14-4 26 2 30 14v12h-40c-4-12 0-22 10-26ZM20 226c14-4 32 0 36 14H14Z"/>
</g>
<path d="M108 186C114 160 112 138 106 118h28C128 138 126 160 134 186Q121 192 108 186Z" fill="url(#trunk)"/>
<path d="M120 8C144 4 164 18 170 36C194 38 208 58 202 80C212 104 192 128 168 124C154 140 132 142 120 132C106 142 84 140 72 124C48 128 28 104 38 80C32 58 46 38 70 36C76 18 96 4 120 8Z" fill="url(#crown)"/>
<path d="M62 66C64 54 74 46 86 47M92 32C98 24 108 20 118 22" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".5"/>
${eyes(120, 78, 26)}
<g fill="#fff" opacity=".3"><ellipse cx="74" cy="96" rx="10" ry="7"/><ellipse cx="166" cy="96" rx="10" ry="7"/></g>
<g fill="#E8392B"><circle cx="58" cy="108" r="8"/><circle cx="184" cy="70" r="8"/><circle cx="146" cy="34" r="7"/></g>
<g fill="#fff" opacity=".5"><circle cx="55.500" cy="105" r="2.400"/><circle cx="181.500" cy="67" r="2.400"/><circle cx="144" cy="31.500" r="2"/></g>
`,
});

/** A cloth bag with a leaf on it, full of vegetables. */
export const ecoBag = (): Drawing => ({
  width: 240,
  height: 240,
  body: `
<defs>
  <linearGradient id="cloth" x1="0" y1="0" x2=".7" y2="1"><stop stop-color="#FFF3D9"/><stop offset="1" stop-color="#EBCB96"/></linearGradient>
  <linearGradient id="leaf" x1="0" y1="1" x2=".5" y2="0"><stop stop-color="#2F8F3A"/><stop offset="1" stop-color="#9BD250"/></linearGradient>
  <linearGradient id="bread" x1="0" y1="0" x2="1" y2="0"><stop stop-color="#F6C173"/><stop offset="1" stop-color="#D98C3A"/></linearGradient>
</defs>
<ellipse cx="120" cy="228" rx="86" ry="8" opacity=".12"/>
<path d="M86 96V62C86 18 154 18 154 62V96" fill="none" stroke="#C99B5C" stroke-width="10" stroke-linecap="round"/>
<path d="M84 104C66 84 58 60 66 36C88 48 98 76 98 104Z" fill="url(#leaf)"/>
<path d="M62 106C44 92 36 74 38 54C58 60 74 80 80 106Z" fill="url(#leaf)"/>
<path d="M86 100C82 80 76 62 70 48M68 102C60 88 52 76 44 64" stroke="#D5F0A8" stroke-width="3" fill="none" stroke-linecap="round"/>
<g transform="rotate(16 172 76)"><rect x="156" y="22" width="32" height="104" rx="16" fill="url(#bread)"/>
  <path d="M162 50l20-9M162 69l20-9M162 88l20-9" stroke="#FCE4BC" stroke-width="5.500" stroke-linecap="round"/></g>
<circle cx="124" cy="88" r="24" fill="#E8392B"/><path d="M112 78q7-9 18-8" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".45"/>
<path d="M36 98H204L216 214Q217 226 205 226H35Q23 226 24 214Z" fill="url(#cloth)"/>
<path d="M36 98H204L205.500 112H34.500Z" fill="#D9B27A"/>
<path d="M76 100V62C76 6 164 6 164 62V100" fill="none" stroke="#E2BC84" stroke-width="10" stroke-linecap="round"/>
<g fill="#B98A4C"><circle cx="76" cy="105" r="4"/><circle cx="164" cy="105" r="4"/></g>
<path d="M88 194C76 156 100 130 152 132C156 178 130 204 96 194Z" fill="url(#leaf)"/>
<path d="M82 208C92 184 108 166 130 152" stroke="#fff" stroke-width="5" fill="none" stroke-linecap="round"/>
`,
});

/** A good idea. */
export const lightbulb = (): Drawing => ({
  width: 96,
  height: 96,
  body: `
<defs><radialGradient id="glass" cx=".4" cy=".3" r=".8"><stop stop-color="#FFF2A8"/><stop offset=".6" stop-color="#FFD335"/><stop offset="1" stop-color="#FFB300"/></radialGradient></defs>
<path d="M48 12C66 12 78 25 78 41C78 51 73 57 68 62C64 66 62 69 62 73H34C34 69 32 66 28 62C23 57 18 51 18 41C18 25 30 12 48 12Z" fill="url(#glass)"/>
<path d="M41 72L39 50L48 56L57 50L55 72" fill="none" stroke="#E08E00" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M28 38C29 29 35 23 43 22" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".85"/>
<rect x="34" y="74" width="28" height="7" rx="3.500" fill="#8A97A6"/><rect x="37" y="83" width="22" height="7" rx="3.500" fill="#6B7886"/>
`,
});
