import { Brush, n } from '../Brush';
import { fill, gradient, line, type Picture } from '../Picture';
import { Ink, mix } from '../palette';
import { times } from '../paths';

const GRASS = '#86a564';
const EARTH = '#d3bd8e';
const [WIDTH, HEIGHT] = [1640, 760];
/** Where the buildings of the scene stand, from the upper left. */
const YARDS = [
  [210, 250, 150],
  [620, 250, 230],
  [1060, 250, 150],
  [1430, 250, 150],
  [190, 620, 150],
  [560, 620, 140],
  [930, 620, 140],
  [1300, 620, 140],
] as const;

/** The guild's grounds: a meadow behind which hills and trees pass, with ways between the yards. */
function ground(): Picture {
  const brush = new Brush('guild ground');
  const ways = `M-20 440H${WIDTH + 20}${YARDS.map(([x, y]) => `M${x} ${y}V440`).join('')}`;
  const edge = `M0 110${times(14, (i) => `Q${60 + i * 120} ${n(brush.between(40, 84))} ${120 + i * 120} ${n(brush.between(84, 110))}`)}V${HEIGHT}H0Z`;
  const tufts = times(90, () => {
    const [x, y] = [brush.between(0, WIDTH), brush.between(150, HEIGHT)];
    return `M${n(x)} ${n(y)}l-5 -12M${n(x + 4)} ${n(y)}v-15M${n(x + 8)} ${n(y)}l5 -11`;
  });
  const yard = ([x, y, size]: readonly [number, number, number]) =>
    `<g transform="translate(${x} ${y}) scale(1 .3)">${fill(brush.blob(0, 0, size + 10, 0.06), mix(GRASS, Ink.ink, 0.3), 0.35)}${fill(brush.blob(0, 0, size, 0.06), EARTH)}</g>`;
  const body =
    `<defs>${gradient('grass', mix(GRASS, Ink.paper, 0.3), GRASS, mix(GRASS, Ink.ink, 0.12))}</defs>` +
    fill(edge, 'url(#grass)') +
    line(tufts, mix(GRASS, Ink.ink, 0.3), 2.4, 0.6) +
    line(ways, mix(GRASS, Ink.ink, 0.3), 78, 0.35) +
    line(ways, EARTH, 66) +
    line(ways, mix(EARTH, Ink.paper, 0.45), 36, 0.5) +
    YARDS.map(yard).join('');
  return { width: WIDTH, height: HEIGHT, body };
}

export default {
  guild_ground: ground,
  // The ribbons behind the names of the ranks, and the ranks' own signs.
  img_bpgl_chdb01: 'btn_green',
  img_bpgl_chdb03: 'btn_red',
  corps_img_rc_zhiwei01: 'badge_主',
  corps_img_rc_zhiwei02: 'badge_副',
  corps_img_rc_zhiwei03: 'badge_老',
  corps_img_rc_zhiwei04: 'badge_英',
};
