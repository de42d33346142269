import { fill, gradient, inked, line, type Picture } from './Picture';
import { Ink, mix } from './palette';
import { oval, rect, times } from './paths';

const FIRE = '#ff9b3d';

/** A kitchen with a brick stove, and a pan on it whose middle is at (320, 236). */
function stove(): Picture {
  const brick = '#8a4a36';
  const rows = times(5, (row) => {
    const y = 292 + row * 22;
    return `M96 ${y}H544${times(9, (i) => `M${112 + i * 52 + (row % 2) * 26} ${y}v22`)}`;
  });
  const jar = (x: number, color: string) =>
    inked(`M${x} 92q-22 6-22 30q0 30 14 34h36q14-4 14-34q0-24-22-30Z`, color) +
    inked(rect(x - 6, 82, 32, 12), mix(color, Ink.ink, 0.4));
  const body =
    `<defs>${gradient('wall', '#4a3226', '#6d4a33')}${gradient('flame', '#ffe28a', FIRE, '#c8401f')}` +
    `<radialGradient id="warm"><stop stop-color="${FIRE}" stop-opacity=".6"/><stop offset="1" stop-color="${FIRE}" stop-opacity="0"/></radialGradient>` +
    `<clipPath id="c"><rect width="640" height="416" rx="12"/></clipPath></defs><g clip-path="url(#c)">` +
    fill(rect(0, 0, 640, 416), 'url(#wall)') +
    line(
      times(7, (i) => `M${i * 104 + 8} 0V416`),
      mix(Ink.wood, Ink.ink, 0.5),
      3,
      0.5,
    ) +
    inked(rect(-8, 154, 168, 12), Ink.wood) +
    inked(rect(480, 154, 168, 12), Ink.wood) +
    jar(32, '#7c5a3a') +
    jar(100, '#4d6a5c') +
    jar(520, '#87402f') +
    jar(588, '#6a5a3a') +
    fill(oval(320, 330, 300, 150), 'url(#warm)') +
    inked(rect(96, 284, 448, 140), brick) +
    line(rows, mix(brick, Ink.ink, 0.45), 2) +
    inked(rect(72, 270, 496, 22), '#a89a86') +
    inked('M248 424V356Q248 316 320 316T392 356V424Z', '#241410') +
    fill(
      'M264 424Q256 384 284 360Q288 384 300 380Q296 344 326 328Q324 360 346 372Q354 364 352 350Q384 384 376 424Z',
      'url(#flame)',
    ) +
    inked('M180 226Q196 284 320 284T460 226Z', '#2d2a2b') +
    inked(oval(320, 226, 144, 26), '#46403d') +
    fill(oval(320, 228, 126, 19), '#b4622c') +
    inked('M462 214L548 196L550 208L464 230Z', Ink.wood) +
    '</g>' +
    line(
      'M12 1.5H628Q638.500 1.500 638.500 12V404Q638.500 414.500 628 414.500H12Q1.500 414.500 1.500 404V12Q1.500 1.500 12 1.500Z',
      Ink.ink,
      3,
    );
  return { width: 640, height: 416, body };
}

function steam(): Picture {
  const wisp = (x: number, width: number) =>
    line(`M${x} 152C${x - 26} 120 ${x + 26} 96 ${x} 64S${x + 14} 24 ${x + 4} 8`, '#fff6e4', width, 0.55);
  return { width: 200, height: 160, body: wisp(40, 9) + wisp(100, 13) + wisp(160, 9) };
}

/** What stands in the tabs of the themed events. */
export const FESTIVAL_PICTURES = [
  [/^kitchen_stove$/, stove],
  [/^kitchen_steam$/, steam],
] as const;
