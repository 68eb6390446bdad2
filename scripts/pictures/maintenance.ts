import type { Colors } from './colors.ts';
import type { Drawing } from './svg.ts';

/** A grocery bag in a hard hat, spanner in hand. */
export const maintenance = (c: Colors): Drawing => ({
  width: 312,
  height: 312,
  body: `
<defs>
  <linearGradient id="bag" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="${c.light}"/><stop offset=".8" stop-color="${c.main}"/></linearGradient>
  <linearGradient id="hat" x1="0" y1="0" x2=".7" y2="1"><stop stop-color="#FFE27A"/><stop offset=".6" stop-color="#FFC21F"/><stop offset="1" stop-color="#F5A300"/></linearGradient>
  <linearGradient id="steel" x1="0" y1="0" x2="1" y2="0"><stop stop-color="#E3EBF2"/><stop offset="1" stop-color="#94A8BA"/></linearGradient>
  <linearGradient id="bread" x1="0" y1="0" x2="1" y2="0"><stop stop-color="#F6C173"/><stop offset="1" stop-color="#D98C3A"/></linearGradient>
  <linearGradient id="leaves" x1="0" y1="1" x2=".4" y2="0"><stop stop-color="#2F8F3A"/><stop offset="1" stop-color="#9BD250"/></linearGradient>
</defs>
<path d="M30 152C24 84 84 22 160 20C242 18 298 78 294 154C290 238 236 286 156 286C80 286 36 228 30 152Z" fill="${c.backdrop}"/>
<ellipse cx="164" cy="290" rx="100" ry="11" fill="${c.shade}"/>

<g transform="translate(276 158) rotate(10) scale(1.15)" fill="${c.shade}">
  ${[0, 45, 90, 135].map((turn) => `<rect x="-4" y="-19" width="8" height="38" rx="3" transform="rotate(${turn})"/>`).join('')}
  <circle r="14"/><circle r="6" fill="${c.backdrop}"/>
</g>
<path d="M74 46v16M66 54h16" stroke="${c.sun}" stroke-width="6" stroke-linecap="round"/>
<circle cx="118" cy="36" r="4.500" fill="${c.second}"/>

<path d="M198 124C180 92 186 62 204 44C220 68 220 98 206 124Z" fill="url(#leaves)"/>
<path d="M206 122C204 100 205 80 204 60" stroke="#D5F0A8" stroke-width="3" stroke-linecap="round"/>
<g transform="rotate(17 230 90)"><rect x="213" y="38" width="33" height="110" rx="16" fill="url(#bread)"/>
  <path d="M219 66l20-9M219 85l20-9M219 104l20-9" stroke="#FCE4BC" stroke-width="5.500" stroke-linecap="round"/></g>

<path d="M130 270v16M196 270v16" stroke="${c.dark}" stroke-width="16"/>
<path d="M108 294c0-13 10-17 22-17h8v17ZM218 294c0-13-10-17-22-17h-8v17Z" fill="#4B2E1C" stroke="#4B2E1C" stroke-width="4" stroke-linejoin="round"/>

<path d="M240 192C268 196 276 222 246 236" fill="none" stroke="${c.dark}" stroke-width="14" stroke-linecap="round"/>
<path d="M228 116L246 128L252 258Q252 270 243 273L224 280Z" fill="${c.dark}"/>
<path d="M86 116L96 110L106 116L116 110L126 116L136 110L146 116L156 110L166 116L176 110L186 116L196 110L206 116L216 110L228 116L234 266Q234 280 220 280H94Q80 280 80 266Z" fill="url(#bag)"/>
<path d="M87 256H233" stroke="${c.dark}" stroke-width="3" opacity=".25"/>

<path d="M92 232C68 236 54 222 53 200" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
<g transform="translate(52 190) rotate(-9)">
  <rect x="-7" y="-52" width="14" height="76" rx="7" fill="url(#steel)"/>
  <path d="M-9-88A22 22 0 1 0 9-88V-70L0-63L-9-70Z" fill="url(#steel)" stroke="url(#steel)" stroke-width="2" stroke-linejoin="round"/>
</g>
<path d="M41 190a11.500 11.500 0 0 1 23 2a11.500 11.500 0 0 1-23 6Z" fill="${c.light}"/>

<g fill="#2A1B12"><ellipse cx="128" cy="190" rx="8.500" ry="9.500"/><ellipse cx="188" cy="190" rx="8.500" ry="9.500"/></g>
<g fill="#fff"><circle cx="131.500" cy="186.500" r="3.200"/><circle cx="191.500" cy="186.500" r="3.200"/></g>
<path d="M140 207Q158 232 176 207Z" fill="#2A1B12" stroke="#2A1B12" stroke-width="5" stroke-linejoin="round"/>
<path d="M149 218Q158 210 167 218Q158 226 149 218Z" fill="#FF8080"/>
<g fill="#fff" opacity=".3"><ellipse cx="109" cy="209" rx="11" ry="7.500"/><ellipse cx="207" cy="209" rx="11" ry="7.500"/></g>

<g transform="translate(132 126) rotate(-11)">
  <path d="M-56 4C-56-38-32-62 0-62S56-38 56 4Z" fill="url(#hat)"/>
  <path d="M-12-63.500q12-6 24 0V-12a12 12 0 0 1-24 0Z" fill="#FFE98F"/>
  <path d="M-42-12C-40-28-34-38-24-45" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none" opacity=".75"/>
  <rect x="-72" y="-4" width="144" height="20" rx="10" fill="#EE9A00"/>
  <rect x="-72" y="-6" width="144" height="15" rx="7.500" fill="#FFD047"/>
</g>
`,
});
