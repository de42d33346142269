import { fill } from '../art/Picture';
import { Ink, mix } from '../art/palette';
import { oval, times } from '../art/paths';
import * as built from './buildings';
import type { MapLook } from './MapLook';
import type { Panorama } from './Panorama';
import { bamboo, bareTree, bush, grass, pine, reeds, type Tones, tree, veiled, willow } from './plants';
import { dabs } from './strokes';

const VILLAGE: built.Masonry = { wall: '#efe4cb', roof: '#5f6b6c', wood: '#6b4a33', ink: '#3a3632', window: '#4c4038' };
const WATER_TOWN: built.Masonry = {
  wall: '#eef0ea',
  roof: '#3d4856',
  wood: '#54392f',
  ink: '#2f3640',
  window: '#f3c777',
};
const BORDER: built.Masonry = { wall: '#c98f58', roof: '#7c4a32', wood: '#5a3622', ink: '#55301f', window: '#3d2317' };
const TEMPLE: built.Masonry = { wall: '#e6d6b8', roof: '#3f5358', wood: '#9c3528', ink: '#33292a', window: '#f3c777' };

const PALACE: built.Masonry = { wall: '#f6f3ea', roof: '#c79a3e', wood: '#a8443a', ink: '#5c5660', window: '#f7dc9a' };

const BAMBOO: Tones = ['#2f5a43', '#4f8256', '#8db474'];
const PEACH: Tones = ['#d9808e', '#efa9b0', '#fbdad8'];
const WILLOW: Tones = ['#4f7f68', '#7aa878', '#b3cf92'];
const POPLAR: Tones = ['#b8671f', '#e09a2c', '#f6cd5c'];
const PLUM: Tones = ['#8f1f2a', '#c9303a', '#f0706c'];
const MAPLE: Tones = ['#8c2a1e', '#c8452a', '#ee8a3c'];
const BARK = '#43342d';

/** A building as it looks from afar. */
function far(look: built.Masonry, mist: string): built.Masonry {
  const { wall, roof, wood, ink, window } = look;
  const veil = (color: string) => mix(color, mist, 0.4);
  return { wall: veil(wall), roof: veil(roof), wood: veil(wood), ink: veil(ink), window: veil(window) };
}

const beside = (x: number, svg: string) => `<g transform="translate(${x} 0)">${svg}</g>`;

/** Several stalks from one root. */
const grove = ({ brush }: Panorama, tall: number, tones: Tones) =>
  times(4, (i) => beside(i * 26 - 40, bamboo(brush, tall * brush.between(0.7, 1), tones)));

const strewn = ({ brush }: Panorama, color: string) => fill(dabs(brush, [0, 0], [46, 10], 9, 8), color, 0.9);

const lotus = ({ brush }: Panorama) =>
  times(3, (i) => fill(oval(i * 34 - 30, brush.between(-9, 9), brush.between(16, 26), 7), brush.pick(WILLOW))) +
  fill('M0 -4Q-16 -10 -13 -22Q-5 -18 0 -28Q5 -18 13 -22Q16 -10 0 -4Z', PEACH[1]);

/** A spring morning among bamboo, outside a small town. */
const bambooRoad: MapLook = {
  sky: ['#9cc3c4', '#d5e3cf'],
  mist: '#f1eed8',
  disc: { color: '#fff6d6', radius: 44 },
  cloud: '#fffdf2',
  ranges: [
    { kind: 'pillar', count: 7, height: 420, color: '#9dbdb8', shade: '#86aaa9' },
    { kind: 'pillar', count: 6, height: 320, color: '#6d9f98', shade: '#4b7f80', moss: '#47756c' },
    { kind: 'hill', count: 4, height: 170, color: '#6f9f72', shade: '#4b7c5f', moss: '#3f6b50' },
  ],
  distant: [
    [1, () => built.pagoda(far(VILLAGE, '#f1eed8'), 5)],
    [4, () => built.house(far(VILLAGE, '#f1eed8'))],
    [9, ({ brush }) => tree(brush, 220, '#8c9484', veiled(brush.pick([BAMBOO, PEACH]), '#f1eed8', 0.4), 1, 2)],
  ],
  ground: ['#9ab574', '#4d7549'],
  road: { kind: 'trodden', color: '#cdb78a' },
  litter: [
    [46, ({ brush }) => grass(brush, brush.between(16, 34), brush.pick(BAMBOO))],
    [9, (panorama) => strewn(panorama, PEACH[2])],
    [4, ({ brush }) => built.rock(brush, 20, '#8d9488', '#c5c9b4')],
  ],
  roadside: [
    [4, (panorama) => grove(panorama, 430, veiled(BAMBOO, '#f1eed8', 0.45))],
    [1, () => built.house(VILLAGE) + beside(150, built.banner('酒', '#f1e6cc', Ink.cinnabar, VILLAGE))],
    [3, (panorama) => grove(panorama, 500, BAMBOO)],
    [2, ({ brush }) => tree(brush, 290, BARK, PEACH, 0.8)],
    [3, ({ brush }) => built.fence(brush, 6, '#8a6d45')],
    [4, ({ brush }) => built.rock(brush, brush.between(26, 46), '#8d9488', '#c5c9b4')],
    [6, ({ brush }) => bush(brush, 42, BAMBOO)],
    [30, ({ brush }) => grass(brush, 24, brush.pick(BAMBOO))],
  ],
  bank: '#274434',
  foreground: [
    [7, ({ brush }) => bush(brush, 100, ['#274434', '#2f5540', '#3c6848'])],
    [16, ({ brush }) => grass(brush, 130, '#274434', 9)],
  ],
};

