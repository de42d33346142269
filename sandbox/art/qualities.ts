import { QUALITY_COLORS } from './palette';

const COLOR_WORDS: [RegExp, number][] = [
  [/_(hui|white|bai|grey)/, 0],
  [/_(lv|lu$|green)/, 1],
  [/_(lan|blue)/, 2],
  [/_(zi|purple)(?![a-z])/, 3],
  [/_(ju|chen|cheng|orange)/, 4],
  [/_(hong|red)/, 5],
  [/_(jin|gold|yellow)/, 6],
];

/** The quality that a name speaks of, by a colour or by the number at its end. */
export function qualityIn(name: string): number {
  const worded = COLOR_WORDS.find(([word]) => word.test(name));
  if (worded) return worded[1];
  // Qualities count from 1.
  const number = Number(/(\d+)$/.exec(name)?.[1] ?? 0);
  return Math.min(Math.max(0, number - 1), QUALITY_COLORS.length - 1);
}

/** The colour that the name speaks of, if any. */
export function colorIn(name: string): string | undefined {
  return COLOR_WORDS.some(([word]) => word.test(name)) ? QUALITY_COLORS[qualityIn(name)] : undefined;
}
