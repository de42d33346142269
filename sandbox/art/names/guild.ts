import { HOME_SCENERY } from '../../maps/homestead/scenery';
import { dabs } from '../../maps/strokes';
import { Brush, n } from '../Brush';
import { roughEdge } from '../filters';
import { fill, gradient, line, type Picture } from '../Picture';
import { Ink, mix } from '../palette';
import { type Point, times } from '../paths';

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
/** What grows and lies between the yards. */
const BETWEEN: readonly (readonly [name: string, ...Point])[] = [
  ['home_bush', 384, 300],
  ['home_rock', 858, 316],
  ['home_bush', 1250, 292],
  ['home_bush', 60, 404],
  ['home_rock', 398, 560],
  ['home_bush', 746, 540],
  ['home_bush', 1118, 560],
  ['home_rock', 1482, 548],
  ['home_bush', 1560, 600],
];

/** From the way through the grounds to a yard, in a bend. */
const path = ([x, y]: readonly [number, number, number]) =>
  `M${x} ${y}C${x + 8} ${n(y + (440 - y) * 0.5)} ${x + 40} ${n(y + (440 - y) * 0.6)} ${x + 64} 442`;

/** The guild's grounds: a meadow behind which hills and trees pass, with ways between the yards. */
function ground(): Picture {
  const brush = new Brush('guild ground');
  const size = { width: WIDTH, height: HEIGHT };
  const ways = `M-20 432${times(5, (i) => `Q${90 + i * 340} ${i % 2 ? 412 : 462} ${n(150 + i * 340)} 440T${320 + i * 340} 436`)}${YARDS.map(path).join('')}`;
  const edge = `M0 110${times(14, (i) => `Q${60 + i * 120} ${n(brush.between(40, 84))} ${120 + i * 120} ${n(brush.between(84, 110))}`)}V${HEIGHT}H0Z`;
  const spot = (): Point => [brush.between(0, WIDTH), brush.between(170, HEIGHT)];
  const wash = (color: string) =>
    times(16, () => {
      const [x, y] = spot();
      return `<g transform="translate(${n(x)} ${n(y)}) scale(1 .4)">${fill(brush.blob(0, 0, brush.between(60, 150), 0.2), color, 0.25)}</g>`;
    });
  const tufts = times(110, () => {
    const [x, y] = spot();
    return `M${n(x)} ${n(y)}l-5 -12M${n(x + 4)} ${n(y)}v-15M${n(x + 8)} ${n(y)}l5 -11`;
  });
  const flowers = ['#f7ecc9', '#e9b6b0', '#f2d46f'].map((color) =>
    fill(
      times(14, () => dabs(brush, spot(), [40, 16], 7, 8)),
      color,
    ),
  );
  const yard = ([x, y, radius]: readonly [number, number, number]) =>
    `<g transform="translate(${x} ${y}) scale(1 .3)">${fill(brush.blob(0, 0, radius + 10, 0.06), mix(GRASS, Ink.ink, 0.3), 0.35)}${fill(brush.blob(0, 0, radius, 0.06), EARTH)}${fill(brush.blob(0, 0, radius - 40, 0.08), mix(EARTH, Ink.paper, 0.4), 0.6)}</g>`;
  const stones = YARDS.map(([x, y]) => dabs(brush, [x + 30, (y + 440) / 2], [44, 60], 14, 11)).join('');
  const between = BETWEEN.map(([name, x, y]) => {
    const { width, height, body } = HOME_SCENERY[name]?.() ?? { width: 0, height: 0, body: '' };
    return `<g transform="translate(${x - width / 2} ${y - height})">${body}</g>`;
  });
  const body =
    `<defs>${gradient('grass', mix(GRASS, Ink.paper, 0.3), GRASS, mix(GRASS, Ink.ink, 0.12))}${roughEdge('r', size, brush, 12, 0.02)}</defs>` +
    fill(edge, 'url(#grass)') +
    wash(mix(GRASS, '#e8e08c', 0.5)) +
    wash(mix(GRASS, Ink.jade, 0.5)) +
    line(tufts, mix(GRASS, Ink.ink, 0.3), 2.4, 0.6) +
    flowers.join('') +
    `<g filter="url(#r)">${line(ways, mix(GRASS, Ink.ink, 0.3), 70, 0.35)}${line(ways, EARTH, 58)}` +
    `${line(ways, mix(EARTH, Ink.paper, 0.45), 28, 0.5)}${YARDS.map(yard).join('')}</g>` +
    fill(stones, mix(EARTH, Ink.wood, 0.35), 0.45) +
    between.join('');
  return { ...size, body };
}

export default {
  // Without the moon that lay behind names and portraits.
  bg_battle_drill_yard: 'bg_stage_stars_blue',
  bg_battle_shrine_ruins: 'bg_stage_stars_purple',
  bg_battle_secret_tomb: 'bg_stage_stars_teal',
  guild_ground: ground,
  // The ribbons behind the names of the ranks, and the ranks' own signs.
  img_bpgl_chdb01: 'btn_green',
  img_bpgl_chdb03: 'btn_red',
  corps_img_rc_zhiwei01: 'badge_主',
  corps_img_rc_zhiwei02: 'badge_副',
  corps_img_rc_zhiwei03: 'badge_老',
  corps_img_rc_zhiwei04: 'badge_英',
};