/** White walls by a canal, in fine rain. */
const waterTown: MapLook = {
  sky: ['#6f8ba3', '#a9bcc6'],
  mist: '#dde5e2',
  disc: { color: '#fdf8e4', radius: 44, seas: '#c9d0cb' },
  cloud: '#e4ebec',
  ranges: [
    { kind: 'hill', count: 4, height: 330, color: '#93a9b8', shade: '#8199ad' },
    { kind: 'hill', count: 4, height: 230, color: '#6e8c9e', shade: '#567489', moss: '#55727f' },
    { kind: 'hill', count: 3, height: 120, color: '#5f8787', shade: '#466b72', moss: '#3f6363' },
  ],
  distant: [
    [1, () => built.pagoda(far(WATER_TOWN, '#dde5e2'), 7)],
    [8, ({ brush }) => built.house(far(WATER_TOWN, '#dde5e2'), brush.pick([1, 2]))],
    [2, () => built.bridge(far(WATER_TOWN, '#dde5e2'))],
    [3, () => built.boat(far(WATER_TOWN, '#dde5e2'))],
  ],
  ground: ['#9db8b8', '#35565f'],
  road: { kind: 'paved', color: '#939ea1' },
  water: '#5b8790',
  litter: [[9, lotus]],
  roadside: [
    [2, () => built.house(WATER_TOWN, 2)],
    [1, () => built.pavilion(WATER_TOWN)],
    [3, ({ brush }) => willow(brush, 400, BARK, WILLOW)],
    [3, () => built.balustrade(5, WATER_TOWN)],
    [4, (panorama) => built.lantern(panorama, WATER_TOWN)],
  ],
  bank: '#21383f',
  foreground: [[12, ({ brush }) => reeds(brush, 170, '#21383f', '#9fb3ae')]],
};

/** Dunes under a low sun. */
const desert: MapLook = {
  sky: ['#8a5a6a', '#e6935c'],
  mist: '#f8d9a0',
  disc: { color: '#fff0c2', radius: 84 },
  cloud: '#ffd9a6',
  ranges: [
    { kind: 'crag', count: 5, height: 290, color: '#cf8a6c', shade: '#a96a62' },
    { kind: 'dune', count: 3, height: 220, color: '#e5a25e', shade: '#a85e45' },
    { kind: 'dune', count: 3, height: 150, color: '#e3a04f', shade: '#9c5533' },
  ],
  distant: [
    [2, () => built.beacon(far(BORDER, '#f8d9a0'))],
    [5, ({ brush }) => bareTree(brush, 190, '#a8764e')],
  ],
  ground: ['#e2b26c', '#a5683a'],
  road: { kind: 'drifted', color: '#d6a262' },
  litter: [
    [12, ({ brush }) => grass(brush, 28, '#7f5a2c')],
    [6, ({ brush }) => built.rock(brush, 18, '#a06a44', '#e0b078')],
  ],
  roadside: [
    [1, () => built.beacon(BORDER)],
    [2, ({ brush }) => tree(brush, 330, '#55301f', POPLAR)],
    [3, ({ brush }) => bareTree(brush, 220, '#55301f')],
    [2, () => built.banner('镖', '#a5301f', '#f8e2b0', BORDER)],
    [6, ({ brush }) => built.rock(brush, brush.between(28, 74), '#a86c42', '#e6b678')],
    [12, ({ brush }) => grass(brush, 30, '#8a6430')],
  ],
  bank: '#55301f',
  foreground: [
    [5, ({ brush }) => built.rock(brush, 90, '#5e3623', '#80502f')],
    [9, ({ brush }) => grass(brush, 110, '#55301f')],
  ],
};

