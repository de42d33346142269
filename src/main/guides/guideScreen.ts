import { ChannelFlag } from '#framework/ChannelFlag';
import { SdkFacade } from '#login/channel/SdkFacade';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { panelsOver, takesAllTouches } from '../scene/panelsOver';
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
  const shown = WindowMgr.getPopUp(panel);
  return !!shown && panelsOver(shown).every((each) => each.ignoreClose);
}

/** Whether a finger reaches the panel. A celebration stays through a close-all, and takes every touch all the same. */
export function isInReach(panel: GuidePanel): boolean {
  const shown = WindowMgr.getPopUp(panel);
  return !!shown && !panelsOver(shown).some(takesAllTouches);
}
