import { Brush, n } from './Brush';
import { fill, gradient, inked, line, type Picture } from './Picture';
import { Ink, mix } from './palette';
import { oval, rect, times } from './paths';
import { brushWords } from './words';

const LAMPLIGHT = '#ffc861';
const TILES = '#27504a';

const LAMP_GLOW = `<radialGradient id="lamp"><stop stop-color="${LAMPLIGHT}" stop-opacity=".7"/><stop offset="1" stop-color="${LAMPLIGHT}" stop-opacity="0"/></radialGradient>`;

/** Tiles with lifted eaves, hanging down from `top`. */
export function roof(width: number, top: number, height: number): string {
  const [low, lift, inset] = [top + height, height * 0.55, height * 1.1];
  const shape =
    `M2 ${n(low - lift)}Q${n(inset * 0.7)} ${n(low - lift * 0.6)} ${n(inset)} ${top}H${n(width - inset)}` +
    `Q${n(width - inset * 0.7)} ${n(low - lift * 0.6)} ${width - 2} ${n(low - lift)}` +
    `Q${n(width - inset * 0.25)} ${low} ${n(width - inset * 0.8)} ${low}H${n(inset * 0.8)}Q${n(inset * 0.25)} ${low} 2 ${n(low - lift)}Z`;
  const count = Math.round((width - 2 * inset) / 18);
  const ribs = times(
    count + 1,
    (index) => `M${n(inset + ((width - 2 * inset) * index) / count)} ${top + 2}V${low - 2}`,
  );
  return (
    inked(shape, TILES) +
    line(ribs, mix(TILES, Ink.paper, 0.22), 2) +
    line(`M${n(inset)} ${top}H${n(width - inset)}`, Ink.gold, 3)
  );
}

function redLantern(x: number, y: number): string {
  return (
    fill(oval(x, y, 64, 64), 'url(#lamp)') +
    line(`M${x} ${y - 48}V${y + 44}`, Ink.gold, 3) +
    inked(oval(x, y, 23, 26), '#e0502f') +
    line(oval(x, y, 10, 25), LAMPLIGHT, 1.5)
  );
}

/** The lit front of an inn. Its yard begins at 440 and fades out below. */
function inn(): Picture {
  const lattice = (x: number) =>
    inked(rect(x, 216, 120, 128), mix(LAMPLIGHT, Ink.wood, 0.45)) +
    line(
      times(4, (i) => `M${x + 24 * (i + 1)} 216v128M${x} ${n(216 + 25.6 * (i + 1))}h120`),
      Ink.wood,
      3,
    );
  const body =
    `<defs>${LAMP_GLOW}${gradient('door', '#ffe2a0', '#d98a3d')}${gradient('yard', '#6b4a38', '#3a2a2a', ['#2a1d22', 0])}</defs>` +
    fill(rect(0, 440, 640, 320), 'url(#yard)') +
    inked(rect(56, 120, 528, 304), mix(Ink.wood, Ink.ink, 0.55)) +
    inked(rect(244, 196, 152, 228), 'url(#door)') +
    lattice(92) +
    lattice(428) +
    [56, 220, 400, 564].map((x) => inked(rect(x, 120, 20, 304), Ink.lacquer)).join('') +
    inked(rect(24, 424, 592, 20), '#7c6f63') +
    roof(640, 40, 92) +
    inked(rect(212, 108, 216, 68), Ink.ink) +
    line(rect(219, 115, 202, 54), Ink.gold, 2) +
    `<g transform="translate(320 157)">${brushWords('聚贤楼', 48, LAMPLIGHT)}</g>` +
    redLantern(44, 176) +
    redLantern(596, 176) +
    fill(oval(320, 500, 300, 72), 'url(#lamp)', 0.6);
  return { width: 640, height: 760, body };
}

