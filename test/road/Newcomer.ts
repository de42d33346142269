import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import type { Node, Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { TaskTrunkModule } from '#main/tasks/trunk/TaskTrunkModule';
import { findShown } from '../driver/findShown';
import { middleOnScreen, placeOnScreen } from '../driver/middleOnScreen';
import { touchables } from '../driver/touchables';
import { PLAIN_TO_SEE, WAYS_OUT } from './plainToSee';

export interface Tap {
  /** "hand", or the path of what is tapped. */
  what: string;
  at: Point;
}

/** The words on the task bar, and whether its reward waits. */
export function taskOnBar(): { text: string; isDone: boolean } {
  const trunk = TaskTrunkModule.ins;
  const waiting = trunk.currFinishTask;
  return { text: (waiting ?? trunk.getCurrTrunkTaskLo())?.desc ?? '', isDone: !!waiting };
}

export const MS_BETWEEN_LOOKS = 500;
export const HAND = 'hand';
/** How often a newcomer looks at a view that offers nothing before leaving it. */
const PATIENCE = 4;

/** Somebody who has never seen the game. They remember nothing, and never open a menu by themselves. */
export class Newcomer {
  private vainLooks = 0;

  /** Where the hand points, else the one thing that the screen offers. Nothing: the newcomer waits. */
  nextTap(ignored: readonly string[] = []): Tap | undefined {
    const { ui_animing, ui_loading } = App.gui.layerImlp;
    if (ui_animing.size + ui_loading.size > 0) return undefined;
    const tap = (ignored.includes(HAND) ? undefined : onHand()) ?? firstInReach(PLAIN_TO_SEE, ignored);
    const canLeave = !tap && firstInReach(WAYS_OUT, ignored);
    this.vainLooks = canLeave ? this.vainLooks + 1 : 0;
    return canLeave && this.vainLooks > PATIENCE ? canLeave : tap;
  }
}

function onHand(): Tap | undefined {
  const hand = findShown(Director.ins.root, ['GuideHandItem']);
  return hand ? { what: HAND, at: placeOnScreen(hand, hand.anchor_X, hand.anchor_Y) } : undefined;
}

function firstInReach(paths: readonly string[], ignored: readonly string[]): Tap | undefined {
  for (const what of paths) {
    if (ignored.includes(what)) continue;
    const node = findShown(Director.ins.root, what.split('/'));
    const at = node && (touchables([node]).find((each) => each.node === node)?.at ?? middleOnScreen(node));
    if (at && viewOf(TouchInput.ins.nodeAt(at.x, at.y)) === viewOf(node)) return { what, at };
  }
  return undefined;
}

/** The scene or window that a node belongs to. */
function viewOf(node: Node | null): Node | null {
  const views = new Set([...App.gui.layerImlp.ui_nodes.values()].map(({ cPanel }) => cPanel?.node));
  let each = node;
  while (each && !views.has(each)) each = each.parent;
  return each;
}
