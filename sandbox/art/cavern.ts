import { MAP } from '../tables/cavern/cavern';
import { Brush } from './Brush';
import { chest } from './chests';
import { emblemAt, glow } from './dreams';
import { fill, gradient, inked, line, type Picture } from './Picture';
import { Ink, mix } from './palette';

const ROCK = '#3b3242';
const STONE = '#8f7d68';
const EMBER = '#ffb45a';
const CELL = { w: 100, h: 96 };

/** Teeth of rock from one edge: `isTop` has them hang down. */
function teeth(brush: Brush, color: string, y: number, length: number, isTop: boolean): string {
  const down = isTop ? 1 : -1;
  let path = `M-20 ${y - down * 400}L-20 ${y}`;
  for (let x = -20; x < 740; ) {
    const width = brush.between(36, 96);
    const tip = y + down * length * brush.between(0.25, 1);
    path += `Q${x + width * 0.36} ${(y + tip) / 2} ${x + width / 2} ${tip}Q${x + width * 0.64} ${(y + tip) / 2} ${x + width} ${y}`;
    x += width;
  }
  return fill(`${path}L740 ${y - down * 400}Z`, color);
}

export function cavernBackdrop(): Picture {
  const brush = new Brush('cavern');
  const body =
    `<defs>${gradient('v', '#15111c', '#33283a', '#4a3844', '#33283a', '#17121d')}</defs><rect width="720" height="1640" fill="url(#v)"/>` +
    glow('lamp', EMBER, [360, 300, 420, 260], 0).replace('<ellipse', '<ellipse opacity=".35"') +
    teeth(brush, mix(ROCK, '#8a6a5a', 0.3), 250, 120, true) +
    teeth(brush, ROCK, 190, 110, true) +
    teeth(brush, '#1d1724', 120, 90, true) +
    teeth(brush, mix(ROCK, '#8a6a5a', 0.2), 1370, 70, false) +
    teeth(brush, '#231b2a', 1450, 90, false);
  return { width: 720, height: 1640, body };
}

/** What shows where the slabs are gone. */
export function cavernFloor(): Picture {
  const brush = new Brush('cavern floor');
  const [width, height] = [720, MAP.rows * CELL.h + 24];
  const slabs: string[] = [fill(brush.box(2, 2, width - 4, height - 4, 24), '#211a24')];
  for (let at = 0; at < MAP.columns * MAP.rows; at++) {
    const [x, y] = [10 + (at % MAP.columns) * CELL.w, 12 + Math.floor(at / MAP.columns) * CELL.h];
    const tone = mix('#5e4e4a', '#77614f', brush.random());
    slabs.push(fill(brush.box(x + 2, y + 2, CELL.w - 4, CELL.h - 4, 8), tone));
    const [cx, cy] = [x + brush.between(20, 70), y + brush.between(20, 70)];
    slabs.push(line(`M${cx} ${cy}l${brush.between(-18, 18)} 10l${brush.between(-8, 14)} 9`, '#3a2f30', 2, 0.6));
  }
  return { width, height, body: slabs.join('') };
}

/** A slab that lies over a cell: plain, with moss, or with a sign cut into it. */
export function cavernCover(kind: number): Picture {
  const brush = new Brush(`cover ${kind}`);
  const signs = [
    line('M30 30l14 12l-6 14M66 60l8 -10', mix(STONE, Ink.ink, 0.5), 3, 0.7),
    [
      [22, 22, 15],
      [36, 15, 10],
      [80, 66, 12],
    ]
      .map(([x = 0, y = 0, r = 0]) => fill(brush.blob(x, y, r, 0.2), '#6c7a52', 0.75))
      .join(''),
    line(brush.ring(50, 42, 20, 3), mix(STONE, Ink.ink, 0.45), 2, 0.8) +
      line('M50 28V56M36 42H64', mix(STONE, Ink.ink, 0.45), 4, 0.8),
  ];
  const body =
    inked(brush.box(4, 8, 92, 84, 9), mix(STONE, Ink.ink, 0.55)) +
    inked(brush.box(4, 4, 92, 76, 9), STONE) +
    line('M14 10H84', mix(STONE, '#ffffff', 0.45), 3, 0.8) +
    (signs[kind - 1] ?? '');
  return { width: CELL.w, height: CELL.h, body };
}

