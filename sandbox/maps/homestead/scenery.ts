import { Brush } from '../../art/Brush';
import { fill, line, type Picture } from '../../art/Picture';
import { Ink } from '../../art/palette';
import { oval, times } from '../../art/paths';
import * as built from '../buildings';
import { bamboo, bush, pine, reeds, type Tones, tree, willow } from '../plants';
import { inked } from '../strokes';

const BARK = '#4a3a32';
const LEAVES: Tones = ['#4c7a4c', '#6f9f58', '#a5c474'];
const PEACH: Tones = ['#d9808e', '#efa9b0', '#fbdad8'];
const MAPLE: Tones = ['#a5402a', '#d4632e', '#f2a04c'];
const WILLOW: Tones = ['#4f7f68', '#7aa878', '#b3cf92'];
const BAMBOO: Tones = ['#2f5a43', '#4f8256', '#8db474'];
const STONE: built.Masonry = { wall: '#c9c0ad', roof: '#5d6f6c', wood: '#9c3528', ink: '#3a3230', window: '#4c4038' };

type Draw = (brush: Brush) => string;
type Scenery = readonly [width: number, height: number, draw: Draw];

const shadow = (half: number) => fill(oval(0, 4, half, half * 0.2), Ink.ink, 0.18);

const lotus: Draw = (brush) =>
  times(7, (i) => {
    const [x, y, size] = [(i - 3) * 30 + brush.between(-8, 8), brush.between(-26, 6), brush.between(15, 26)];
    return fill(oval(x, y, size, size * 0.4), brush.pick(['#4f8a62', '#6ba572', '#82b87d']));
  }) +
  times(3, (i) => {
    const x = (i - 1) * 56;
    return `<g transform="translate(${x} ${i % 2 ? -26 : -12})">${fill('M0 0Q-18 -6 -20 -20Q-10 -18 -7 -12Q-8 -24 0 -32Q8 -24 7 -12Q10 -18 20 -20Q18 -6 0 0Z', '#f0a6b0')}${fill('M0 -2Q-7 -14 0 -27Q7 -14 0 -2Z', '#fbdad8')}</g>`;
  });

/** The bridge leads away from the viewer, over an arch that only its rails show. */
const bridge: Draw = () => {
  const deck = 'M-46 0Q-50 -60 -40 -112Q-38 -176 -34 -214H34Q38 -176 40 -112Q50 -60 46 0Z';
  const planks = times(17, (i) => {
    const [y, half] = [-8 - i * 12.4, 45 - i * 0.7];
    return `M${-half} ${y}Q0 ${y - 7} ${half} ${y}`;
  });
  const rail = (side: number) =>
    line(`M${side * 48} 4Q${side * 54} -84 ${side * 42} -138Q${side * 39} -200 ${side * 36} -238`, '#8b2c22', 7) +
    line(
      times(6, (i) => `M${side * (49 - i * 2.4)} ${4 - i * 42}v-30`),
      '#8b2c22',
      6,
    ) +
    line(`M${side * 48} -26Q${side * 54} -114 ${side * 42} -168Q${side * 39} -226 ${side * 36} -264`, '#b8493a', 7);
  return `<g transform="translate(0 -6) scale(1 .86)">${inked(deck, '#c39a66', Ink.ink, 2)}${line(planks, Ink.wood, 1.8, 0.6)}${rail(-1)}${rail(1)}</g>`;
};

/** What grows and stands between the houses, with its foot at (0, 0). */
const SCENERY: Readonly<Record<string, Scenery>> = {
  home_pine: [250, 300, (brush) => shadow(70) + pine(brush, 250, BARK, '#2f5b4c', '#5b8f6c')],
  home_pine_2: [240, 240, (brush) => shadow(56) + pine(brush, 196, BARK, '#35624e', '#6b9c72')],
  home_tree: [340, 290, (brush) => shadow(70) + tree(brush, 230, BARK, LEAVES)],
  home_peach: [340, 270, (brush) => shadow(64) + tree(brush, 200, BARK, PEACH)],
  home_maple: [400, 290, (brush) => shadow(68) + tree(brush, 220, BARK, MAPLE)],
  home_willow: [360, 280, (brush) => shadow(70) + willow(brush, 230, BARK, WILLOW)],
  home_bamboo: [
    330,
    300,
    (brush) =>
      shadow(70) +
      times(
        6,
        (i) =>
          `<g transform="translate(${i * 24 - 60} ${(i % 2) * 6})">${bamboo(brush, brush.between(170, 235), BAMBOO)}</g>`,
      ),
  ],
  home_bush: [120, 70, (brush) => shadow(46) + bush(brush, 42, LEAVES)],
  home_rock: [
    140,
    90,
    (brush) =>
      shadow(54) +
      built.rock(brush, 46, '#9a9484', '#d3cfbc') +
      `<g transform="translate(42 6)">${built.rock(brush, 20, '#9a9484', '#d3cfbc')}</g>`,
  ],
  home_reeds: [130, 120, (brush) => reeds(brush, 96, '#7f9a5c', '#e8dcb4')],
  home_lotus: [240, 80, lotus],
  home_bridge: [150, 260, bridge],
  home_boat: [220, 90, () => built.boat({ ...STONE, roof: '#b9924f', ink: '#5a3f2b' })],
};

const MARGIN = 16;

function drawScenery(name: string, [width, height, draw]: Scenery): Picture {
  return {
    width,
    height,
    body: `<g transform="translate(${width / 2} ${height - MARGIN})">${draw(new Brush(name))}</g>`,
  };
}

export const HOME_SCENERY = Object.fromEntries(
  Object.entries(SCENERY).map(([name, scenery]) => [name, () => drawScenery(name, scenery)]),
);
