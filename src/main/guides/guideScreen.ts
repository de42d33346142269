import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { Button } from '#engine/controls/Button';
import type { Node } from '#engine/scene/Node';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { SdkFacade } from '#login/channel/SdkFacade';
import type { CBasePanel } from '#ui/base/CBasePanel';
import { CBaseWin } from '#ui/base/CBaseWin';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { QuestionWin } from '#ui/windows/QuestionWin';
import { MainBottomAreaScene } from '../bottom/MainBottomAreaScene';
import { panelsOver, takesAllTouches } from '../scene/panelsOver';
import type { GuidePanel, GuideTarget } from './GuideStepVo';

export const areGuidesOff = (): boolean => SdkFacade.checkFlag(ChannelFlag.GUIDE_OFF);

/** The events after which guides check the screen again. */
export const windowEvents = (): string[] => [
  WindowMgr.OPEN_FULL,
  WindowMgr.CLOSE_FULL,
  WindowMgr.OPEN_DIALOG,
  WindowMgr.CLOSE_DIALOG,
  WindowMgr.SELECT_VIEW,
];

/** Whether the panel is open with no other over it. Panels that closing all windows leaves open don't count. */
export function isTopPanel(panel: GuidePanel): boolean {
  const shown = WindowMgr.getPopUp(panel);
  return !!shown && panelsOver(shown).every((each) => each.ignoreClose);
}

/** Whether touches reach the panel. Here such panels do count, as a celebration takes every touch. */
export function isInReach(panel: GuidePanel): boolean {
  const shown = WindowMgr.getPopUp(panel);
  return !!shown && !panelsOver(shown).some(takesAllTouches);
}

/**
 * The close button of the panel over the bottom bar, or without one the home button. There is none for a panel that any
 * tap closes, nor for a question, as closing that may be an answer.
 */
export function wayHome(): GuideTarget {
  const bar = MainBottomAreaScene.ins;
  if (!bar || BattleRoomMgr.ins.getCurrentScene()) return undefined;
  const cover = panelsOver(bar).filter(takesAllTouches).at(-1);
  if (!cover) return bar.visible ? bar.getHomeBtn() : undefined;
  if (isQuestion(cover)) return undefined;
  const cross = firstShown(cover.node, 'closeBtn') ?? firstShown(cover.node, 'quitBtn');
  return cross?.getComponent(Button) ? cross : undefined;
}

/** Whether the button leaves a view. */
export const isWayOut = ({ name }: Node): boolean => ['closeBtn', 'quitBtn', 'homeBtn'].includes(name);

function isQuestion(panel: CBasePanel): boolean {
  return panel instanceof QuestionWin || (panel instanceof CBaseWin && !!firstShown(panel.node, 'cancelBtn'));
}

/** The first visible node with this name below the given one. */
export function firstShown(node: Node, name: string): Node | undefined {
  for (const child of node.children) {
    if (!child.visible) continue;
    const found = child.name === name ? child : firstShown(child, name);
    if (found) return found;
  }
  return undefined;
}