export function cavernFog(): Picture {
  const puffs = [
    [68, 66, 66, 64],
    [44, 52, 42, 38],
    [92, 80, 42, 38],
  ].map((place, index) => glow(`f${index}`, index ? '#4b4a66' : '#1f1c2c', place, index ? 0 : 0.55));
  return { width: 136, height: 132, body: puffs.join('') };
}

export function cavernLock(): Picture {
  const links = (from: number, to: number) =>
    Array.from({ length: 7 }, (_, at) => {
      const [x, y] = [10 + at * 13.3, from + ((to - from) * at) / 6];
      return `<ellipse cx="${x}" cy="${y}" rx="8" ry="5" fill="none" stroke="${at % 2 ? '#b9a88c' : '#8d7c64'}" stroke-width="3.5" transform="rotate(${to > from ? 38 : -38} ${x} ${y})"/>`;
    }).join('');
  return { ...sized(links(12, 76) + links(76, 12) + emblemAt('padlock', 50, 44, 52)), height: CELL.h };
}

const sized = (body: string): Picture => ({ width: 100, height: 100, body });

export function cavernGlow(color: string): Picture {
  return { width: 140, height: 100, body: glow('g', color, [70, 60, 68, 38], 0) };
}

export function cavernDust(): Picture {
  const puffs = [
    [22, 26, 22, 13],
    [42, 18, 20, 14],
    [54, 28, 17, 11],
  ];
  return { width: 72, height: 40, body: puffs.map((place, at) => glow(`d${at}`, '#d8c6a8', place, 0.1)).join('') };
}

export const cavernThings = {
  cavern_chest: () => chest(4, 128),
  cavern_shrine: () =>
    thing(
      glow('s', '#7fe0b0', [64, 48, 60, 48], 0.1) +
        emblemAt('yin-yang', 64, 44, 60) +
        inked('M28 82H100L92 96H36Z', mix(STONE, '#ffffff', 0.2)) +
        inked('M42 96H86V112H42Z', STONE) +
        inked('M30 112H98V124H30Z', mix(STONE, Ink.ink, 0.25)),
    ),
  cavern_spring: () =>
    thing(
      glow('w', '#6fd0f0', [64, 60, 62, 52], 0) +
        inked('M10 78Q14 118 64 120Q114 118 118 78Z', STONE) +
        `<ellipse cx="64" cy="78" rx="54" ry="18" fill="#3f9fc4" stroke="${Ink.ink}" stroke-width="3"/>` +
        `<ellipse cx="64" cy="76" rx="34" ry="9" fill="#a6ecff"/>` +
        line('M64 74Q58 44 42 40M64 74Q66 36 64 26M64 74Q70 44 86 40', '#d8f7ff', 5, 0.9),
    ),
  cavern_censer: () =>
    thing(
      line('M60 62Q34 46 58 32Q84 18 56 4', '#e8dff5', 9, 0.55) +
        line('M72 62Q96 48 78 34Q62 24 80 10', '#cfc3e6', 7, 0.5) +
        inked('M36 104L28 122H40L48 104ZM92 104L100 122H88L80 104Z', '#8a6a35') +
        inked('M22 68H106Q104 108 64 110Q24 108 22 68Z', '#b58a42') +
        inked('M18 60H110V72H18Z', '#d3aa5c') +
        line('M40 88Q64 98 88 88', '#6e5226', 4),
    ),
  cavern_portal: () =>
    thing(
      glow('p', '#9d7be8', [64, 64, 64, 64], 0.2) +
        inked('M20 122V58Q22 12 64 10Q106 12 108 58V122H90V60Q88 32 64 30Q40 32 38 60V122Z', '#5a5068') +
        fill('M38 122V60Q40 32 64 30Q88 32 90 60V122Z', '#2a1a4a') +
        line('M64 78Q52 66 64 58Q82 54 80 80Q74 102 54 96Q38 80 52 56Q66 38 82 52', '#d9c4ff', 5, 0.95),
    ),
} satisfies Record<string, () => Picture>;

function thing(body: string): Picture {
  return { width: 128, height: 128, body };
}

/** Where a monster waits. */
export function cavernDen(): Picture {
  const { body } = cavernBackdrop();
  return {
    width: 560,
    height: 336,
    body: `<svg width="560" height="336" viewBox="0 110 720 432">${body}</svg>${fill('M0 300Q280 250 560 300V336H0Z', '#2a2130')}`,
  };
}
