import { fill, line, type Picture } from '../../art/Picture';
import { Ink, mix } from '../../art/palette';
import { oval, times } from '../../art/paths';

interface Crop {
  leaf: string;
  /** What is harvested. */
  fruit: string;
  form: 'head' | 'flower' | 'cap' | 'berry';
}

/** By the number of their seed. */
const CROPS: readonly Crop[] = [
  { leaf: '#6f9f58', fruit: '#a5cf74', form: 'head' },
  { leaf: '#5b8f4c', fruit: '#f0b440', form: 'flower' },
  { leaf: '#6d7f58', fruit: '#8a5aa0', form: 'cap' },
  { leaf: '#4f8256', fruit: '#d2452f', form: 'berry' },
  { leaf: '#7fa89a', fruit: '#dfeaf5', form: 'flower' },
  { leaf: '#3f7a52', fruit: '#f07a3a', form: 'berry' },
];
/** Height of the leaves at each stage. */
const HEIGHTS = [16, 32, 46, 48];
const PLANTS = [30, 75, 120];
const GROUND = 96;

const leaf = (x: number, height: number, color: string) =>
  fill(`M0 0Q${x * 1.2} ${-height * 0.3} ${x} ${-height}Q${-x * 0.1} ${-height * 0.7} 0 0Z`, color) +
  line(`M0 0Q${x * 0.8} ${-height * 0.4} ${x} ${-height}`, mix(color, Ink.ink, 0.4), 1.6);

const FRUITS: Readonly<Record<Crop['form'], (color: string, top: number) => string>> = {
  head: (color, top) =>
    fill(oval(0, top * 0.5, 17, 15), color) +
    line(`M-10 ${top * 0.5}Q0 ${top * 0.5 - 12} 10 ${top * 0.5}`, '#fff', 2, 0.6),
  flower: (color, top) =>
    times(6, (i) => `<g transform="translate(0 ${top}) rotate(${i * 60})">${fill(oval(0, -11, 6, 11), color)}</g>`) +
    fill(oval(0, top, 5, 5), '#8a5a2b'),
  cap: (color, top) =>
    fill(`M-5 0L-4 ${top}H4L5 0Z`, '#e8d9b8') +
    fill(`M-22 ${top + 4}Q-18 ${top - 18} 0 ${top - 18}Q18 ${top - 18} 22 ${top + 4}Z`, color) +
    line(`M-14 ${top - 4}Q-8 ${top - 13} 2 ${top - 13}`, '#fff', 2.4, 0.6),
  berry: (color, top) =>
    times(4, (i) => {
      const [x, y] = [(i - 1.5) * 10, top + (i % 2 ? 2 : -7)];
      return fill(oval(x, y, 7, 7), color) + fill(oval(x - 2, y - 3, 2, 2), '#fff', 0.8);
    }),
};

function plant({ leaf: green, fruit, form }: Crop, stage: number): string {
  const height = HEIGHTS[stage - 1] ?? 0;
  const spread = 10 + height * 0.28;
  const leaves = stage === 1 ? [-1, 1] : [-1.3, 1.3, -0.6, 0.6];
  const top = -height - 6;
  const stem = stage > 2 && form !== 'head' ? line(`M0 0V${top}`, mix(green, Ink.ink, 0.3), 3) : '';
  const bud = stage === 3 && form !== 'head' ? fill(oval(0, top, 6, 8), mix(green, fruit, 0.5)) : '';
  return (
    stem +
    leaves
      .map((side, i) => leaf(side * spread, height * (i > 1 ? 1 : 0.7), mix(green, '#ffffff', i > 1 ? 0.15 : 0)))
      .join('') +
    bud +
    (stage === 4 ? FRUITS[form](fruit, top) : '')
  );
}

function bed(crop: Crop, stage: number): Picture {
  const plants = PLANTS.map(
    (x, i) =>
      `<g transform="translate(${x} ${GROUND - (i % 2) * 10})">${fill(oval(0, 2, 18, 5), Ink.ink, 0.25)}${plant(crop, stage)}</g>`,
  );
  return { width: 150, height: 112, body: plants.join('') };
}

/** `plant_<seed>_<stage>`, from the sprout to the harvest. */
export const HOME_CROPS = Object.fromEntries(
  CROPS.flatMap((crop, seed) =>
    HEIGHTS.map((_height, stage) => [`plant_${seed + 1}_${stage + 1}`, () => bed(crop, stage + 1)]),
  ),
);