/** A pass under snow, where the plum blooms. */
const snowPass: MapLook = {
  sky: ['#41608c', '#8fadcc'],
  mist: '#dde7f0',
  disc: { color: '#fffdf2', radius: 42, seas: '#cfd8dc' },
  cloud: '#eef4fa',
  ranges: [
    { kind: 'crag', count: 5, height: 440, color: '#f4f8fc', shade: '#8ea6c8' },
    { kind: 'crag', count: 5, height: 310, color: '#e6eef8', shade: '#5f7ca8' },
    { kind: 'crag', count: 4, height: 190, color: '#93a9c4', shade: '#46608a', moss: '#f4f8fc' },
  ],
  distant: [
    [1, () => built.pagoda(far({ ...TEMPLE, roof: '#ffffff' }, '#dde7f0'), 5)],
    [16, ({ brush }) => pine(brush, 240, '#8a97a8', '#7f99a4', '#f1f6fa')],
  ],
  ground: ['#e9f0f7', '#8fa6c4'],
  road: { kind: 'drifted', color: '#b9c9de' },
  litter: [
    [9, ({ brush }) => grass(brush, 26, '#66708a', 5)],
    [6, ({ brush }) => built.rock(brush, 22, '#6b7890', '#ffffff')],
    [4, (panorama) => strewn(panorama, PLUM[1])],
  ],
  roadside: [
    [1, () => built.pavilion({ ...TEMPLE, roof: '#f1f6fa' })],
    [4, ({ brush }) => pine(brush, brush.between(300, 420), '#3a3540', '#2f4f52', '#f7fafd')],
    [3, ({ brush }) => tree(brush, 250, '#2f2a30', PLUM, 0.22)],
    [7, ({ brush }) => built.rock(brush, brush.between(26, 64), '#6b7890', '#ffffff')],
  ],
  bank: '#3c4d6c',
  foreground: [
    [6, ({ brush }) => built.rock(brush, 84, '#3c4d6c', '#c5d4e8')],
    [5, ({ brush }) => bareTree(brush, 160, '#2c3850')],
  ],
};

/** The terrace of a mountain temple in autumn, where duels are fought. */
const terrace: MapLook = {
  sky: ['#4d5578', '#d49a7c'],
  mist: '#f3d9b4',
  disc: { color: '#ffe9bd', radius: 58 },
  cloud: '#fbdcb8',
  ranges: [
    { kind: 'pillar', count: 7, height: 430, color: '#b4939a', shade: '#9a8094' },
    { kind: 'pillar', count: 5, height: 330, color: '#856f86', shade: '#5e5470', moss: '#6b4a58' },
    { kind: 'crag', count: 4, height: 190, color: '#7c5a5e', shade: '#4f3f50', moss: '#b5482e' },
  ],
  distant: [
    [2, () => built.pagoda(far(TEMPLE, '#f3d9b4'), 5)],
    [8, ({ brush }) => tree(brush, 220, '#9a7c6a', veiled(MAPLE, '#f3d9b4', 0.35), 1, 2)],
  ],
  ground: ['#a88a6a', '#4a3630'],
  road: { kind: 'paved', color: '#a3968a' },
  litter: [[22, (panorama) => strewn(panorama, panorama.brush.pick(MAPLE))]],
  roadside: [
    [4, ({ brush }) => tree(brush, 380, BARK, MAPLE)],
    [4, () => built.balustrade(6, TEMPLE)],
    [4, () => built.banner('武', Ink.cinnabar, '#f8e2b0', TEMPLE)],
  ],
  landmark:
    beside(-300, built.balustrade(3, TEMPLE) + built.banner('武', Ink.cinnabar, '#f8e2b0', TEMPLE)) +
    beside(300, built.balustrade(3, TEMPLE)) +
    beside(236, built.banner('侠', Ink.cinnabar, '#f8e2b0', TEMPLE)) +
    built.gateway(TEMPLE, '演武台'),
  bank: '#2f2226',
  foreground: [[9, ({ brush }) => bush(brush, 96, ['#2f2226', '#4a2422', '#6e2c22'])]],
};

/** By night, where the swords of dead masters stand. */
const swordTomb: MapLook = {
  sky: ['#0e1426', '#222f52'],
  mist: '#4c6484',
  disc: { color: '#eef4fb', radius: 66, seas: '#a9bcd6' },
  cloud: '#5d7498',
  hasStars: true,
  ranges: [
    { kind: 'crag', count: 6, height: 400, color: '#34466a', shade: '#263556' },
    { kind: 'pillar', count: 6, height: 310, color: '#253452', shade: '#18223c' },
    { kind: 'crag', count: 4, height: 170, color: '#1f2c46', shade: '#121a2e' },
  ],
  distant: [[11, ({ brush }) => built.buriedSword(brush, brush.between(240, 620), '#52698c', '#2a3a58')]],
  ground: ['#3d5068', '#1a2334'],
  road: { kind: 'trodden', color: '#5a677c' },
  litter: [
    [24, ({ brush }) => grass(brush, 28, '#4f7482')],
    [5, ({ brush }) => built.buriedSword(brush, 60, '#8fa6c0', '#141b2c')],
  ],
  roadside: [
    [3, ({ brush }) => bareTree(brush, 360, '#141b2c')],
    [7, ({ brush }) => built.rock(brush, brush.between(30, 70), '#34425c', '#6a80a0')],
    [
      12,
      (panorama) =>
        `<g transform="translate(0 -40)">${panorama.haze(54, 90, '#7fe0e6', 0.3)}</g>` +
        built.buriedSword(panorama.brush, panorama.brush.between(80, 190), '#b4cde2', '#141b2c'),
    ],
  ],
  bank: '#0f1524',
  foreground: [
    [6, ({ brush }) => built.buriedSword(brush, 170, '#1d2840', '#0f1524')],
    [14, ({ brush }) => grass(brush, 110, '#0f1524')],
  ],
};

