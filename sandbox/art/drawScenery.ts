import { Brush, n } from './Brush';
import { sunrise } from './landscape';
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

/** As wide as a screen, around what is drawn in the middle 640. */
const acrossScreen = (height: number, body: string): Picture => ({
  width: 720,
  height,
  body: `<g transform="translate(40)">${body}</g>`,
});
/** From one edge of the screen to the other. */
const across = (y: number, height: number) => rect(-40, y, 720, height);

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
    fill(across(440, 320), 'url(#yard)') +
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
  return acrossScreen(760, body);
}

/** A flat rock above a bank of clouds. Whoever stands on it has their feet at 40. */
function summit(name: string): Picture {
  const brush = new Brush(name);
  const stone = '#39434f';
  const cloud = (index: number) =>
    fill(oval(index * 58 - 58, brush.between(96, 168), 120, 36), 'url(#cloud)', brush.between(0.5, 0.9));
  const body =
    `<defs>${gradient('cliff', stone, [mix(stone, Ink.ink, 0.5), 0.9], [Ink.night, 0])}` +
    '<radialGradient id="cloud"><stop stop-color="#dfe8f2" stop-opacity=".7"/><stop offset="1" stop-color="#dfe8f2" stop-opacity="0"/></radialGradient></defs>' +
    fill('M100 48L76 96L88 124L40 176L8 300H632L588 184L556 160L564 104L540 44Z', 'url(#cliff)') +
    line('M164 78l-24 48l8 32M236 76l-8 64M348 84l10 56M496 72l16 44l-8 36', Ink.ink, 3, 0.5) +
    inked(
      'M100 48L152 18L268 8L400 14L492 20L540 44L496 72L404 70L348 84L236 76L164 78Z',
      mix(stone, Ink.paper, 0.22),
    ) +
    times(14, cloud);
  return acrossScreen(300, body);
}

/** Alone, with a drawn sword and the wind in his cloak. */
function swordsman(): Picture {
  const body =
    fill(
      // Hat, head and cloak; boots; scarf.
      'M110 62Q154 38 180 8Q206 38 250 62Q212 70 200 69Q198 84 190 89Q212 92 220 106L232 166Q276 202 328 192Q292 232 244 226L238 260L208 252L182 264L154 254L126 262Q136 206 140 166L138 108Q148 92 170 89Q162 82 160 69Q148 70 110 62Z' +
        'M152 250H174L176 280H144ZM190 250H212L222 280H192Z' +
        'M168 88Q232 66 280 90Q324 112 356 82Q342 134 282 114Q232 94 172 106Z',
      Ink.ink,
    ) +
    line('M152 142L116 174', Ink.ink, 16) +
    line('M126 154L108 166M102 156L122 182', Ink.ink, 6) +
    line('M110 170L24 240', Ink.paper, 6) +
    line('M110 173L24 243', Ink.ink, 2.5);
  return { width: 360, height: 280, body };
}

/** It rises out of the mist. Whoever stands on it has their feet at 8. */
function crag(): Picture {
  const body =
    `<defs>${gradient('crag', Ink.ink, '#3c4a4c', '#a9aea3', [Ink.paper, 0])}</defs>` +
    fill('M40 264L84 174L76 140L128 84L146 26L190 8L288 4L336 22L350 66L398 100L408 156L448 264Z', 'url(#crag)') +
    line('M196 22l-22 52l10 40M262 16l14 70l-12 44M326 40l12 52l26 30', Ink.paper, 2.5, 0.2);
  return { width: 480, height: 264, body };
}

/** Water with lotus leaves and floating lights. Its far shore lies in mist. */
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
    `<defs>${LAMP_GLOW}${gradient('water', ['#8a74b8', 0.75], ['#33306a', 0.9], '#1b1a3c', '#1b1a3c', ['#1b1a3c', 0])}` +
    '<radialGradient id="shore"><stop stop-color="#9d89c9"/><stop offset="1" stop-color="#9d89c9" stop-opacity="0"/></radialGradient></defs>' +
    fill(across(26, 694), 'url(#water)') +
    times(5, (i) => fill(oval(i * 160, 26, 220, 26), 'url(#shore)')) +
    line(ripples, '#d9c8ff', 2, 0.35) +
    leaf(64, 96, 66) +
    leaf(168, 48, 42) +
    leaf(576, 88, 72) +
    leaf(464, 40, 36) +
    lotus(72, 92, 1.1) +
    lotus(170, 46, 0.7) +
    lotus(564, 84, 1.2) +
    lotus(462, 40, 0.6);
  return acrossScreen(720, body);
}

