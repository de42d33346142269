import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { UIHooks } from '#ui/UIHooks';
import { shownBelow, textOf } from '../../driver/findShown';
import { openViews } from '../screen';

/** How often each view shows each text. A text goes with its node's name: `numTF "3"`. */
type ShownTexts = Map<string, Map<string, number>>;

/** A warning, if the views still show something that a reply would have taken away. */
export type StaleCheck = (shown: ShownTexts) => string | undefined;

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

/**
 * Call it after a reply: one check for each text that has gone since `before`, and for each view that has closed.
 * `isFree`: it took and brought nothing, so a choice that stays open can be confirmed once more.
 */
export function staleChecks(before: ShownTexts, isFree: boolean): StaleCheck[] {
  const open = openViews();
  // A draw hides the prices until it shows its result, which is nowhere else to be had.
  if (UIHooks.isInSuspense() || [...open.keys()].some((view) => /Lottery.*Effect/.test(view))) return [];
  // A battle changes the scene, also from the background, and begins only with the reply.
  if (BattleRoomMgr.ins.rooms.size) return [];
  const after = shownTexts();
  return [...before].flatMap(([view, counts]): StaleCheck[] => {
    const shows = (shown: ShownTexts, [text, count]: [string, number]) => (shown.get(view)?.get(text) ?? 0) >= count;
    const texts = [...counts];
    if (!open.has(view)) {
      if (isFree) return [];
      return [(shown) => (texts.every((each) => shows(shown, each)) ? `${view} stays open as it was` : undefined)];
    }
    const gone = after.has(view) ? texts.filter((each) => !shows(after, each)) : [];
    return gone.map((each) => (shown) => (shows(shown, each) ? `${view} still shows ${each[0]}` : undefined));
  });
}
