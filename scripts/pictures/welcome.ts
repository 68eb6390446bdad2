/*
 * Composes a scene of a waving bag between six foods taken from a shared set of goods. `food`
 * turns a name into placed markup, and `welcome` inserts the results as strings, so their position
 * in the template is their depth: two foods come before the bag and stand behind it, four come
 * after and stand in front. All the markup ends up in a single SVG, so the gradient ids in `defs`
 * are visible to the shapes as well and must not clash with ids of theirs.
 */
import { type GoodName, goods } from '../../sandbox/pictures/goods.ts';
import { shapes } from '../../sandbox/pictures/shapes.ts';
import type { Colors } from './colors.ts';
import { at, type Drawing } from './svg.ts';

/** One of the shop's foods without the words on its package, standing on `ground`. */
function food(name: GoodName, x: number, ground: number, size: number, turn = 0) {
  // A good is a tuple of shape key, colour and optional second colour; without the third, the
  // first colour serves for both. The cast gives all goods this one type so that the third place
  // can be read, but it checks nothing at run time.
  const [shape, color, second = color] = goods[name] as readonly [keyof typeof shapes, string, string?];
  // The placing treats a shape as art on a 200 by 200 square, so a `size` of 165 gives a scale of
  // 0.825.
  const scale = size / 200;
  // The turn is about 100, 100, the middle of that square, and happens before scaling, so tilting
  // a food does not shift its centre. A negative value leans it to the left, as with the -8 of
  // "abacate".
  const art = `<g transform="rotate(${turn} 100 100)">${shapes[shape](color, '', second)}</g>`;
  return at(x - size / 2, ground - size * 0.93, art, scale);
}

/** A grocery bag that waves, among the shopping. */
export const welcome = (c: Colors): Drawing => ({
  width: 640,
  height: 412,
  body: `
<defs>
  <linearGradient id="round"><stop stop-opacity=".2"/><stop offset=".18" stop-color="#fff" stop-opacity=".28"/><stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-opacity=".22"/></linearGradient>
  <linearGradient id="bag" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="${c.light}"/><stop offset=".8" stop-color="${c.main}"/></linearGradient>
  <linearGradient id="bread" x1="0" y1="0" x2="1" y2="0"><stop stop-color="#F6C173"/><stop offset="1" stop-color="#D98C3A"/></linearGradient>
  <linearGradient id="leaves" x1="0" y1="1" x2=".4" y2="0"><stop stop-color="#2F8F3A"/><stop offset="1" stop-color="#9BD250"/></linearGradient>
</defs>
<path d="M70 300C40 170 150 40 310 34C470 28 600 130 580 270C572 330 520 382 320 382C150 382 84 360 70 300Z" fill="${c.backdrop}"/>
<ellipse cx="320" cy="380" rx="272" ry="30" fill="${c.shade}"/>

${food('leite', 150, 372, 165)}
${food('mel', 492, 372, 150)}

<g transform="translate(112 8) scale(1.3)">
  <path d="M118 124C104 92 92 72 70 62C72 92 84 112 106 132Z" fill="url(#leaves)"/>
  <path d="M132 124C118 88 122 56 142 34C160 60 160 94 146 124Z" fill="url(#leaves)"/>
  <path d="M139 122C137 98 139 76 141 54" stroke="#D5F0A8" stroke-width="3" stroke-linecap="round"/>
  <g transform="rotate(17 206 90)"><rect x="186" y="28" width="35" height="120" rx="17" fill="url(#bread)"/>
    <path d="M193 58l21-9M193 78l21-9M193 98l21-9" stroke="#FCE4BC" stroke-width="5.500" stroke-linecap="round"/></g>
  <circle cx="170" cy="106" r="25" fill="#E03A2A"/><path d="M158 96q8-10 20-8" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".45"/>

  <path d="M130 268v16M196 268v16" stroke="${c.dark}" stroke-width="16"/>
  <path d="M108 292c0-13 10-17 22-17h8v17ZM218 292c0-13-10-17-22-17h-8v17Z" fill="#4B2E1C" stroke="#4B2E1C" stroke-width="4" stroke-linejoin="round"/>
  <path d="M242 190C270 182 282 160 282 136" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
  <path d="M228 116L246 128L252 256Q252 268 243 271L224 278Z" fill="${c.dark}"/>
  <path d="M86 116L96 110L106 116L116 110L126 116L136 110L146 116L156 110L166 116L176 110L186 116L196 110L206 116L216 110L228 116L234 264Q234 278 220 278H94Q80 278 80 264Z" fill="url(#bag)"/>
  <path d="M87 254H233" stroke="${c.dark}" stroke-width="3" opacity=".25"/>
  <path d="M88 206C66 210 54 222 50 240" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
  <g fill="none" stroke="${c.light}" stroke-width="8" stroke-linecap="round"><path d="M282 128V108M272 130L262 114M291 130L302 116"/></g><circle cx="282" cy="130" r="12" fill="${c.light}"/>
  <g stroke="${c.sun}" stroke-width="5" stroke-linecap="round" fill="none"><path d="M312 100q6 12 4 26M250 92q-7 8-7 18"/></g>

  <g fill="#2A1B12"><ellipse cx="128" cy="182" rx="9" ry="10"/><ellipse cx="188" cy="182" rx="9" ry="10"/></g>
  <g fill="#fff"><circle cx="131.500" cy="178" r="3.400"/><circle cx="191.500" cy="178" r="3.400"/></g>
  <path d="M138 200Q158 230 178 200Z" fill="#2A1B12" stroke="#2A1B12" stroke-width="5" stroke-linejoin="round"/>
  <path d="M148 213Q158 205 168 213Q158 222 148 213Z" fill="#FF8080"/>
  <g fill="#fff" opacity=".3"><ellipse cx="108" cy="202" rx="11" ry="7.500"/><ellipse cx="208" cy="202" rx="11" ry="7.500"/></g>
</g>

${food('laranja', 92, 386, 92)}
${food('abacate', 194, 390, 96, -8)}
${food('queijo', 436, 388, 108)}
${food('tomate', 552, 388, 84)}
`,
});
