import { stroke } from './controls';
import { gilded } from './mainScreen';
import { fill, gradient, line, type Picture } from './Picture';
import { Ink } from './palette';
import { brushWords } from './words';

const GOLD = ['#fffbe8', '#ffe08a', '#e09a2c'];
const ASH = ['#eef1f4', '#b4bec9', '#6f7c8c'];

/** One great sign, in metal with an edge of ink. */
function sign(text: string, metal: readonly string[]): Picture {
  const paint = gradient('metal', ...metal);
  const words = brushWords(text, 190, 'url(#metal)', '#24140e');
  return { width: 240, height: 240, body: `<defs>${paint}</defs><g transform="translate(120 186)">${words}</g>` };
}

/** Beams of light that fade towards their ends. */
function rays(): Picture {
  const beams = Array.from({ length: 20 }, (_, index) => {
    const half = index % 2 ? 12 : 26;
    return `<path d="M0 0L${-half} -256H${half}Z" transform="rotate(${index * 18})"/>`;
  });
  return {
    width: 512,
    height: 512,
    body:
      '<defs><radialGradient id="light" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="256">' +
      '<stop stop-color="#fff6d0"/><stop offset=".45" stop-color="#ffc95a" stop-opacity=".5"/>' +
      '<stop offset="1" stop-color="#ff9a2e" stop-opacity="0"/></radialGradient></defs>' +
      `<g transform="translate(256 256)" fill="url(#light)"><circle r="256" opacity=".55"/>${beams.join('')}</g>`,
  };
}

/** Dark lacquer across the screen, between two lines that run out at its sides. */
function band(rim: string): Picture {
  const across = (id: string, color: string, ends: number, middle: number) =>
    `<linearGradient id="${id}">${[ends, middle, middle, ends]
      .map((opacity, i) => `<stop offset="${[0, 0.25, 0.75, 1][i]}" stop-color="${color}" stop-opacity="${opacity}"/>`)
      .join('')}</linearGradient>`;
  return {
    width: 720,
    height: 96,
    slice: [16, 0, 16, 0],
    body:
      `<defs>${across('ground', '#1c1512', 0.55, 0.94)}${across('rim', rim, 0, 1)}</defs>` +
      `${fill('M0 2H720V94H0Z', 'url(#ground)')}${fill('M0 0H720V3H0ZM0 93H720V96H0Z', 'url(#rim)')}`,
  };
}

/** The lacquered plate that calls to the boss. */
function bossPlate(): Picture {
  const shape = 'M40 8H240L272 52L240 96H40L8 52Z';
  return {
    width: 280,
    height: 104,
    body:
      `<defs>${gradient('red', '#d9573f', Ink.cinnabar, '#6d1d16')}</defs>${line(shape, Ink.ink, 13)}` +
      `${fill(shape, 'url(#red)')}${line(shape, '#f0cf7a', 5)}${line('M46 18H234L259 52L234 86H46L21 52Z', '#f0cf7a', 1, 0.5)}`,
  };
}

/** The way from block to block, up to the boss of their group. */
function trail(): Picture {
  const way = 'M592 328H368C250 328 144 340 144 272S130 72 208 72S400 110 488 110';
  const steps = `<path d="${way}" fill="none" stroke="${Ink.cinnabar}" stroke-width="7" stroke-linecap="round" stroke-dasharray="2 18"/>`;
  return { width: 720, height: 400, body: `${line(way, Ink.ink, 34, 0.35)}${line(way, Ink.paper, 28, 0.9)}${steps}` };
}

/** What is shown around the battles of the main line, and after any battle. */
export const RESULTS: Readonly<Record<string, () => Picture>> = {
  result_sheng: () => sign('胜', GOLD),
  result_li: () => sign('利', GOLD),
  result_shi: () => sign('失', ASH),
  result_bai: () => sign('败', ASH),
  result_rays: rays,
  result_swords: () => ({ width: 320, height: 320, body: gilded('crossed-swords', 160, 160, 296) }),
  result_broken: () => ({ width: 320, height: 320, body: gilded('shattered-sword', 160, 160, 296) }),
  result_stroke_win: () => stroke('win', Ink.cinnabar, { width: 640, height: 136 }, Ink.gold),
  result_stroke_fail: () => stroke('fail', '#39465a', { width: 640, height: 136 }, '#8794a5'),
  result_band_win: () => band(Ink.gold),
  result_band_fail: () => band('#8794a5'),
  mainline_boss_plate: bossPlate,
  mainline_trail: trail,
};
