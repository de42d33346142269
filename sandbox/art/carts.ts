import { fill, line, type Picture } from './Picture';
import { Ink, mix, QUALITY_COLORS } from './palette';
import { oval, rect, times } from './paths';

const HIDE = '#7d5638';
const inked = (path: string, color: string, width = 2) => fill(path, color) + line(path, Ink.ink, width);

/** It trots to the right; its feet are on the ground at y = 0. */
function horse(): string {
  const dark = mix(HIDE, Ink.ink, 0.45);
  return (
    line('M-20 -26L-27 -13L-21 0M16 -24L26 -14L22 -1', dark, 6) +
    line('M-14 -26L-12 -12L-18 0M10 -24L9 -11L14 0', HIDE, 6.5) +
    fill('M-30 -40Q-44 -38 -42 -18Q-36 -24 -31 -30Z', dark) +
    inked(
      'M-30 -42Q-30 -50 -18 -49Q2 -44 12 -52L24 -72Q28 -80 35 -77L36 -83L40 -75Q48 -68 54 -60Q54 -53 47 -54L37 -59Q32 -46 26 -36Q20 -22 8 -24Q-8 -18 -22 -24Q-32 -28 -30 -42Z',
      HIDE,
    ) +
    fill('M33 -78L22 -72Q12 -58 8 -50Q20 -54 28 -68Z', dark) +
    fill(oval(41, -67, 2), Ink.ink) +
    line('M40 -60L46 -68M12 -50Q20 -40 24 -32', Ink.cinnabar, 3)
  );
}

function wheel(x: number, y: number, radius: number): string {
  const spokes = times(4, (i) => {
    const [dx, dy] = [Math.cos((i * Math.PI) / 4) * radius, Math.sin((i * Math.PI) / 4) * radius];
    return `M${(x - dx).toFixed(1)} ${(y - dy).toFixed(1)}L${(x + dx).toFixed(1)} ${(y + dy).toFixed(1)}`;
  });
  return line(oval(x, y, radius), Ink.ink, 7) + line(oval(x, y, radius), '#a87d4f', 3.5) + line(spokes, Ink.wood, 2.5);
}

/** A horse before a wagon with an awning and the flag of its guards, both in the colour of a quality. */
export function cart(quality: number): Picture {
  const color = QUALITY_COLORS[quality] ?? Ink.cinnabar;
  const light = mix(color, '#fff3d6', 0.35);
  const chests = times(
    quality > 4 ? 2 : 1,
    (i) => inked(rect(-34 + i * 26, -50, 24, 16), '#7a3f28') + fill(rect(-24 + i * 26, -46, 4, 7), Ink.gold),
  );
  const wagon =
    line('M30 -30H76', Ink.wood, 5) +
    line('M-40 -36V-118', Ink.wood, 4) +
    inked('M-38 -118L-2 -108L-14 -100L-2 -90L-38 -82Z', color) +
    fill(oval(-27, -100, 6), '#fff3d6') +
    inked('M-44 -36Q-46 -82 -4 -84Q40 -82 38 -36Z', light) +
    line('M-22 -37Q-24 -78 -12 -83M16 -37Q18 -76 6 -83', color, 3.5) +
    fill('M-30 -36Q-30 -62 -4 -64Q24 -62 24 -36Z', mix(color, Ink.ink, 0.65)) +
    chests +
    inked(rect(-50, -38, 94, 14), '#a87d4f') +
    line('M-46 -31H40', quality > 4 ? Ink.gold : Ink.wood, 2.5) +
    wheel(-24, -16, 15) +
    wheel(22, -16, 15);
  return {
    width: 184,
    height: 132,
    body:
      fill(oval(92, 126, 84, 6), Ink.ink, 0.25) +
      `<g transform="translate(56 126)">${wagon}</g><g transform="translate(126 126)">${horse()}</g>`,
  };
}
