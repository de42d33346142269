import { drawNest } from '../skeletons/beast/egg';
import { Brush } from './Brush';
import { stroke } from './controls';
import { fill, line, type Picture } from './Picture';
import { Ink, mix, QUALITY_COLORS } from './palette';
import { qualityIn } from './qualities';

function nest(): Picture {
  const straw = drawNest().map(({ svg }) => svg);
  return { width: 200, height: 88, body: `<g transform="translate(100 80)">${straw.join('')}</g>` };
}

/** Behind the name of a stage of aptitude. */
function aptitudePlate(name: string): Picture {
  const shape = new Brush(name).box(3, 3, 98, 34, 14);
  const color = mix(QUALITY_COLORS[qualityIn(name)] as string, Ink.ink, 0.1);
  return { width: 104, height: 40, body: fill(shape, color) + line(shape, Ink.ink, 3) };
}

export const DEN_PICTURES: readonly (readonly [words: RegExp, draw: (name: string) => Picture])[] = [
  [/^img_cw_wo$/, nest],
  // Light, under a dark text.
  [/^img_btn_yellows_xiao$/, (name) => stroke(name, mix(Ink.gold, '#ffe9a8', 0.5), { width: 144, height: 72 })],
  [/^img_cw_zizhi/, aptitudePlate],
];
