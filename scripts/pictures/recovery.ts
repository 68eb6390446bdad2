import type { Colors } from './colors.ts';
import type { Drawing } from './svg.ts';

/** A grocery bag that brings a letter, and in it the key to the account. */
export const recovery = (c: Colors): Drawing => ({
  width: 420,
  height: 320,
  body: `
<defs>
  <linearGradient id="bag" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="${c.light}"/><stop offset=".8" stop-color="${c.main}"/></linearGradient>
  <linearGradient id="gold" x1="0" y1="0" x2=".7" y2="1"><stop stop-color="#FFE27A"/><stop offset=".6" stop-color="#FFC21F"/><stop offset="1" stop-color="#F5A300"/></linearGradient>
  <linearGradient id="paper" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#EDF1F5"/></linearGradient>
  <linearGradient id="leaves" x1="0" y1="1" x2=".4" y2="0"><stop stop-color="#2F8F3A"/><stop offset="1" stop-color="#9BD250"/></linearGradient>
</defs>
<path d="M30 200C8 108 94 20 216 16C350 12 436 92 410 196C392 268 310 294 212 294C112 294 46 268 30 200Z" fill="${c.backdrop}"/>
<ellipse cx="210" cy="296" rx="140" ry="13" fill="${c.shade}"/>
<path d="M70 88v18M61 97h18" stroke="${c.sun}" stroke-width="6" stroke-linecap="round"/>
<circle cx="112" cy="58" r="5" fill="${c.second}"/><circle cx="352" cy="232" r="5" fill="${c.second}"/>

<g transform="translate(10 6)">
  <path d="M120 124C106 92 94 72 72 62C74 92 86 112 108 132Z" fill="url(#leaves)"/>
  <path d="M134 124C120 88 124 56 144 34C162 60 162 94 148 124Z" fill="url(#leaves)"/>
  <path d="M141 122C139 98 141 76 143 54" stroke="#D5F0A8" stroke-width="3" stroke-linecap="round"/>
  <circle cx="182" cy="108" r="24" fill="#E03A2A"/><path d="M170 98q8-10 20-8" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".45"/>

  <path d="M130 268v16M196 268v16" stroke="${c.dark}" stroke-width="16"/>
  <path d="M108 292c0-13 10-17 22-17h8v17ZM218 292c0-13-10-17-22-17h-8v17Z" fill="#4B2E1C" stroke="#4B2E1C" stroke-width="4" stroke-linejoin="round"/>
  <path d="M240 214C262 216 280 206 290 186" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
  <path d="M228 116L246 128L252 256Q252 268 243 271L224 278Z" fill="${c.dark}"/>
  <path d="M86 116L96 110L106 116L116 110L126 116L136 110L146 116L156 110L166 116L176 110L186 116L196 110L206 116L216 110L228 116L234 264Q234 278 220 278H94Q80 278 80 264Z" fill="url(#bag)"/>
  <path d="M87 254H233" stroke="${c.dark}" stroke-width="3" opacity=".25"/>
  <path d="M88 206C68 212 58 226 56 242" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
  <circle cx="56" cy="244" r="11" fill="${c.light}"/>

  <g fill="#2A1B12"><ellipse cx="128" cy="182" rx="9" ry="10"/><ellipse cx="188" cy="182" rx="9" ry="10"/></g>
  <g fill="#fff"><circle cx="131.500" cy="178" r="3.400"/><circle cx="191.500" cy="178" r="3.400"/></g>
  <path d="M138 200Q158 230 178 200Z" fill="#2A1B12" stroke="#2A1B12" stroke-width="5" stroke-linejoin="round"/>
  <path d="M148 213Q158 205 168 213Q158 222 148 213Z" fill="#FF8080"/>
  <g fill="#fff" opacity=".3"><ellipse cx="108" cy="202" rx="11" ry="7.500"/><ellipse cx="208" cy="202" rx="11" ry="7.500"/></g>
</g>

<g transform="translate(310 138) rotate(8)">
  <path d="M-68-26L0-78L68-26Z" fill="${c.secondDark}"/>
  <rect x="-52" y="-92" width="104" height="110" rx="8" fill="url(#paper)" stroke="#DCE5EC" stroke-width="1.500"/>
  <g transform="translate(0 -58) rotate(-38)">
    <circle cx="-16" r="13" fill="none" stroke="url(#gold)" stroke-width="9"/>
    <path d="M-3 0H32M18 2V12M28 2V10" stroke="#FFB81C" stroke-width="8" stroke-linecap="round"/>
  </g>
  <path d="M-68-26L0 22L68-26V46Q68 56 58 56H-58Q-68 56-68 46Z" fill="${c.second}"/>
  <path d="M-65 52L-14 12M65 52L14 12" stroke="${c.secondDark}" stroke-width="4" stroke-linecap="round" opacity=".55"/>
</g>
<path d="M288 196a12 12 0 0 1 22-10l-4 16a12 12 0 0 1-18-6Z" fill="${c.light}"/>
`,
});
