import { type Brush, n } from '../art/Brush';
import { fill, line } from '../art/Picture';
import { Ink, mix } from '../art/palette';
import { oval, type Point, polygon, rect, times } from '../art/paths';
import { brushWords } from '../art/words';
import type { Panorama } from './Panorama';
import { inked } from './strokes';

export interface Masonry {
  wall: string;
  roof: string;
  wood: string;
  /** The colour of the outlines. */
  ink: string;
  /** The colour of the windows. */
  window: string;
}

/** A roof with lifted eaves, whose lower edge lies at y. */
function roof(y: number, half: number, high: number, top: number, { roof: color, ink }: Masonry): string {
  const path =
    `M${-half} ${n(y - high * 0.3)}Q${n(-half * 0.62)} ${n(y - high * 0.16)} ${-top} ${y - high}H${top}` +
    `Q${n(half * 0.62)} ${n(y - high * 0.16)} ${half} ${n(y - high * 0.3)}Q${n(half * 0.86)} ${y + 3} ${n(half * 0.6)} ${y}H${n(-half * 0.6)}Q${n(-half * 0.86)} ${y + 3} ${-half} ${n(y - high * 0.3)}Z`;
  const rows = Math.round(half / 7);
  const tiles = times(rows + 1, (i) => {
    const side = (i / rows) * 2 - 1;
    return `M${n(side * top)} ${y - high + 4}Q${n(side * (top * 0.6 + half * 0.3))} ${n(y - high * 0.4)} ${n(side * half * 0.78)} ${y - 3}`;
  });
  const ridge = `M${-top - 9} ${y - high - 8}Q${-top} ${y - high} ${-top + 8} ${y - high}H${top - 8}Q${top} ${y - high} ${top + 9} ${y - high - 8}`;
  return inked(path, color, ink) + line(tiles, ink, 1, 0.35) + line(ridge, ink, 4);
}

function lattice(x: number, y: number, size: number, look: Masonry): string {
  const bars = times(
    3,
    (i) => `M${n(x + (size * (i + 1)) / 4)} ${y}v${size}M${x} ${n(y + (size * (i + 1)) / 4)}h${size}`,
  );
  return inked(rect(x, y, size, size), look.window, look.wood, 3) + line(bars, look.wood, 1.4);
}

export function house(look: Masonry, storeys = 1): string {
  const storey = (y: number, half: number, top: number) =>
    inked(rect(-half, y - 104, half * 2, 104), look.wall, look.ink) +
    fill(rect(-half, y - 104, half * 2, 20), look.ink, 0.16) +
    line(`M${-half} ${y}v-104M${half} ${y}v-104M-30 ${y}v-104M30 ${y}v-104`, look.wood, 5) +
    lattice(-half + 18, y - 74, 34, look) +
    lattice(half - 52, y - 74, 34, look) +
    roof(y - 98, half + 44, y === 0 && storeys > 1 ? 30 : 58, top, look);
  const door = inked(rect(-22, -76, 44, 76), mix(look.wood, look.ink, 0.4), look.ink) + line('M0 0v-76', look.ink, 1.5);
  const step = inked(rect(-124, -8, 248, 14), mix(look.wall, look.ink, 0.35), look.ink);
  return (storeys > 1 ? storey(-112, 92, 76) : '') + storey(0, 110, 94) + door + step;
}

export function pavilion(look: Masonry): string {
  const rail = `M-66 -40H66${times(9, (i) => `M${-60 + i * 15} -40v28`)}`;
  return (
    line(rail, look.wood, 3) +
    line('M-66 -10v-122M66 -10v-122M-28 -10v-122M28 -10v-122M-66 -118H66', look.wood, 7) +
    roof(-124, 122, 76, 5, look) +
    inked(oval(0, -212, 6, 9), Ink.gold, look.ink) +
    inked(rect(-92, -14, 184, 20), mix(look.wall, look.ink, 0.3), look.ink)
  );
}

export function pagoda(look: Masonry, tiers: number): string {
  const tier = (i: number) => {
    const [y, half] = [-(tiers - 1 - i) * 58, 22 + i * 5];
    const door = fill(rect(-6, y - 26, 12, 20), look.window);
    return (
      inked(rect(-half, y - 44, half * 2, 46), look.wall, look.ink) +
      door +
      roof(y - 36, half + 30, 24, i ? half - 6 : 3, look)
    );
  };
  return line(`M0 ${-tiers * 58}v-38`, look.ink, 4) + times(tiers, tier);
}

/** A gate of honour with words over its way. */
export function gateway(look: Masonry, words: string): string {
  const sideRoof = (x: number) => `<g transform="translate(${x} 0)">${roof(-176, 76, 34, 34, look)}</g>`;
  return (
    line('M-150 0v-176M150 0v-176M-72 0v-236M72 0v-236M-150 -152H150M-72 -224H72', look.wood, 13) +
    times(4, (i) => inked(rect([-163, -85, 59, 137][i], -30, 26, 36), mix(look.wall, look.ink, 0.4), look.ink)) +
    sideRoof(-122) +
    sideRoof(122) +
    inked(rect(-60, -214, 120, 48), look.ink, Ink.gold, 2.5) +
    `<g transform="translate(0 -178)">${brushWords(words, 34, Ink.gold)}</g>` +
    roof(-234, 128, 50, 70, look)
  );
}

