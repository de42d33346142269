import { QUALITY_COLORS } from './palette';

/** Colours as names write them, in English and in Chinese syllables, odd spellings included. */
const COLOR_WORDS: [RegExp, number][] = [
  [/_(hui|white|bai|grey)/, 0],
  [/_(lv|lu$|liu$|green)/, 1],
  [/_(lan|blue)(?![a-z]*bt$)/, 2],
  [/_(zi|purple)(?![a-z])/, 3],
  [/_(ju|chen|cheng|huang|orange)(?![a-z])/, 4],
  [/_(hong|red)/, 5],
  [/_(jin|cai|gold|yellow)(?![a-z])/, 6],
];

/** The quality that a name speaks of, by a colour or by the number at its end. */
export function qualityIn(name: string): number {
  const worded = COLOR_WORDS.find(([word]) => word.test(name));
  if (worded) return worded[1];
  const number = Number(/(\d+)(?:_\d)?$/.exec(name)?.[1] ?? 0);
  // The names of round frames and of the glows of gear count the qualities from one higher.
  const quality = /ypz|fx_common_pz/.test(name) ? number - 1 : number;
  return quality > 0 && quality < QUALITY_COLORS.length ? quality : 0;
}

/** The colour that the name speaks of, if any. */
export function colorIn(name: string): string | undefined {
  return COLOR_WORDS.some(([word]) => word.test(name)) ? QUALITY_COLORS[qualityIn(name)] : undefined;
}
