import { buildingOf } from '../skeletons/effect/buildings';
import { Brush, n } from './Brush';
import { emblemOf } from './emblems';
import { landscape, pines, ridgeOf, wrinkles } from './landscape';
import { fill, gradient, line, type Picture } from './Picture';
import { Ink, mix } from './palette';

const LACQUERS = ['#8f3228', '#2f6553', '#35557a', '#5d4476', '#8a5a24', '#2d626d'];
const GROUP_LACQUERS = ['#a3301f', '#8a5a24', '#35557a', '#2f6553', '#5d4476'];
const MAP_PAPER = '#ece0c8';
const PALE_GOLD = '#f6e3ac';

const CHEVRON = 'M30 10L16 24L30 38';

const disc = (radius: number, paint: string, more = '') =>
  `<circle cx="64" cy="64" r="${radius}" fill="${paint}" ${more}/>`;

/** An emblem in gold with an inked outline, `size` wide around a point. */
export function gilded(emblem: string, x: number, y: number, size: number): string {
  const { body } = emblemOf(emblem, 0);
  return (
    `<defs>${gradient('gilt', '#fffaf0', PALE_GOLD, '#e0b863')}</defs>` +
    `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${(size / 512).toFixed(4)})">` +
    `<g color="${Ink.ink}" stroke="${Ink.ink}" stroke-width="34" stroke-linejoin="round" opacity=".7">${body}</g>` +
    `${body.replaceAll('currentColor', 'url(#gilt)')}</g>`
  );
}

/** The icon of a function: its emblem on a disc of lacquer with a golden rim. */
export function medallion(emblem: string, lacquer: string = new Brush(emblem).pick(LACQUERS)): Picture {
  return {
    width: 128,
    height: 128,
    body:
      `<defs>${gradient('rim', PALE_GOLD, Ink.gold, '#7d5a22')}` +
      `${gradient('face', mix(lacquer, Ink.paper, 0.25), lacquer, mix(lacquer, Ink.ink, 0.55))}</defs>` +
      `${disc(63, Ink.ink, 'opacity=".85"')}${disc(60, 'url(#rim)')}${disc(54, 'url(#face)', `stroke="${Ink.ink}" stroke-width="2"`)}` +
      `${disc(49, 'none', `stroke="${PALE_GOLD}" stroke-width="1" opacity=".35"`)}${gilded(emblem, 64, 62, 76)}`,
  };
}

/** "menu_2_lotus" is one of the second group, and bears its colour. */
export const groupedMedallion = (name: string): Picture =>
  medallion(name.slice('menu_2_'.length), GROUP_LACQUERS[Number(name['menu_'.length]) - 1]);

/** The card of an event in the swiper. */
export function poster(emblem: string): Picture {
  const lacquer = new Brush(emblem).pick(LACQUERS);
  const { width, height, body } = landscape(emblem, 336, 208);
  const whole = `M0 0H${width}V${height}H0Z`;
  return {
    width,
    height,
    body: `${body}${fill(whole, lacquer, 0.72)}${gilded(emblem, 262, 84, 116)}${line(whole, Ink.ink, 12)}${line(`M8 8H${width - 8}V${height - 8}H8Z`, Ink.gold, 4)}`,
  };
}

/** A building of the gameplay list as a still picture; its ground lies 40 above the lower edge. */
export function building(name: string): Picture {
  return { width: 288, height: 256, body: `<g transform="translate(144 216)">${buildingOf(name).svg}</g>` };
}

/** The lacquered beam that the bottom bar's entries stand on. */
function bottomBar(): Picture {
  const edge = 'M0 14H720';
  return {
    width: 720,
    height: 160,
    slice: [40, 8, 8, 8],
    body:
      `<defs>${gradient('wood', '#4a3527', '#2b211b', '#17120f')}</defs><path d="M0 12H720V160H0Z" fill="url(#wood)"/>` +
      `${line(edge, Ink.ink, 8)}${line(edge, Ink.gold, 3)}${line('M0 23H720', Ink.gold, 1, 0.35)}`,
  };
}

/** Ink that runs out upwards, or downwards, so that what stands at the screen's edge can be read on any landscape. */
function wash(isFromTop: boolean): Picture {
  const stops = [0, 0.5, 0.8, 0.92].map((opacity) => ['#1b1613', opacity] as const);
  return {
    width: 64,
    height: 256,
    body: `<defs>${gradient('w', ...(isFromTop ? stops.reverse() : stops))}</defs><rect width="64" height="256" fill="url(#w)"/>`,
  };
}

/** A dark tablet with golden corners, for a name. */
function tablet(): Picture {
  const shape = 'M16 3H144L157 16V40L144 53H16L3 40V16Z';
  return {
    width: 160,
    height: 56,
    slice: [20, 24, 20, 24],
    body: `${fill(shape, '#2b211b', 0.94)}${line(shape, Ink.ink, 5)}${line(shape, Ink.gold, 2)}`,
  };
}

