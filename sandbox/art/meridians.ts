import { Brush } from '#sandbox/art/Brush';
import { fill, line, type Picture } from './Picture';
import { Ink, mix, QUALITY_COLORS } from './palette';

const BREATH = '#ffd98a';

/** The right half of somebody who sits cross-legged, from the neck round to the ground. */
const HALF_BODY =
  'M0 130H22C24 160 40 168 86 180C128 190 138 226 148 280C156 322 176 368 206 428C250 446 268 484 250 520C228 560 120 566 0 562Z';
const FOLDS = 'M92 250C100 330 120 400 168 452M0 452C70 440 130 450 206 428M0 520C60 490 140 486 220 500M24 168L0 232';

/** A figure in meditation before a halo, dim enough for its acupoints to shine. */
function seatedFigure(): Picture {
  const body = mix(Ink.night, '#5d86a8', 0.35);
  const rim = mix(body, Ink.paper, 0.4);
  const half =
    line(HALF_BODY.replace('M0 130H22', 'M22 130').replace('Z', ''), rim, 5) +
    fill(HALF_BODY, body) +
    line(FOLDS, rim, 2, 0.5);
  const head = `<g fill="${body}" stroke="${rim}" stroke-width="2.5"><circle cy="30" r="20"/><ellipse cy="96" rx="48" ry="56"/></g>`;
  const halo = `<circle cy="300" r="292" fill="${Ink.night}" opacity=".72"/>${fill(new Brush('halo').ring(0, 300, 284, 9), Ink.gold, 0.6)}`;
  return {
    width: 600,
    height: 600,
    body: `<g transform="translate(300 0)">${halo}${half}<g transform="translate(.5 0) scale(-1 1)">${half}</g>${head}</g>`,
  };
}

function acupoint(color: string, isLit: boolean): Picture {
  const glow = isLit ? `<circle cx="40" cy="40" r="38" fill="${color}" opacity=".35"/>` : '';
  const light = `<radialGradient id="g" cx=".4" cy=".35"><stop stop-color="${mix(color, '#ffffff', isLit ? 0.85 : 0.15)}"/><stop offset="1" stop-color="${color}"/></radialGradient>`;
  const ball = `<circle cx="40" cy="40" r="26" fill="url(#g)" stroke="${isLit ? BREATH : Ink.deepPaper}" stroke-width="3"/>`;
  return { width: 80, height: 80, body: `<defs>${light}</defs>${glow}${ball}` };
}

const stretch = (body: string): Picture => ({ width: 64, height: 16, body });

/** The chart of the meridians. An acupoint takes a better colour with every level. */
export const MERIDIANS: Readonly<Record<string, () => Picture>> = {
  img_jingmai_figure: seatedFigure,
  img_jingmai_ring: () => ({ width: 104, height: 104, body: fill(new Brush('ring').ring(52, 52, 44, 9, 1), BREATH) }),
  img_jingmai_line01: () => stretch(line('M0 8H64', Ink.deepPaper, 3, 0.4)),
  img_jingmai_line02: () => stretch(line('M0 8H64', BREATH, 14, 0.3) + line('M0 8H64', BREATH, 5)),
  img_jingmai_xuewei07: () => acupoint('#4a4f5c', false),
  ...Object.fromEntries(
    QUALITY_COLORS.slice(1, 6).map((color, index) => [`img_jingmai_xuewei0${index + 2}`, () => acupoint(color, true)]),
  ),
};