/** The gate of a drill ground, wide enough for four scrolls under its beam. */
function gate(): Picture {
  const body =
    `<defs>${gradient('ground', '#6a4636', '#35202a', ['#2a1a20', 0])}</defs>` +
    fill(across(520, 240), 'url(#ground)') +
    [-4, 624].map((x) => inked(rect(x, 80, 20, 456), Ink.lacquer)).join('') +
    inked(across(72, 28), Ink.lacquer) +
    line('M-40 86H680', Ink.gold, 2) +
    roof(640, 8, 64);
  return acrossScreen(760, body);
}

/** A smithy by night: the mouth of its furnace glows behind whoever stands at 600. */
function smithy(name: string): Picture {
  const brush = new Brush(name);
  const stone = '#5c4a44';
  const blade = '#9fb0bd';
  const mouth = 'M196 528V336Q196 212 320 212Q444 212 444 336V528Z';
  const bricks = times(9, (row) => {
    const y = 176 + row * 40;
    const joints = times(5, (i) => `M${n(112 + (row % 2) * 44 + i * 88 + brush.between(-6, 6))} ${y}v40`);
    return `M92 ${y}H548${joints}`;
  });
  const sword = (x: number, length: number) =>
    inked(`M${x - 7} ${380 + length}V392L${x} 376L${x + 7} 392V${380 + length}Z`, blade) +
    inked(rect(x - 18, 380 + length, 36, 9), Ink.gold) +
    inked(rect(x - 5, 389 + length, 10, 36), Ink.lacquer);
  const rack =
    [12, 52].map((x, i) => sword(x, 104 - i * 16)).join('') +
    inked(rect(-40, 452, 124, 14), mix(Ink.wood, Ink.ink, 0.3));
  const barrel =
    inked('M566 452H668L676 500L664 560H570L558 500Z', mix(Ink.wood, Ink.ink, 0.25)) +
    inked(oval(617, 452, 51, 13), '#3f6f82') +
    line('M560 484H674M562 528H672', Ink.ink, 5) +
    line('M590 450q14 -6 28 0t28 0', '#cfe6ee', 2.5, 0.7);
  const body =
    `<defs>${LAMP_GLOW}${gradient('flue', [mix(stone, Ink.ink, 0.35), 0], mix(stone, Ink.ink, 0.35), mix(stone, Ink.ink, 0.35))}${gradient('floor', '#6b4434', '#38231f', ['#241619', 0])}` +
    '<radialGradient id="fire" cy=".8" r=".8"><stop stop-color="#fff0a8"/><stop offset=".35" stop-color="#ffae3c"/><stop offset=".75" stop-color="#c8441c"/><stop offset="1" stop-color="#5c1c14"/></radialGradient>' +
    `<clipPath id="wall"><path d="M92 560V176H548V560Z"/></clipPath></defs>` +
    fill(across(540, 260), 'url(#floor)') +
    fill('M236 0H404L424 96L548 176H92L216 96Z', 'url(#flue)') +
    inked('M92 176H548V560H92Z', stone) +
    `<g clip-path="url(#wall)">${line(bricks, mix(stone, Ink.ink, 0.55), 3)}</g>` +
    line('M180 528V336Q180 196 320 196Q460 196 460 336V528', mix(stone, Ink.paper, 0.3), 22) +
    inked(mouth, 'url(#fire)') +
    inked(rect(76, 164, 488, 20), mix(stone, Ink.paper, 0.16)) +
    fill(oval(320, 420, 300, 260), 'url(#lamp)', 0.7) +
    rack +
    barrel +
    fill(oval(320, 640, 340, 76), 'url(#lamp)', 0.6) +
    inked('M196 612H444L456 700Q320 732 184 700Z', mix(Ink.wood, Ink.ink, 0.3)) +
    line('M232 640l-6 64M290 644l-4 70M356 646l4 68M410 640l8 60', Ink.ink, 3, 0.6) +
    inked(oval(320, 612, 128, 26), mix(Ink.wood, Ink.paper, 0.3)) +
    line(oval(320, 612, 92, 17), Ink.wood, 2.5);
  return acrossScreen(800, body);
}

/** What the draws are set in, and the eaves of a tower's storey. */
export const SCENERY_PICTURES = [
  [/^scenery_inn$/, inn],
  [/^scenery_summit$/, summit],
  [/^scenery_sunrise$/, sunrise],
  [/^scenery_swordsman$/, swordsman],
  [/^scenery_crag$/, crag],
  [/^scenery_pond$/, pond],
  [/^scenery_gate$/, gate],
  [/^scenery_smithy$/, smithy],
  [/^scenery_eaves$/, (): Picture => ({ width: 560, height: 32, body: roof(560, 3, 26) })],
] as const;