/** A flat rock above a bank of clouds. Whoever stands on it has their feet at 40. */
function summit(name: string): Picture {
  const brush = new Brush(name);
  const stone = '#39434f';
  const cloud = (index: number) =>
    fill(oval(index * 58, brush.between(96, 168), 120, 36), 'url(#cloud)', brush.between(0.5, 0.9));
  const body =
    `<defs>${gradient('cliff', stone, [mix(stone, Ink.ink, 0.5), 0.9], [Ink.night, 0])}` +
    '<radialGradient id="cloud"><stop stop-color="#dfe8f2" stop-opacity=".7"/><stop offset="1" stop-color="#dfe8f2" stop-opacity="0"/></radialGradient></defs>' +
    fill('M100 48L76 96L88 124L40 176L8 300H632L588 184L556 160L564 104L540 44Z', 'url(#cliff)') +
    line('M164 78l-24 48l8 32M236 76l-8 64M348 84l10 56M496 72l16 44l-8 36', Ink.ink, 3, 0.5) +
    inked(
      'M100 48L152 18L268 8L400 14L492 20L540 44L496 72L404 70L348 84L236 76L164 78Z',
      mix(stone, Ink.paper, 0.22),
    ) +
    times(12, cloud);
  return { width: 640, height: 300, body };
}

/** Water with lotus leaves and floating lights. */
function pond(name: string): Picture {
  const brush = new Brush(name);
  const leaf = (x: number, y: number, size: number) =>
    inked(oval(x, y, size, size / 3), mix(Ink.jade, Ink.night, 0.3)) +
    line(
      `M${x - size * 0.7} ${y}H${x + size * 0.7}M${x - size * 0.3} ${y - size / 4}L${x + size * 0.3} ${y + size / 4}`,
      Ink.jade,
      2,
    );
  const petal = (angle: number) =>
    `<g transform="rotate(${angle})">${inked('M0 0Q-18 -22 0 -44Q18 -22 0 0Z', '#f3b3bd')}</g>`;
  const lotus = (x: number, y: number, scale: number) =>
    `<g transform="translate(${x} ${y}) scale(${scale})">${fill(oval(0, -12, 80, 64), 'url(#lamp)')}${[-68, 68, -34, 34, 0].map(petal).join('')}</g>`;
  const ripples = times(
    16,
    () => `M${n(brush.between(0, 580))} ${n(brush.between(24, 260))}h${n(brush.between(32, 96))}`,
  );
  const body =
    `<defs>${LAMP_GLOW}${gradient('water', ['#8a74b8', 0.75], ['#33306a', 0.9], '#1b1a3c', '#1b1a3c')}</defs>` +
    fill(rect(0, 0, 640, 720), 'url(#water)') +
    line(ripples, '#d9c8ff', 2, 0.35) +
    leaf(64, 96, 66) +
    leaf(168, 48, 42) +
    leaf(576, 88, 72) +
    leaf(464, 40, 36) +
    lotus(72, 92, 1.1) +
    lotus(170, 46, 0.7) +
    lotus(564, 84, 1.2) +
    lotus(462, 40, 0.6);
  return { width: 640, height: 720, body };
}

/** The gate of a drill ground, wide enough for four scrolls under its beam. */
function gate(): Picture {
  const body =
    `<defs>${gradient('ground', '#6a4636', '#35202a', ['#2a1a20', 0])}</defs>` +
    fill(rect(0, 520, 640, 240), 'url(#ground)') +
    [-4, 624].map((x) => inked(rect(x, 80, 20, 456), Ink.lacquer)).join('') +
    inked(rect(0, 72, 640, 28), Ink.lacquer) +
    line('M0 86H640', Ink.gold, 2) +
    roof(640, 8, 64);
  return { width: 640, height: 760, body };
}

/** What the draws are set in, and the eaves of a tower's storey. */
export const SCENERY_PICTURES = [
  [/^scenery_inn$/, inn],
  [/^scenery_summit$/, summit],
  [/^scenery_pond$/, pond],
  [/^scenery_gate$/, gate],
  [/^scenery_eaves$/, (): Picture => ({ width: 560, height: 32, body: roof(560, 3, 26) })],
] as const;