/** A room with a moon gate that looks out on the hills, and a mat in the middle of its floor. */
function quietRoom(): Picture {
  const brush = new Brush('room');
  const gate = (radius: number, paint: string) => `<circle cx="360" cy="640" r="${radius}" fill="none" ${paint}/>`;
  const boards = Array.from({ length: 13 }, (_, i) => `M${i * 60} 940L${(i - 6) * 170 + 360} 1600`).join('');
  const lattice = Array.from({ length: 19 }, (_, i) => `M${i * 40} 0V290`).join('');
  const mat = (rx: number, paint: string) => `<ellipse cx="360" cy="1040" rx="${rx}" ry="${n(rx * 0.26)}" ${paint}/>`;
  return {
    width: 720,
    height: 1600,
    body:
      `<defs>${gradient('wall', '#8d7a5f', '#d9c7a4', '#bfa981')}${gradient('floor', '#6b4c33', '#3b2a1e', '#1d1511')}` +
      `<clipPath id="gate"><circle cx="360" cy="640" r="262"/></clipPath></defs><rect width="720" height="940" fill="url(#wall)"/>` +
      `<g clip-path="url(#gate)"><g transform="translate(80 300)">${landscape('view', 560, 640).body}</g></g>` +
      `${gate(272, `stroke="${Ink.ink}" stroke-width="30"`)}${gate(272, `stroke="${Ink.wood}" stroke-width="22"`)}${gate(261, `stroke="${Ink.gold}" stroke-width="2"`)}` +
      `${fill('M0 0H720V290H0Z', Ink.ink, 0.5)}${line(`${lattice}M0 210H720M0 250H720M0 170H720M0 130H720`, Ink.wood, 6)}` +
      `${fill('M0 284H720V320H0Z', '#3b2a1e')}${line('M0 316H720', Ink.gold, 2, 0.7)}` +
      `<path d="M0 940H720V1600H0Z" fill="url(#floor)"/>${line(boards, Ink.ink, 2, 0.35)}${fill('M0 924H720V944H0Z', '#3b2a1e')}` +
      `${mat(212, `fill="${Ink.ink}" opacity=".55"`)}${mat(196, `fill="#8f3228" stroke="${Ink.gold}" stroke-width="4"`)}` +
      `${mat(160, `fill="none" stroke="${Ink.gold}" stroke-width="2" opacity=".6"`)}${fill(brush.blob(360, 700, 330, 0.02), '#fff6dc', 0.06)}`,
  };
}

/** Ranges behind each other, and a trail that winds through them from building to building. */
function trailMap(): Picture {
  const [width, height] = [720, 2240];
  const brush = new Brush('trail');
  const ranges = Array.from({ length: 11 }, (_, i) => {
    const base = 270 + i * 200;
    const ridge = ridgeOf(brush, width, base, 210);
    const color = i % 2 ? '#53707f' : '#4f7468';
    return (
      fill(
        `M0 ${base + 160}${ridge.map(([x, y]) => `L${n(x)} ${n(y)}`).join('')}V${base + 160}Z`,
        `url(#range${i % 2})`,
      ) +
      wrinkles(brush, ridge, 210, color) +
      (i % 2 ? pines(brush, ridge, 0.5, mix(color, Ink.ink, 0.25)) : '')
    );
  });
  const stops = Array.from({ length: 10 }, (_, i) => [i % 2 ? 520 : 200, 390 + i * 176] as const);
  const trail = stops.map(([x, y], i) => (i ? `C360 ${y - 176} 360 ${y} ${x} ${y}` : `M${x} ${y}`)).join('');
  return {
    width,
    height,
    body:
      `<defs>${gradient('range0', ['#4f7468', 0.85], ['#9db29a', 0.5], [Ink.paper, 0])}${gradient('range1', ['#53707f', 0.8], ['#a9b8ae', 0.45], [Ink.paper, 0])}</defs>` +
      `<rect width="${width}" height="${height}" fill="${MAP_PAPER}"/>${ranges.join('')}${line(trail, '#f6eedb', 30, 0.8)}` +
      `<path d="${trail}" fill="none" stroke="${Ink.wood}" stroke-width="5" stroke-linecap="round" stroke-dasharray="2 16" opacity=".7"/>`,
  };
}

const dot = (color: string): Picture => ({ width: 128, height: 128, body: disc(60, Ink.ink) + disc(44, color) });

/** The parts of the main screen and its hubs, by name. */
export const MAIN_SCREEN: Readonly<Record<string, () => Picture>> = {
  main_bar: bottomBar,
  main_wash_top: () => wash(true),
  main_wash_bottom: () => wash(false),
  main_tablet: tablet,
  main_mask: () => ({ width: 64, height: 64, body: fill('M0 0H64V64H0Z', '#120e0c', 0.8) }),
  main_chevron: () => ({ width: 48, height: 48, body: line(CHEVRON, Ink.ink, 16) + line(CHEVRON, PALE_GOLD, 8) }),
  main_selected: () => ({
    width: 96,
    height: 120,
    body: `<defs>${gradient('lit', [Ink.gold, 0], [Ink.gold, 0.25], [Ink.cinnabar, 0.9])}</defs><rect width="96" height="120" rx="8" fill="url(#lit)"/>`,
  }),
  main_dot: () => dot(PALE_GOLD),
  main_dot_off: () => dot(Ink.fadedInk),
  main_alarm: () => ({
    width: 256,
    height: 256,
    body:
      `<defs><radialGradient id="a" r=".62"><stop offset=".35" stop-color="${Ink.cinnabar}" stop-opacity="0"/>` +
      `<stop offset="1" stop-color="${Ink.cinnabar}" stop-opacity=".95"/></radialGradient></defs><rect width="256" height="256" fill="url(#a)"/>`,
  }),
  main_paper: () => ({ width: 64, height: 64, body: fill('M0 0H64V64H0Z', MAP_PAPER) }),
  main_room: quietRoom,
  main_trail: trailMap,
  main_home: () => medallion('crossed-swords', Ink.cinnabar),
  main_more: () => medallion('tied-scroll', '#4a3527'),
  main_fold_left: () => medallion('asian-lantern', '#4a3527'),
  main_fold_right: () => medallion('present', '#4a3527'),
};
