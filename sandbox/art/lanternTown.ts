import { type Brush, n } from './Brush';
import type { Air } from './landscape';
import { fill, line, type Picture } from './Picture';
import { mix } from './palette';
import { oval, rect, times } from './paths';

const FLAME = '#ffb347';
const PAPER_RED = '#d8452f';

/** Roofs behind roofs, with lit windows, under strings of lanterns. */
export function lanternTown(brush: Brush, air: Air, width: number, height: number): Picture {
  const isWide = width > height;
  const horizon = height * (isWide ? 0.5 : 0.4);
  const unit = isWide ? height / 240 : width / 480;
  const rows = times(5, (row) => {
    const near = row / 4;
    const size = unit * (44 + 62 * near);
    const y = horizon + (height - horizon) * near * 0.78;
    const color = mix(air.ink, air.mist, 0.5 - near * 0.45);
    const count = Math.ceil(width / (size * 1.5)) + 1;
    return times(count, (i) =>
      house(brush, (i + brush.between(-0.2, 0.2)) * size * 1.5, y + brush.between(-0.3, 0.2) * size, size, color),
    );
  });
  const strings = isWide ? [0.04] : [0.02, 0.1];
  const body =
    `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${air.sky}"/><stop offset=".7" stop-color="${air.mist}"/></linearGradient>` +
    `<radialGradient id="lamp"><stop stop-color="${FLAME}" stop-opacity=".75"/><stop offset="1" stop-color="${FLAME}" stop-opacity="0"/></radialGradient></defs>` +
    `<rect width="${width}" height="${height}" fill="url(#sky)"/>` +
    rows +
    strings.map((share, i) => lanterns(brush, width, height * share, unit, i, air.ink)).join('');
  return { width, height, body };
}

/** A hall with turned-up eaves, sometimes of two storeys. */
function house(brush: Brush, x: number, y: number, size: number, color: string): string {
  const storey = (top: number, w: number) => {
    const h = w * 0.3;
    const roof =
      `M${n(x - w * 0.62)} ${n(top + h * 0.8)}Q${n(x - w * 0.34)} ${n(top + h * 0.86)} ${n(x - w * 0.26)} ${n(top)}` +
      `H${n(x + w * 0.26)}Q${n(x + w * 0.34)} ${n(top + h * 0.86)} ${n(x + w * 0.62)} ${n(top + h * 0.8)}L${n(x + w * 0.5)} ${n(top + h)}H${n(x - w * 0.5)}Z`;
    const windows = times(3, (i) =>
      brush.random() < 0.6 ? rect(x + (i - 1) * w * 0.24 - w * 0.06, top + h * 1.2, w * 0.12, h * 0.5) : '',
    );
    return (
      fill(rect(x - w * 0.42, top + h * 0.8, w * 0.84, size * 2), color) +
      (windows ? fill(windows, FLAME, 0.75) : '') +
      fill(roof, mix(color, '#000000', 0.35)) +
      line(`M${n(x - w * 0.26)} ${n(top)}H${n(x + w * 0.26)}`, mix(color, '#ffe2a8', 0.35), 2)
    );
  };
  const upper = brush.random() < 0.4 ? storey(y - size * 0.42, size * 0.66) : '';
  return upper + storey(y, size);
}

function lanterns(brush: Brush, width: number, y: number, unit: number, turn: number, ink: string): string {
  const sag = 34 * unit;
  const count = 6 + turn;
  const at = (share: number) => y + 4 * sag * share * (1 - share);
  const rope = line(`M0 ${n(y)}Q${n(width / 2)} ${n(y + 2 * sag)} ${width} ${n(y)}`, ink, 2);
  const lamps = times(count, (i) => {
    const share = (i + 0.5) / count;
    const x = share * width;
    const r = unit * brush.between(8, 11);
    const middle = at(share) + r * 1.6;
    return (
      fill(oval(x, middle, r * 3.4), 'url(#lamp)') +
      line(`M${n(x)} ${n(at(share))}V${n(middle + r * 2.2)}`, ink, 2) +
      fill(oval(x, middle, r * 1.1, r), PAPER_RED) +
      fill(oval(x, middle, r * 0.5, r * 0.9), FLAME, 0.8) +
      fill(rect(x - r * 0.5, middle - r * 1.1, r, r * 0.24) + rect(x - r * 0.5, middle + r * 0.86, r, r * 0.24), ink)
    );
  });
  return rope + lamps;
}
