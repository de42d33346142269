import { n } from './Brush';
import { fill, line, type Picture } from './Picture';
import { Ink, mix } from './palette';
import { oval, type Point, times } from './paths';

const NIGHT = '#2a1f4d';
const DEEP = '#1b1536';
const GOLD = '#e9c66b';

/** A point on a circle around the middle; 0 degrees is the top, clockwise. */
const at = (middle: number, radius: number, degrees: number): Point => {
  const radians = (degrees * Math.PI) / 180;
  return [n(middle + radius * Math.sin(radians)), n(middle - radius * Math.cos(radians))];
};

const square = (size: number, body: string): Picture => ({ width: size, height: size, body });

/** Sectors between two radii; the middle of the first is at the top. */
function sectors(middle: number, count: number, inner: number, outer: number, colors: readonly string[]): string {
  const step = 360 / count;
  return times(count, (i) => {
    const [from, to] = [(i - 0.5) * step, (i + 0.5) * step];
    const shape = `M${at(middle, inner, from)}L${at(middle, outer, from)}A${outer} ${outer} 0 0 1 ${at(middle, outer, to)}L${at(middle, inner, to)}A${inner} ${inner} 0 0 0 ${at(middle, inner, from)}Z`;
    return fill(shape, colors[i % colors.length] ?? NIGHT) + line(shape, GOLD, 2, 0.7);
  });
}

/** Ten houses of the sky in a ring of bronze. */
export function outerRing(): Picture {
  const studs = times(40, (i) => fill(oval(...at(304, 296, i * 9), i % 4 ? 2.5 : 5), i % 4 ? GOLD : '#fff3c8'));
  return square(
    608,
    fill(oval(304, 304, 303), Ink.ink) +
      fill(oval(304, 304, 300), '#6d4a22') +
      line(oval(304, 304, 289), GOLD, 3) +
      sectors(304, 10, 204, 288, [NIGHT, mix(NIGHT, '#7b5bc4', 0.35)]) +
      studs,
  );
}

const TRIGRAMS = [0b111, 0b110, 0b101, 0b100, 0b000, 0b001, 0b010, 0b011];

/** The eight trigrams on a band of gold. */
export function heavenRing(): Picture {
  const trigrams = TRIGRAMS.map((lines, i) => {
    const bars = times(3, (bar) => {
      const y = -9 + bar * 8;
      return lines & (1 << bar) ? `M-17 ${y}H17` : `M-17 ${y}H-4M4 ${y}H17`;
    });
    const [x, y] = at(206, 190, i * 45);
    return `<g transform="translate(${x} ${y}) rotate(${i * 45})">${line(bars, '#3b2409', 4.5)}</g>`;
  });
  const marks = times(8, (i) => fill(oval(...at(206, 190, i * 45 + 22.5), 5), '#8c2f25'));
  return square(
    412,
    fill(oval(206, 206, 205), Ink.ink) +
      fill(oval(206, 206, 202), GOLD) +
      fill(oval(206, 206, 198), mix(GOLD, '#b9822e', 0.45)) +
      trigrams.join('') +
      marks,
  );
}

export function innerRing(): Picture {
  return square(
    352,
    fill(oval(176, 176, 175), Ink.ink) +
      sectors(176, 8, 40, 171, ['#3c3470', DEEP]) +
      line(oval(176, 176, 172), GOLD, 3),
  );
}

/** Black and white that hold each other. */
export function hub(): Picture {
  const half = 'M52 8A44 44 0 0 1 52 96A22 22 0 0 1 52 52A22 22 0 0 0 52 8Z';
  return square(
    104,
    fill(oval(52, 52, 51), Ink.ink) +
      fill(oval(52, 52, 48), GOLD) +
      fill(oval(52, 52, 44), '#f8f0dc') +
      fill(half, '#1d1a26') +
      fill(oval(52, 30, 7), '#1d1a26') +
      fill(oval(52, 74, 7), '#f8f0dc'),
  );
}

/** From the middle upwards. */
export function needle(): Picture {
  const blade = 'M104 20L118 52L110 55L109 104H99L98 55L90 52Z';
  return square(
    208,
    line(blade, '#ffe9a0', 9, 0.35) +
      fill(blade, '#f0503a') +
      line(blade, Ink.ink, 3) +
      line('M104 30V96', '#ffd9a0', 3),
  );
}

/** A gate of light. */
export function gate(): Picture {
  const arch = 'M14 74V36Q14 8 40 8Q66 8 66 36V74Z';
  const door = 'M24 74V38Q24 18 40 18Q56 18 56 38V74Z';
  const rays = times(5, (i) => `M40 40L${22 + i * 9} 20`);
  return square(
    80,
    fill(arch, Ink.ink) +
      line(arch, GOLD, 5) +
      fill(door, '#fff1b8') +
      line(rays, '#f2b632', 2, 0.6) +
      fill(oval(40, 48, 9), '#ffffff'),
  );
}