/** Under a bleeding moon, where demons break into the world. */
const abyss: MapLook = {
  sky: ['#1c0a16', '#5c1a1e'],
  mist: '#a8432c',
  disc: { color: '#ff6a3c', radius: 92 },
  cloud: '#8c2c26',
  ranges: [
    { kind: 'crag', count: 6, height: 440, color: '#5a2026', shade: '#42161f' },
    { kind: 'pillar', count: 7, height: 330, color: '#3c141c', shade: '#270c15' },
    { kind: 'crag', count: 5, height: 180, color: '#2c1016', shade: '#1a0a10' },
  ],
  distant: [[7, ({ brush }) => built.buriedSword(brush, brush.between(200, 420), '#7a2c28', '#3a1218')]],
  ground: ['#5c2c28', '#1e0c12'],
  road: { kind: 'trodden', color: '#84402e' },
  litter: [[14, ({ brush }) => built.rock(brush, brush.between(10, 24), '#2c1218', '#e2662c')]],
  roadside: [
    [4, ({ brush }) => bareTree(brush, 380, '#170a0e')],
    [8, ({ brush }) => built.rock(brush, brush.between(40, 90), '#2c1218', '#c24a26')],
    [
      5,
      (panorama) =>
        `<g transform="translate(0 -30)">${panorama.haze(60, 80, '#ff7a3c', 0.4)}</g>` +
        built.buriedSword(panorama.brush, panorama.brush.between(90, 170), '#c9683c', '#170a0e'),
    ],
  ],
  bank: '#12070b',
  foreground: [[10, ({ brush }) => built.rock(brush, brush.between(50, 90), '#12070b', '#5c2018')]],
};

/** A way of white stone above the clouds, between palaces. */
const seaOfClouds: MapLook = {
  sky: ['#4f86b8', '#b5d6e8'],
  mist: '#fbf3e2',
  disc: { color: '#fff4cf', radius: 70 },
  cloud: '#ffffff',
  ranges: [
    { kind: 'pillar', count: 7, height: 380, color: '#a9c6d8', shade: '#8fb0c8' },
    { kind: 'pillar', count: 6, height: 330, color: '#7fa5ba', shade: '#5b83a0', moss: '#6b9a92' },
    { kind: 'pillar', count: 4, height: 210, color: '#8fb2bc', shade: '#6690a4', moss: '#5f9088' },
  ],
  distant: [
    [4, () => built.pagoda(far(PALACE, '#fbf3e2'), 5)],
    [4, () => built.house(far(PALACE, '#fbf3e2'), 2)],
    [14, (panorama) => panorama.haze(240, 60, '#ffffff', 0.9)],
  ],
  ground: ['#fdfbf4', '#b9cfe0'],
  road: { kind: 'paved', color: '#d3d3cc' },
  litter: [[22, (panorama) => panorama.haze(panorama.brush.between(120, 240), 26, '#ffffff', 0.9)]],
  roadside: [
    [1, () => built.pavilion(PALACE)],
    [2, () => built.house(PALACE, 2)],
    [3, ({ brush }) => pine(brush, brush.between(280, 380), '#4a4038', '#3f7a68', '#8fc0a0')],
    [5, () => built.balustrade(6, PALACE)],
    [12, (panorama) => panorama.haze(220, 46, '#ffffff', 0.85)],
  ],
  bank: '#c9d9e6',
  foreground: [[14, (panorama) => panorama.haze(panorama.brush.between(160, 260), 70, '#f4f8fb', 0.95)]],
};

/** By the id that chapters and battle types give. */
export const MAP_LOOKS: Readonly<Record<string, MapLook>> = {
  DJ: terrace,
  zhulin: bambooRoad,
  jiangnan: waterTown,
  damo: desert,
  xueling: snowPass,
  jianzhong: swordTomb,
  moyuan: abyss,
  yunhai: seaOfClouds,
};