export function bridge({ wall, ink }: Masonry): string {
  const deck = (lift: number) =>
    `M-190 ${-lift}Q-90 ${-lift - 24} -50 ${-lift - 78}Q0 ${-lift - 100} 50 ${-lift - 78}Q90 ${-lift - 24} 190 ${-lift}`;
  return (
    inked(`${deck(0)}H56A56 62 0 0 0 -56 0Z`, wall, ink) +
    line(deck(16), ink, 2.5, 0.8) +
    line('M66 0A66 72 0 0 0 -66 0', ink, 1.2, 0.5)
  );
}

export function boat({ roof: awning, ink }: Masonry): string {
  return (
    fill('M-34 -8Q-32 -40 0 -40Q30 -40 32 -8Z', awning) +
    fill('M-90 -22Q-50 -6 0 -8T92 -26Q66 8 0 6T-90 -22Z', ink) +
    line('M58 -16v-26M44 -58L86 12', ink, 3) +
    fill('M46 -42L58 -54L70 -42Z', ink)
  );
}

/** A tower of rammed earth, from which the border is watched. */
export function beacon({ wall, ink }: Masonry): string {
  const merlons = times(4, (i) => inked(rect(-56 + i * 30, -214, 21, 20), wall, ink));
  return (
    merlons +
    inked('M-82 4L-56 -196H56L82 4Z', wall, ink) +
    fill('M26 -196H56L82 4H38Z', ink, 0.2) +
    line(
      times(7, (i) => `M${-76 + i * 3} ${-22 - i * 24}h${50 + ((i * 37) % 70)}`),
      ink,
      1.2,
      0.35,
    ) +
    fill('M-20 4v-52a16 18 0 0 1 32 0v52ZM-10 -160h14v22h-14Z', ink, 0.8)
  );
}

/** A long flag on a pole, with one sign on it. */
export function banner(sign: string, cloth: string, letters: string, { wood, ink }: Masonry): string {
  const flag = 'M10 -262H72Q80 -220 72 -190T80 -128L64 -140L50 -120L36 -138L18 -124Q8 -160 14 -196T10 -262Z';
  return (
    line('M0 4V-284M-8 -264H80', wood, 5) +
    inked(flag, cloth, ink) +
    `<g transform="translate(44 -190)">${brushWords(sign, 48, letters)}</g>`
  );
}

export function lantern(panorama: Panorama, { wood, ink }: Masonry): string {
  return (
    line('M0 4V-186M-6 -176H44M36 -176v12', wood, 4) +
    `<g transform="translate(36 -144)">${panorama.haze(64, 64, '#ffc46a', 0.7)}</g>` +
    inked(oval(36, -144, 17, 20), '#d6492f', ink) +
    fill(oval(36, -144, 8, 17), '#ffb45c', 0.8) +
    line('M29 -164h14M29 -124h14M36 -124v18', Ink.gold, 3)
  );
}

export function fence(brush: Brush, posts: number, color: string): string {
  const half = posts * 13;
  const stakes = times(
    posts,
    (i) => `M${-half + i * 26 + 13} 2l${n(brush.between(-3, 3))} ${n(-brush.between(44, 60))}`,
  );
  return line(stakes, color, 4.5) + line(`M${-half} -18L${half} -16M${-half} -36L${half} -39`, color, 3);
}

export function balustrade(bays: number, { wall, ink }: Masonry): string {
  const stone = mix(wall, ink, 0.18);
  const left = -bays * 37.5;
  const post = (i: number) =>
    inked(rect(left + i * 75 - 6, -52, 12, 56), stone, ink, 1.2) + inked(oval(left + i * 75, -57, 6), stone, ink, 1.2);
  const panels = times(bays, (i) => rect(left + i * 75 + 14, -20, 47, 14));
  return (
    inked(rect(left, -42, bays * 75, 8) + rect(left, -26, bays * 75, 28), stone, ink, 1.2) +
    fill(panels, ink, 0.15) +
    times(bays + 1, post)
  );
}

/** `top` is the light or the snow that lies on it. */
export function rock(brush: Brush, wide: number, color: string, top: string): string {
  const outline = Array.from({ length: 8 }, (_, i): Point => {
    const [turn, far] = [Math.PI * (1 + i / 7), wide * brush.between(0.75, 1.1)];
    return [Math.cos(turn) * far, Math.sin(turn) * far * 0.8];
  });
  const middle: Point = [wide * brush.between(-0.1, 0.2), -wide * 0.4];
  const ink = mix(color, Ink.ink, 0.6);
  return (
    inked(polygon(outline), color, ink, 1.4) +
    fill(polygon([...outline.slice(4), [wide * 0.1, 0], middle]), ink, 0.35) +
    fill(polygon([...outline.slice(1, 5), middle]), top, 0.85)
  );
}

/** Thrust into the ground, a little aslant. */
export function buriedSword(brush: Brush, tall: number, steel: string, ink: string): string {
  const sword =
    inked('M-7 6V-70H7V6Z', steel, ink, 0.8) +
    fill('M0 6V-70H7V6Z', ink, 0.3) +
    inked('M-18 -76L0 -66L18 -76L0 -79ZM-3 -78v-20h6v20Z', mix(steel, ink, 0.55), ink, 0.8) +
    inked(oval(0, -101, 4.5), mix(steel, ink, 0.55), ink, 0.8);
  return `<g transform="rotate(${n(brush.between(-16, 16))}) scale(${n(tall / 100)})">${sword}</g>`;
}
