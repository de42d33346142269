import { type Brush, n } from './Brush';
import type { Air, Disc } from './landscape';
import { fill, line } from './Picture';
import { mix } from './palette';

type Point = readonly [number, number];

/** The Plough among lesser stars. */
export function stars(brush: Brush, width: number, height: number): string {
  const isWide = width > height;
  const unit = isWide ? height / 240 : width / 720;
  const small = Array.from({ length: isWide ? 60 : 170 }, () => {
    const [x, y] = [brush.between(0, width), brush.between(0, height * 0.62)];
    return `<circle cx="${n(x)}" cy="${n(y)}" r="${n(brush.between(0.7, 2.2) * unit)}" opacity="${brush.between(0.35, 1).toFixed(2)}"/>`;
  });
  const scale = unit * (isWide ? 1.15 : 2.1);
  const [left, top] = isWide ? [width * 0.58, height * 0.14] : [width * 0.3, height * 0.19];
  const plough: Point[] = [
    [0, 8],
    [34, 0],
    [62, 14],
    [92, 26],
    [100, 56],
    [146, 60],
    [150, 24],
  ].map(([x = 0, y = 0]) => [left + x * scale, top + y * scale]);
  const way = plough.map(([x, y]) => `${n(x)} ${n(y)}`).join('L');
  const [[x, y] = [0, 0]] = plough.slice(3);
  return (
    `<g fill="#fff6da">${small.join('')}</g>` +
    line(`M${way}L${n(x)} ${n(y)}`, '#f5dfa0', 1.2 * unit, 0.5) +
    plough
      .map(
        ([cx, cy]) =>
          `<circle cx="${n(cx)}" cy="${n(cy)}" r="${n(7 * unit)}" fill="#f5dfa0" opacity=".3"/><circle cx="${n(cx)}" cy="${n(cy)}" r="${n(3 * unit)}" fill="#fffbe8"/>`,
      )
      .join('')
  );
}

/** With its shadows, and clouds across it. */
export function fullMoon(brush: Brush, width: number, height: number): string {
  const isWide = width > height;
  const radius = isWide ? height * 0.3 : width * 0.27;
  const [x, y] = isWide ? [width * 0.72, height * 0.4] : [width * 0.7, height * 0.33];
  const glow = [2.1, 1.6, 1.25].map((size) => fill(brush.blob(x, y, radius * size, 0.01), '#f6e3a8', 0.1));
  const shadows = [
    [-0.35, -0.25, 0.3],
    [0.15, -0.4, 0.22],
    [0.3, 0.15, 0.34],
    [-0.2, 0.35, 0.26],
  ].map(([dx = 0, dy = 0, size = 0]) =>
    fill(brush.blob(x + dx * radius, y + dy * radius, size * radius, 0.12), '#d9b868', 0.35),
  );
  const clouds = [-0.3, 0.25, 0.6].map((at) => {
    const from = x + brush.between(-1.9, -1) * radius;
    const level = y + at * radius;
    return brush.stroke(
      [
        [from, level],
        [from + radius, level - radius * 0.06],
        [from + radius * brush.between(2, 2.8), level],
      ],
      radius * 0.07,
      [0.1, 1, 0.1],
    );
  });
  return (
    glow.join('') +
    fill(brush.blob(x, y, radius, 0.006), '#fbeebd') +
    shadows.join('') +
    fill(clouds.join(''), '#e9e2ff', 0.4)
  );
}

export function disc(brush: Brush, width: number, height: number, air: Air): string {
  const [x, y, radius] = air.discAt ?? discPlace(brush, width, height);
  return (
    fill(brush.blob(x, y, radius * 1.5, 0.02), air.disc, 0.12) + fill(brush.blob(x, y, radius, 0.015), air.disc, 0.8)
  );
}

/** Titles stand in the middle of the sky, buttons and money in its upper corners. */
function discPlace(brush: Brush, width: number, height: number): Disc {
  const x = width * brush.pick([0.13, 0.86]);
  const y = height * (width > height ? brush.between(0.2, 0.3) : brush.between(0.215, 0.235));
  return [x, y, Math.min(width, height) * 0.09];
}

export function birds(brush: Brush, width: number, height: number, air: Air): string {
  const [cx, cy] = [width * brush.between(0.25, 0.75), height * brush.between(0.3, 0.34)];
  const size = Math.min(width, height) / 60;
  let path = '';
  for (let i = 0; i < 5; i++) {
    const x = cx + (i - 2) * size * 3.1 + brush.between(-size, size);
    const y = cy + Math.abs(i - 2) * size * 1.3 + brush.between(-size, size) * 0.5;
    path += `M${n(x - size)} ${n(y - size * 0.5)}Q${n(x - size * 0.4)} ${n(y - size * 0.7)} ${n(x)} ${n(y)}Q${n(x + size * 0.5)} ${n(y - size * 0.8)} ${n(x + size)} ${n(y - size * 0.4)}`;
  }
  return line(path, mix(air.ink, air.mist, 0.25), size / 5);
}
