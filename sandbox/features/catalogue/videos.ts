/*
 * Serves a web page that plays a product's film as a looping animation made of CSS and one drawn
 * picture. The route builds three scenes from the product's texts, and the style sheet shows them
 * in turn. The button covers the page and toggles the class "off", which pauses every animation.
 */
import { drawGood } from '../../pictures/goods.ts';
import { frame } from '../../pictures/shapes.ts';
import type { Feature } from '../../routes.ts';

/**
 * The timing is tied to three scenes: each shows for about a third of the 12 seconds, and the
 * delays of 4 and 8 seconds start the second and third. Another number of scenes needs new delays,
 * key frames and total time.
 */
const style = `
  html,body{margin:0;height:100%;background:#000;color:#fff;font:600 5vw/1.3 Montserrat,Roboto,Arial,sans-serif;overflow:hidden}
  .scene{position:absolute;inset:0;display:flex;align-items:center;justify-content:center;gap:4vw;background:radial-gradient(circle at 30% 40%,#4a545c,#10171c);opacity:0;animation:show 12s infinite}
  .scene svg{width:auto;height:62%;animation:grow 12s infinite}.scene p{max-width:44vw;margin:0}
  .scene:nth-child(2){animation-delay:4s}.scene:nth-child(3){animation-delay:8s}
  @keyframes show{0%,33%{opacity:1}36%,97%{opacity:0}100%{opacity:1}}@keyframes grow{0%{transform:scale(.9)}100%{transform:scale(1.25)}}
  button{position:absolute;inset:0;border:0;background:none;color:#fff;font-size:0}
  i{position:absolute;left:0;bottom:0;height:4px;width:100%;background:#ff5014;transform-origin:left;animation:run 12s linear infinite}@keyframes run{from{transform:scaleX(0)}}
  .off *{animation-play-state:paused}.off button{background:#0007;font-size:12vw}`;

/** The video service. The film of a product is a small animation that a press pauses. */
export const videos: Feature = ({ products }) => ({
  'GET /web/videos/embed/:id': ({ params }) => {
    const product = products.byId(params.id);
    if (!product) return { status: 404, headers: { 'content-type': 'text/plain' }, body: 'no such video' };
    // Without its fixed size the picture follows the style sheet, at 62% of the scene's height.
    const picture = frame(drawGood(product.picture)).replace(/ width="\d+" height="\d+"/, '');
    const texts = [
      product.name,
      product.details.about ?? product.shelf.about,
      'Peça pelo aplicativo e receba em casa.',
    ];
    const scenes = texts.map((text) => `<div class="scene">${picture}<p>${text}</p></div>`).join('');
    return {
      status: 200,
      headers: { 'content-type': 'text/html; charset=utf-8' },
      body: `<!doctype html><html lang="pt-BR"><meta name="viewport" content="width=device-width"><title>Vídeo</title><style>${style}</style>
        <body>${scenes}<i></i><button aria-label="Pausar ou continuar" onclick="document.body.classList.toggle('off')">▶</button></body></html>`,
    };
  },
});
