import { fill, gradient, line, type Picture } from '../../art/Picture';
import { Ink, mix } from '../../art/palette';
import { oval, rect, times } from '../../art/paths';

const BRONZE = { dark: '#3d2f24', mid: '#7a5a34', light: '#c99a52', green: '#4f7464' } as const;

/** A bronze tripod on three feet, open at the top. */
export function cauldron(): Picture {
  const belly = 'M60 130Q30 250 90 300Q180 336 270 300Q330 250 300 130Z';
  const foot = (x: number, lean: number) =>
    `M${x - 18} 290Q${x + lean} 330 ${x + lean - 14} 372H${x + lean + 14}Q${x + lean + 8} 330 ${x + 18} 290Z`;
  const cloud = (x: number, y: number) => `M${x - 30} ${y}q0 -16 14 -16q4 -14 18 -10q16 -4 18 12q12 4 6 14Z`;
  return {
    width: 360,
    height: 380,
    body: [
      `<defs>${gradient('b', BRONZE.dark, BRONZE.mid, BRONZE.light, BRONZE.mid, BRONZE.dark)}</defs>`,
      ...[foot(96, -22), foot(264, 22), foot(180, 0)].map((path) => fill(path, BRONZE.mid) + line(path, Ink.ink, 4)),
      ...[-1, 1].map(
        (side) =>
          line(`M${180 + side * 116} 120v-56h${side * 32}v56`, Ink.ink, 20) +
          line(`M${180 + side * 116} 120v-56h${side * 32}v56`, BRONZE.mid, 12),
      ),
      `<path d="${belly}" fill="url(#b)"/>`,
      line(belly, Ink.ink, 5),
      fill('M58 138Q180 172 302 138L308 164Q180 200 52 164Z', BRONZE.green, 0.7),
      ...[0, 1, 2].map((i) => line(cloud(110 + i * 72, 250 + (i === 1 ? 14 : 0)), BRONZE.light, 4)),
      line(
        times(11, (i) => `M${78 + i * 20} ${160 + 12 * Math.sin((i / 10) * Math.PI)}v14h10`),
        BRONZE.light,
        3,
        0.9,
      ),
      fill(oval(180, 130, 122, 26), BRONZE.mid),
      line(oval(180, 130, 122, 26), Ink.ink, 5),
      fill(oval(180, 130, 104, 18), '#1d1512'),
    ].join(''),
  };
}

export function cauldronLid(): Picture {
  const dome = 'M14 96Q26 40 120 34Q214 40 226 96Q120 124 14 96Z';
  return {
    width: 240,
    height: 124,
    body:
      `<defs>${gradient('l', BRONZE.dark, BRONZE.mid, BRONZE.light, BRONZE.mid, BRONZE.dark)}</defs>` +
      `<path d="${dome}" fill="url(#l)"/>${line(dome, Ink.ink, 5)}` +
      line('M40 84Q120 106 200 84', BRONZE.light, 3, 0.8) +
      fill(oval(120, 24, 18, 16), BRONZE.light) +
      line(oval(120, 24, 18, 16), Ink.ink, 4),
  };
}

/** At night, with herbs under the beams and the moon behind the lattice. */
export function fireRoom(): Picture {
  const [width, height, floor] = [720, 1640, 1010];
  const wood = '#3b241b';
  const lattice = (x: number) =>
    fill(rect(x, 420, 150, 230), '#31466a') +
    fill(oval(x + 96, 480, 22), '#f4e6b8', 0.9) +
    line(
      times(4, (i) => `M${x + 30 * (i + 1)} 420v230`) + times(5, (i) => `M${x} ${420 + 38 * (i + 1)}h150`),
      wood,
      5,
    ) +
    line(rect(x, 420, 150, 230), '#5a3826', 12);
  const herbs = (x: number, length: number, color: string) =>
    line(`M${x} 330v${length}`, '#c8ab78', 3) +
    times(5, (i) => fill(oval(x + (i % 2 ? 9 : -9), 330 + length + i * 13, 15, 9), mix(color, Ink.ink, i * 0.06)));
  const jar = (x: number, size: number, color: string) =>
    fill(`M${x - 20 * size} ${floor - 20}q-14 -50 8 -66h${24 * size}q22 16 8 66Z`, color) +
    fill(oval(x, floor - 88, 14 * size, 6), '#c9a24b');
  return {
    width,
    height,
    body: [
      `<defs><linearGradient id="w" x2="0" y2="1"><stop stop-color="#1c1312"/><stop offset="1" stop-color="#5b3323"/></linearGradient>`,
      `<radialGradient id="g"><stop stop-color="#ffb45a" stop-opacity=".55"/><stop offset="1" stop-color="#ffb45a" stop-opacity="0"/></radialGradient></defs>`,
      `<path d="${rect(0, 0, width, floor)}" fill="url(#w)"/>`,
      lattice(60),
      lattice(510),
      ...[0, 250, 444, 694].map((x) => fill(rect(x, 300, 26, floor - 300), wood)),
      fill(rect(0, 290, width, 34), '#4c2e20'),
      herbs(150, 30, '#6b8a4e'),
      herbs(214, 54, '#a2663a'),
      herbs(506, 48, '#7d9a5a'),
      herbs(572, 26, '#8f4a4a'),
      jar(72, 1, '#4f6f6a'),
      jar(136, 0.8, '#7a4a34'),
      jar(610, 0.9, '#6a5a7a'),
      jar(662, 1.1, '#4d6a4a'),
      fill(rect(0, floor - 20, width, height - floor + 20), '#2b1a14'),
      line(
        times(7, (i) => `M0 ${floor + 40 + i * 80}h720`),
        '#442a1e',
        4,
      ),
      `<path d="${oval(360, floor - 40, 420, 300)}" fill="url(#g)"/>`,
    ].join(''),
  };
}
