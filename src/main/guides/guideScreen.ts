import type { Node } from '#engine/scene/Node';
import { ChannelFlag } from '#framework/ChannelFlag';
import { SdkFacade } from '#login/channel/SdkFacade';
import { CBasePanel } from '#ui/base/CBasePanel';
import { WindowMgr } from '#ui/layers/WindowMgr';
import type { GuidePanel } from './GuideStepVo';

export const areGuidesOff = (): boolean => SdkFacade.checkFlag(ChannelFlag.GUIDE_OFF);

/** After each of these a guide looks at the screen again. */
export const windowEvents = (): string[] => [
  WindowMgr.OPEN_FULL,
  WindowMgr.CLOSE_FULL,
  WindowMgr.OPEN_DIALOG,
  WindowMgr.CLOSE_DIALOG,
  WindowMgr.SELECT_VIEW,
];

/** Whether the panel is open and no other lies over it. Those that stay through a close-all cover nothing. */
export function isTopPanel(panel: GuidePanel): boolean {
  const node = WindowMgr.getPopUp(panel)?.node;
  if (!node) return false;
  if (!node.parent) return true;
  return !after(node).some(isCover) && !after(node.parent).some((layer) => layer.children.some(isCover));
}

function after(node: Node): readonly Node[] {
  const siblings = node.parent?.children ?? [];
  return siblings.slice(siblings.indexOf(node) + 1);
}

function isCover(node: Node): boolean {
  return node.visible && node.active && node.getComponent(CBasePanel)?.ignoreClose === false;
}
