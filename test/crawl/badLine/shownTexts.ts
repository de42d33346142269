import { shownBelow, textOf } from '../../driver/findShown';
import { openViews } from '../screen';

/** How often each view shows each text. A text goes with its node's name: `numTF "3"`. */
type ShownTexts = Map<string, Map<string, number>>;

export interface ShownText {
  view: string;
  text: string;
  count: number;
}

const CLOCK = /\d:\d\d|\d(秒|分)/;

export function shownTexts(): ShownTexts {
  const views: ShownTexts = new Map();
  for (const [view, node] of openViews()) {
    const counts = new Map<string, number>();
    for (const each of shownBelow(node)) {
      const words = textOf(each);
      if (!words || CLOCK.test(words)) continue;
      const text = `${each.name} "${words}"`;
      counts.set(text, (counts.get(text) ?? 0) + 1);
    }
    if (counts.size) views.set(view, counts);
  }
  return views;
}

/** What the views that have stayed show no more, or less often. */
export function goneFrom(before: ShownTexts, after: ShownTexts): ShownText[] {
  // The effect of a draw hides the prices for a while, and its result is nowhere else to be had.
  if ([...openViews().keys()].some((view) => /Lottery.*Effect/.test(view))) return [];
  return [...after].flatMap(([view, counts]) =>
    [...(before.get(view) ?? [])].flatMap(([text, count]) =>
      (counts.get(text) ?? 0) < count ? { view, text, count } : [],
    ),
  );
}
